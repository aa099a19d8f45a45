using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>An item of a gift slot.</summary>
[ProtoContract]
public class GiftItemExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string giftId { get; init; } = "";
    [ProtoMember(2)] public int sequence { get; init; }
    [ProtoMember(3)] public int itemIndex { get; init; }
    [ProtoMember(10)] public string itemRuleId { get; init; } = "";
    [ProtoMember(30)] public string itemPriceId { get; init; } = "";
    [ProtoMember(50)] public float ratio { get; init; }

    public override string ID => $"{giftId}_{sequence}_{itemIndex}";

    public GiftItemRuleExcelEntity? itemRuleExcel => GiftItemRuleExcelManager.Instance.GetDataByID(itemRuleId);

    public GiftItemCardRuleExcelEntity? cardRuleExcel => GiftItemCardRuleExcelManager.Instance.GetDataByID(itemRuleId);

    /// <summary>Applies the ratio to a quantity that the item's rule names. A missing ratio counts as 1.</summary>
    public int Scale(int quantity) => Math.Max(1, (int)(quantity * (ratio > 0 ? ratio : 1)));

    public override string ToString() => $"GiftItemExcel: itemId={ID}, itemRule={itemRuleId}, itemPriceId={itemPriceId}, ratio={ratio}";
}
