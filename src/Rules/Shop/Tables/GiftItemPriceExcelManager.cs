/*
 * Converts payments in different currencies into diamonds, multiplying an amount by the value per
 * unit that the price table gives for its kind.
 */
namespace Morvia.Game.Entity;

public sealed class GiftItemPriceExcelManager : ExcelManager<GiftItemPriceExcelManager, GiftItemPriceExcelEntity, string>
{
    /// <param name="param">Which card, chest or player item; the other kinds have one value.</param>
    public float GetDiamondPerUnit(GiftItemPriceType type, string param = "")
    {
        var isNamed = type is GiftItemPriceType.Card or GiftItemPriceType.Chest or GiftItemPriceType.PlayerItem;
        // The first matching row wins. Without one, a diamond is worth 1 and the other kinds 0.
        return GetList().Find(row => row.itemPriceType == type && (!isNamed || row.strParam == param))?.value ?? (type == GiftItemPriceType.Diamond ? 1 : 0);
    }

    /// <summary>
    /// Cash takes its amount from the payment row instead of quantity: a cashPaid of 5 at 100
    /// diamonds per unit gives 500, and an unknown paymentId gives 0. Diamonds are returned as they
    /// are, without a look at the table.
    /// </summary>
    public float TransformPaymentToDiamonds(EShopPayment payment, string paymentId, int quantity) => payment switch
    {
        EShopPayment.Money => GetDiamondPerUnit(GiftItemPriceType.Money) * quantity,
        EShopPayment.Diamond => quantity,
        EShopPayment.Cash => GetDiamondPerUnit(GiftItemPriceType.Cash) * (PaymentExcelManager.Instance.GetDataByID(paymentId)?.cashPaid ?? 0),
        EShopPayment.Soul => GetDiamondPerUnit(GiftItemPriceType.Soul) * quantity,
        _ => 0,
    };
}
