/*
 * Holds one rule for picking a gift item's card; GiftItemExcelEntity.cardRuleExcel finds it by the
 * item's itemRuleId.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>How a gift's card and its quantity are chosen.</summary>
[ProtoContract]
public class GiftItemCardRuleExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string itemRuleId { get; init; } = "";
    [ProtoMember(10)] public CardRarityType cardRarity { get; init; }
    [ProtoMember(20)] public int minValue { get; init; }
    [ProtoMember(30)] public int maxValue { get; init; }
    [ProtoMember(40)] public CardChoosingType cardChoosingType { get; init; }
    [ProtoMember(50)] public int intParam { get; init; }

    public override string ID => itemRuleId;
}

public sealed class GiftItemCardRuleExcelManager : ExcelManager<GiftItemCardRuleExcelManager, GiftItemCardRuleExcelEntity, string>;

/// <summary>
/// The numbers start at 1, so a rule whose cardChoosingType was never set holds 0 and matches
/// neither member.
/// </summary>
public enum CardChoosingType
{
    maxUsage = 1,
    specificCard = 2,
}
