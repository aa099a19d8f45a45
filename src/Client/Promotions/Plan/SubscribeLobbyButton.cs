namespace ZarnGame;

internal sealed class SubscribeLobbyButton : LobbyFeature
{
    public override string ButtonId => "subscribe";

    public override bool IsButtonShown => GameDefinitions.Instance.IS_SUBSCRIPTION_OPEN;

    public override bool HasHint => IsButtonShown && SubscribeButtonBase.hasFree;

    public override IEnumerable<TesterButton> TesterButtons => [new("GuildSharePromote", static _ => Screens.PopupDirectly<GuildSharePromotePopup>())];

    public override void OnClick() => Screens.GoToShop(EShopPanelAction.GoToSubscribe);
}
