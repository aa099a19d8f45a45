namespace ZarnGame.Client;

/// <summary>Buys a slot behind the <see cref="WaitingPanel"/>. The response is applied at once, whatever has happened to the screens meanwhile.</summary>
/// <param name="slot">As it was shown to the player; the server refuses if its own differs.</param>
/// <param name="onBought">Gets the response and what was granted, bonuses included, when the waiting panel is gone. Not called after a refusal.</param>
public sealed class BuyShopItemRequestAndResponseHandler(
    ShopSlotDBEntity slot,
    string shopId,
    Action<BuyShopItemResponse, FinalRewardData>? onBought = null,
    EAdHandleResultType adHandleType = default,
    int adTokenKey = AdRules.NoAdKey,
    bool isRewarded = false) : TemplateRequestAndResponseHandler<BuyShopItemResponse>(null)
{
    /// <summary>Called before a refusal is shown, so that the buyer can close its confirmation.</summary>
    public Action? OnRefused { get; init; }

    /// <summary>Does nothing while another purchase is under way, which makes a double click harmless.</summary>
    public override void Send()
    {
        if (Screens.GetPopup<WaitingPanel>().IsShow || !Accept(CreateOperation().check(Player))) return;
        Screens.PopupDirectly<WaitingPanel>(showWithTransparentPanel: true);
        Send(new BuyShopItemRequest(slot, shopId, adHandleType, adTokenKey, isRewarded));
    }

    public override void ErrorHandle(GameOPResultCode errorCode)
    {
        OnRefused?.Invoke();
        if (errorCode == GameOPResultCode.ShopDataAreNotConsistentWithServer) connectionController.SendGetShopItemRequest();
        if (errorCode == GameOPResultCode.ShopItemPayment_NotEnoughPlayerItem && PlayerItemExcelManager.Instance.GetDataByID(slot.paymentStrParam) is { } item)
        {
            var owned = Player.playerItems.GetValueOrDefault(item.itemID)?.itemNum ?? 0;
            Screens.ShowLifeTimeMessage(ShopText.Of("NotEnoughItems", item.itemName, slot.CurrentPrice, owned), 2);
        }
        else Screens.ShowErrorMessage(errorCode, 1.5f);
    }

    protected override void Handle(BuyShopItemResponse response)
    {
        var rewards = response.result.IsGeneralSuccsess() ? Apply(response) : null;
        Screens.CloseThen<WaitingPanel>(rewards is null ? () => ErrorHandle(response.result) : () => onBought?.Invoke(response, rewards));
    }

    /// <summary>Uses the stored slot: the one that a screen holds may be older than the last purchase, and still have its first bonus.</summary>
    private BuyShopItemGOP CreateOperation() => new(Player.GetShopByShopId(shopId)?.slotTable.GetValueOrDefault(slot.sequence), shopId);

    private FinalRewardData Apply(BuyShopItemResponse response)
    {
        var purchase = CreateOperation();
        using (GameContext.Current.At(response.soldAt).Enter()) purchase.execute(Player);
        Player.UpdateRefreshShop(response.refreshedShopTable!);
        Player.UpdateShopMain(response.shop);
        Player.AddChests(response.openChests);
        if (response is { isBuyingFortuneChest: true, fortuneCardList: { } nextCards })
        {
            var lastCards = ClientDataController.Instance.fromServerData.lastFortuneCards;
            lastCards.Clear();
            lastCards.AddRange(Player.fortuneCardList?.Select(static card => card.cardId) ?? []);
            Player.fortuneCardList = nextCards;
        }
        // The response doesn't say which cards have left a chest's pool; a refresh brings the pools.
        if (slot.itemList.Exists(static item => item.ChestRow is { } chest && Player.chestFixCardTable?.ContainsKey(chest.chestType) == true))
            new RefreshShopItemRequestAndResponseHandler(null, RefreshResourceType.Default).Send();
        ClientDataController.Instance.NotifyChanged(PlayerChange.Shops | PlayerChange.Cards | PlayerChange.Items);
        return purchase.rewardData;
    }
}
