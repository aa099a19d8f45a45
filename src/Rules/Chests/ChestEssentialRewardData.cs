using ProtoBuf;

namespace ZarnGame;

/// <summary>An opened chest with its whole content, by entry key.</summary>
[ProtoContract]
public class ChestEssentialRewardData
{
    [ProtoMember(10)] public ChestDBEntity? chestBaseData { get; set; }
    [ProtoMember(20)] public Dictionary<int, SingleChestEssentialReward>? chestRewardDBTable { get; set; }

    public bool isValid => chestBaseData != null && chestRewardDBTable != null;

    /// <summary>How many card changes the player may make over all entries: one less than the longest list of changeable cards.</summary>
    public int ChangeBudget => Math.Max(0, (chestRewardDBTable?.Values.Max(static entry => entry.changeableCardTable?.Count) ?? 0) - 1);
}
