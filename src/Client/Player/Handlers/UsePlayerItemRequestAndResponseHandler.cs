/*
 * Uses a number of one item and then refreshes what may depend on it: the lobby's chests, the
 * buffs on an open matchmaking panel and the item displays. Rewards the lobby still holds back are
 * applied before the request goes out.
 */
namespace ZarnGame.Client;

public sealed class UsePlayerItemRequestAndResponseHandler(string itemID, int useNum, Action<UsePlayerItemResponse>? callback = null)
    : TemplateRequestAndResponseHandler<UsePlayerItemResponse>(callback)
{
    protected override CallbackCallTime callbackIsCallAtAfter => CallbackCallTime.After;

    public override void Send()
    {
        // The lobby may still owe the player a battle's chest, which a master key opens, too.
        if (MainPanel.Loaded is { } lobby) lobby.ApplyStoredRewardsImmediate();
        Send(new UsePlayerItemRequest(itemID, useNum), new UsePlayerItemGOP(itemID, useNum));
    }

    public override void ErrorHandle(GameOPResultCode errorCode) => Screens.ShowErrorMessage(errorCode, 1.5f);

    protected override void OnSuccess(UsePlayerItemResponse response)
    {
        // The item's table row decides; an id without a row counts as an ordinary item.
        var isMasterKey = PlayerItemExcelManager.Instance.GetDataByID(itemID) is { ItemEffectType: EItemEffectType.OpenAllChest };
        if (MainPanel.Loaded is { } lobby) lobby.UpdateChestList(isMasterKey);
        if (Screens.currentPanel is DoubleNewMatchMakingPanel search) search.RefreshAllPlayerBuff();
        ClientDataController.Instance.NotifyChanged(PlayerChange.Items);
    }
}
