/*
 * Asks for a refresh of the shop items of one resource type and copies the answer into the
 * player's data. Send builds the request; OnSuccess takes over the new shops, times and levels,
 * then runs the refresh operation locally, and only then tells listeners and the caller.
 */
namespace ZarnGame.Client;

/// <param name="OnGetResponseCallback">Called after a successful refresh has been applied.</param>
public sealed class RefreshShopItemRequestAndResponseHandler(
    Action? OnGetResponseCallback,
    RefreshResourceType ResourceType,
    Action<RefreshShopItemResponse>? callback = null,
    int adKey = AdRules.NoAdKey,
    bool isRewarded = true) : TemplateRequestAndResponseHandler<RefreshShopItemResponse>(callback)
{
    protected override CallbackCallTime callbackIsCallAtAfter => CallbackCallTime.After;

    public override void Send() => Send(new RefreshShopItemRequest(ResourceType, adKey, isRewarded));

    public override void ErrorHandle(GameOPResultCode errorCode)
    {
        // ShopNotNeedToRefresh is passed over in silence, so a refresh asked for too early shows
        // the player no error.
        if (errorCode != GameOPResultCode.ShopNotNeedToRefresh) Screens.ShowErrorMessage(errorCode, 1.5f);
    }

    protected override void OnSuccess(RefreshShopItemResponse response)
    {
        var player = Player.playerDBEntity!;
        Player.UpdateRefreshShop(response.refreshedShopTable!);
        player.LastShopItemRefreshTime = response.lastRefreshTime;
        player.LastRefreshArenaLv = response.lastRefreshArenaLv;
        player.LastRefreshedPlayerLv = response.lastRefreshPlayerLv;
        // A response without this table or the fortune cards keeps what the player already has.
        Player.chestFixCardTable = response.chestFixCardTable ?? Player.chestFixCardTable;
        Player.fortuneCardList = response.fortuneCards ?? Player.fortuneCardList;
        // After the merge, because a new daily shop sets the count of refreshes back.
        new RefreshShopItemGOP(ResourceType).ExecuteWithoutCheck(Player);
        // Notified last, so listeners read the merged shops and the updated refresh state
        // together.
        ClientDataController.Instance.NotifyChanged(PlayerChange.Shops);
        OnGetResponseCallback?.Invoke();
    }
}
