namespace ZarnGame.Client;

/// <summary>Tells a newcomer about the bonus on diamond packs.</summary>
public class TripleDiamondPopup : UIPopupBase
{
    public override bool AutoHideByBlackBackground => false;

    public void OnClick_Close() => this.CloseAndRun(null);

    public void OnClick_GoShop() => this.CloseAndRun(static () => Screens.GoToShop(EShopPanelAction.GoToDiamond));
}
