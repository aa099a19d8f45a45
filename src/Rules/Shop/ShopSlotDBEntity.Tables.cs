namespace Morvia.Game.EntityData;

// What the tables say about a slot: its texts, its gift row and its price.
public partial class ShopSlotDBEntity
{
    private GiftSlotExcelEntity? giftRow;

    /// <summary>Needs <see cref="shopMainId"/>.</summary>
    public GiftSlotExcelEntity? giftExcel =>
        giftRow ??= ShopRow is { } shop ? GiftSlotExcelManager.Instance.GetDataByID($"{shop.giftExcelId}_{sequence}") : null;

    public string slotTitle => TextOf(ShopSlotContentExcelEntity.TitleCategory);

    public string slotInfo => TextOf(ShopSlotContentExcelEntity.InfoCategory);

    public string slotContentIcon => excel?.slotContentIcon ?? giftExcel?.slotContentIcon ?? "N/A";

    public bool IsSpecificCardGift =>
        giftExcel?.GetGiftItemExcelList()?.Exists(static item => item.cardRuleExcel?.cardChoosingType == CardChoosingType.maxUsage) == true;

    /// <summary>
    /// The product that is sold instead of the regular one while a discount runs; otherwise <c>null</c>. Products are priced in diamonds, so only such a
    /// price can be discounted, and it may have fallen below the product's.
    /// </summary>
    public PaymentExcelEntity? DiscountedProduct =>
        paymentType == EShopPayment.Diamond && TimeControl.GetNowTime() <= timeLimitDiscountEndTime
        && PaymentExcelManager.Instance.GetDataByID(timeLimitPaymentStrParam) is { } product && product.cashPaid < priceQuantity ? product : null;

    /// <summary>The product that buying the slot counts as right now; <c>null</c> for ordinary goods.</summary>
    public PaymentExcelEntity? Product => DiscountedProduct ?? PaymentExcelManager.Instance.GetDataByID(paymentStrParam);

    /// <summary>The price to show and to take.</summary>
    public int CurrentPrice => (int?)DiscountedProduct?.cashPaid ?? priceQuantity;

    public bool IsNewbieBonusRunning => newbieBonusAvalible && excel != null && TimeControl.GetNowTime() < newbieBonusEndTime;

    /// <summary>How much more than its quantity each item gives right now.</summary>
    public int BonusPercentage => (firstBonusAvalible ? firstBonusPercentage : 0) + (IsNewbieBonusRunning ? excel!.newbieBonusPercentage : 0);

    private ShopMainExcelEntity? ShopRow => ShopMainExcelManager.Instance.GetDataByID(shopMainId);

    /// <summary>Whether buying it would give the player nothing new, or a subscription that is still running.</summary>
    public bool IsOwnedBy(PlayerData playerData) => itemList.Count > 0 && itemList.TrueForAll(item => item.IsOwnedBy(playerData))
        || playerData.subscriptionContainer?.GetSubscriptionStatus(paymentStrParam, TimeControl.GetNowTime()) == true;

    /// <summary>Whether it is paid for with an advertisement, and the player may still watch one.</summary>
    public bool HasAdvertisementLeftFor(PlayerData playerData) =>
        paymentType == EShopPayment.Advertisement && playerData.timeTokens?.GetValueOrDefault(paymentStrParam)?.canUse == true;

    /// <summary>Whether something lies in it that the player can take now for nothing.</summary>
    public bool IsFreeFor(PlayerData playerData) =>
        !isClosed && AbleToBuy && (paymentType == EShopPayment.Free || HasAdvertisementLeftFor(playerData));

    public void SetPrice(ShopItemExcelEntity? itemExcel, PlayerData playerData)
    {
        if (itemExcel == null) return;
        var price = ShopPriceExcelManager.Instance.GetDataByID(itemExcel.priceId);
        paymentType = price?.paymentType ?? EShopPayment.Free;
        if (price == null) priceQuantity = 0;
        else if (paymentType is EShopPayment.Cash or EShopPayment.Advertisement) paymentStrParam = price.priceId;
        else
        {
            priceQuantity = price.PriceOf(itemExcel.quantity(playerData.playerDBEntity));
            paymentStrParam = price.stringParam1;
        }
    }

    private string TextOf(string category)
    {
        var id = excel?.groupId ?? ShopRow switch
        {
            null => "NoSlotName",
            { shopType: EShopType.ArenaUp or EShopType.BattleFail } offer => $"{offer.shopId}_{sequence}",
            var shop => $"{shop.giftExcelId}_{sequence}",
        };
        var text = Localizer.GetLocalization(category, id);
        return IsSpecificCardGift && itemList.FindLast(static item => item.rewardType == EShopItemType.Card)?.CardRow is { } card
            ? string.Format(text, card.cardName)
            : text;
    }
}
