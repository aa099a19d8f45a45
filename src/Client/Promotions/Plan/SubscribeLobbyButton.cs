namespace ZarnGame.Client;

internal sealed class SubscribeLobbyButton : LobbyFeature
{
    public override string ButtonId => "subscribe";

    public override bool IsButtonShown => GameDefinitions.Instance.IS_SUBSCRIPTION_OPEN;

    public override bool HasHint => IsButtonShown && (HasPaidGift || !HasEverHeldAPass);

    public override IEnumerable<TesterButton> TesterButtons =>
        [new("GuildSharePromote", static _ => Screens.PopupDirectly<GuildSharePromotePopup>()), new("DailyDiamond", static _ => ClaimDailyDiamond())];

    public override void OnClick() => Screens.GoToShop(EShopPanelAction.GoToSubscribe);

    /// <summary>The mark is an invitation to who has never held a pass. For everybody else it announces gifts and nothing else.</summary>
    private static bool HasEverHeldAPass => Player.subscriptionContainer?.GetAllSubscription() is { Count: > 0 };

    /// <summary>A day's gift that isn't collected is lost, so the lobby announces it.</summary>
    private static bool HasPaidGift => (Player.shopRefreshTable ?? []).Values.Any(static shop => shop.slotTable.Values.Any(RedHintJudge.HasPaidGift));

    private static void ClaimDailyDiamond()
    {
        var plan = GameDefinitions.Instance.SUBSCRIPTION_FIRST;
        ConnectionController.Instance.SendPrivilegeDailyDiamond(plan, Subscription_DailyReceiveGOP.DailyFunctionOf(plan));
    }
}
