namespace ZarnGame;

/// <summary>
/// Takes off a bundle's price what the player's own parts of it cost alone. It is a discount that lasts as long as the bundle is sold, and is
/// renewed after each purchase, on client and server.
/// </summary>
public sealed class OwnedPartsDiscount : IPurchaseBooking
{
    public void Book(PlayerData playerData, BuyShopItemGOP purchase) => Apply(playerData, purchase.slot);

    /// <param name="bought">The slot that is being paid for, whose price stays.</param>
    public static void Apply(PlayerData playerData, ShopSlotDBEntity? bought = null)
    {
        foreach (var shop in (playerData.shopRefreshTable ?? []).Values)
        {
            foreach (var slot in shop.slotTable.Values.Where(slot => slot.itemList.Count > 1 && slot.AbleToBuy && slot != bought && slot.Product != null))
            {
                var owned = slot.itemList.Where(item => item.IsOwnedBy(playerData)).Sum(PriceAlone);
                if (owned == 0) continue;
                // The slot's limited offer can't start beside this discount, which therefore has to be as good.
                var products = PaymentExcelManager.Instance;
                var offer = (int?)products.GetDataByID(slot.excel?.timeLimitPriceID ?? "")?.cashPaid;
                var product = products.GetGiftUpTo(Math.Min(slot.priceQuantity - owned, offer ?? int.MaxValue)) ?? products.GetLowestPaymentExcel();
                if (product == null || product.cashPaid >= slot.CurrentPrice) continue;
                slot.timeLimitPaymentStrParam = product.paymentId;
                slot.timeLimitDiscountEndTime = shop.endDate;
            }
        }
    }

    private static int PriceAlone(ShopSlotItemDBEntity item) => ShopItemExcelManager.Instance.GetList()
        .Where(row => row.itemType == item.rewardType && row.itemName == item.itemName)
        .Select(static row => ShopPriceExcelManager.Instance.GetDataByID(row.priceId))
        .Where(static price => price?.paymentType == EShopPayment.Diamond).Select(price => price!.PriceOf(item.quantity)).DefaultIfEmpty().Min();
}
