using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>What an event pays for wins and losses, by arena level.</summary>
[ProtoContract]
public class AdditionalRewardExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string id { get; init; } = "";
    [ProtoMember(10)] public RewardType winnerRewardType { get; init; }
    [ProtoMember(20)] public RewardType loserRewardType { get; init; }
    [ProtoMember(30)] public bool hasLimit { get; init; }
    [ProtoMember(40)] public int arenaCoefOfWinCount { get; init; }
    [ProtoMember(45)] public int constantOfWinCount { get; init; }
    [ProtoMember(50)] public int arenaCoefOfLoseCount { get; init; }
    [ProtoMember(55)] public int constantOfLoseCount { get; init; }
    [ProtoMember(60)] public int arenaCoefOfLimit { get; init; }
    [ProtoMember(65)] public int constantOfLimit { get; init; }

    public override string ID => id;
}

public sealed class AdditionalRewardExcelManager : ExcelManager<AdditionalRewardExcelManager, AdditionalRewardExcelEntity, string>;

public enum RewardType
{
    money = 0,
    diamond = 1,
    card = 2,
    chest = 3,
    missionPoint = 4,
    specificCard = 5,
    emoji = 6,
    soul = 7,
    profilePhoto = 10,
    diceSkin = 11,
    charSkin = 12,
    wonderSkin = 13,
    playerItem = 15,
    Decoration = 16,
    DecorationPieces = 17,
    Medal = 20,
    None = 99,
}
