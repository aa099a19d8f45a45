/*
 * Describes one slot of a gift shop and leads from it to its price tag and its items. Slot and
 * items are tied by giftId and sequence: the slot "box_2" owns the items whose giftId is "box" and
 * whose sequence is 2.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A slot of a gift shop.</summary>
[ProtoContract]
public class GiftSlotExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string giftId { get; init; } = "";
    [ProtoMember(10)] public int sequence { get; init; }
    [ProtoMember(20)] public float discountValue { get; init; }
    [ProtoMember(30)] public string paymentTagId { get; init; } = "";
    [ProtoMember(40)] public int buyAbleCount { get; init; }
    [ProtoMember(50)] public string slotContentIcon { get; init; } = "";
    [ProtoMember(60)] public string slotContentPrefab { get; init; } = "";

    public override string ID => $"{giftId}_{sequence}";

    public GiftPaymentTagExcelEntity? paymentTagExcel => GiftPaymentTagExcelManager.Instance.GetDataByID(paymentTagId);

    /// <summary>
    /// May be null, so check the result before looping over it.
    /// </summary>
    public List<GiftItemExcelEntity>? GetGiftItemExcelList() => GiftItemExcelManager.Instance.GetItemList(giftId, sequence);
}
