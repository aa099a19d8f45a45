/*
 * Turns a price row and a quantity into a whole amount of the row's kind of payment.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>What an item costs.</summary>
[ProtoContract]
public class ShopPriceExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string priceId { get; init; } = "";
    [ProtoMember(10)] public EShopPayment paymentType { get; init; }
    [ProtoMember(15)] public string stringParam1 { get; init; } = "";
    [ProtoMember(20)] public EShopPriceType priceType { get; init; }
    [ProtoMember(30)] public float pricePerItem { get; init; }

    public override string ID => priceId;

    /// <summary>
    /// The fraction is cut off once, after the multiplication: 0.5 for each item makes 1 for 3
    /// items and 0 for a single one. With Constant the quantity has no effect.
    /// </summary>
    public int PriceOf(int quantity) => (int)(priceType == EShopPriceType.MultipliedByQuantity ? pricePerItem * quantity : pricePerItem);
}

public sealed class ShopPriceExcelManager : ExcelManager<ShopPriceExcelManager, ShopPriceExcelEntity, string>;

/// <summary>
/// Stored by number, so the order of the names matters.
/// </summary>
public enum EShopPayment
{
    Money,
    Diamond,
    Free,
    Cash,
    Advertisement,
    Soul,
    GachaTicket,
    PlayerItem,
}

public enum EShopPriceType
{
    Constant,
    MultipliedByQuantity,
}
