/*
 * Holds the way in which a gift item is chosen, with the parameters for it. GiftItemExcelEntity
 * looks up both this row and a card rule by the same itemRuleId, so the ids of the two tables have
 * to agree.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>How a gift item is chosen.</summary>
[ProtoContract]
public class GiftItemRuleExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string itemRuleId { get; init; } = "";
    [ProtoMember(20)] public GiftItemRuleType itemRule { get; init; }
    [ProtoMember(30)] public int intParam { get; init; }
    /// <summary>
    /// Starts as an empty list, so a row without values can be looped over without a null check.
    /// </summary>
    [ProtoMember(40)] public List<string> stringListParam { get; init; } = [];
    [ProtoMember(50)] public string ItemRuleIcon { get; init; } = "";

    public override string ID => itemRuleId;
}

public sealed class GiftItemRuleExcelManager : ExcelManager<GiftItemRuleExcelManager, GiftItemRuleExcelEntity, string>;

/// <summary>
/// Protobuf stores the number and not the name, so a member must keep its number once data exists.
/// 7, 15 to 19 and 24 to 29 are not assigned.
/// </summary>
public enum GiftItemRuleType
{
    Money = 0,
    Diamond = 1,
    MoneyOrDiamond = 2,
    RandomLegendaryCard = 3,
    LatestLostMatchEnemyCharacter = 4,
    LatestArenaCharacter = 5,
    LatestUsedCardsWhichNearingUpgrade = 6,
    LastUsedCharacter = 8,
    RandomEpicCard = 9,
    LatestArenaCharRandom = 10,
    RandomEmoji = 11,
    CurrentArenaChest = 12,
    CurrentArenaWithDifferentChest = 13,
    TwoDiffLegendaryCard = 14,
    CardWithVaryingQuantity = 20,
    ItemGroup = 21,
    Credit = 22,
    RandomProtrait = 23,
    RandomPlayerItemFromStrListParam = 30,
    RandomPlayerItemFromAllItems = 31,
}
