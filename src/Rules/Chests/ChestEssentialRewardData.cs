using ProtoBuf;

namespace ZarnGame;

/// <summary>An opened chest with its whole content, by entry key.</summary>
[ProtoContract]
public class ChestEssentialRewardData
{
    [ProtoMember(10)] public ChestDBEntity? chestBaseData { get; set; }
    [ProtoMember(20)] public Dictionary<int, SingleChestEssentialReward>? chestRewardDBTable { get; set; }

    public bool isValid => chestBaseData != null && chestRewardDBTable != null;
}
