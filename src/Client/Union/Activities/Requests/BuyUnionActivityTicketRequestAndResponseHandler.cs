/*
 * Buys one more boss fight for a run of the shopping event, with or without the record of a
 * watched ad. On success it updates the player's stats and has the screens that show the remaining
 * fights count again.
 */
using Engine;

namespace ZarnGame.Client;

public sealed class BuyUnionActivityTicketRequestAndResponseHandler(
    int shopActivityKey, Action<BuyUnionActivityTicketResponse>? callback = null, int adKey = AdRules.NoAdKey, bool isRewarded = false)
    : TemplateRequestAndResponseHandler<BuyUnionActivityTicketResponse>(callback)
{
    protected override CallbackCallTime callbackIsCallAtAfter => CallbackCallTime.After;

    public override void Send() => Send(new BuyUnionActivityTicketRequest(shopActivityKey, adKey, isRewarded), new BuyUnionActivityTicketGOP(shopActivityKey));

    public override void ErrorHandle(GameOPResultCode errorCode) => Screens.ShowErrorMessage(errorCode, ActivityViews.MessageTime);

    protected override void OnSuccess(BuyUnionActivityTicketResponse response)
    {
        Screens.ShowLifeTimeMessage(ActivityViews.ShoppingText("BuySuccess"));
        connectionController.UpdatePlayerStat();
        // Either screen may be missing, as the purchase can start from the tab or from the panel
        // before a fight.
        if (World.Current.FindComponent<UnionShoppingEventSubPanel>() is { } tab) tab.RecheckEntry();
        if (Screens.currentPanel is GuildEventMatchMakingPanel panel) panel.RecheckEntryCount();
    }
}
