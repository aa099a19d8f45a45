using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A reward that features name by its id.</summary>
[ProtoContract]
public class RewardContentExcelEntity : DataWithID<string>
{
    [ProtoMember(10)] public string rewardId { get; init; } = "";
    [ProtoMember(20)] public RewardType rewardType { get; init; }
    [ProtoMember(30)] public string chestType { get; init; } = "";
    [ProtoMember(40)] public CardRarityType cardType { get; init; }
    [ProtoMember(50)] public int specificCardId { get; init; }
    [ProtoMember(60)] public int rewardQuantity { get; init; }
    [ProtoMember(70)] public string stringParam { get; init; } = "";

    public override string ID => rewardId;
}

public sealed class RewardContentExcelManager : ExcelManager<RewardContentExcelManager, RewardContentExcelEntity, string>
{
    /// <summary>The emojis among the rewards.</summary>
    public List<string> GetEmojiConentByStrList(List<string> rewardIDs) =>
        [.. rewardIDs.Select(GetDataByID).Where(static reward => reward?.rewardType == RewardType.emoji).Select(static reward => reward!.stringParam)];
}
