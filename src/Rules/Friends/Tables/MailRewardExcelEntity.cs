using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A reward of such a mail.</summary>
[ProtoContract]
public class MailRewardExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string mailId { get; init; } = "";
    [ProtoMember(10)] public int sequence { get; init; }
    [ProtoMember(20)] public RewardType rewardType { get; init; }
    [ProtoMember(30)] public string chestType { get; init; } = "";
    [ProtoMember(40)] public CardRarityType cardType { get; init; }
    [ProtoMember(50)] public int cardId { get; init; }
    [ProtoMember(60)] public int rewardQuantity { get; init; }
    [ProtoMember(70)] public string stringParam { get; init; } = "";
    [ProtoMember(80)] public int arenaLv { get; init; }

    public override string ID => $"{mailId}_{sequence}";
}

public sealed class MailRewardExcelManager : ExcelManager<MailRewardExcelManager, MailRewardExcelEntity, string>;
