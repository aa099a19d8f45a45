namespace ZarnGame.Ui;

/// <summary>The mask behind popups that lie on each other, and the popups that have no content of their own.</summary>
public sealed class MaskScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        Manager.PopupDirectly<SelectLanguagePopup>();
        Step("one above it", () => Manager.ShowErrorMessage(GameOPResultCode.NotEnoughDiamondError));
        Step("back", () => Manager.ClosePopupDirectly<ConfrimAndClosePopup>());
        Step("none", () => Manager.ClosePopupDirectly<SelectLanguagePopup>());
        Step("wait", () => Manager.PopupDirectly<WaitingPanel>());
        Step("answer", () => Manager.ClosePopupDirectly<WaitingPanel>());
        Step("load", () => Manager.ShowBar<LoadingBar>());
        Step("loaded", () => Manager.HideBar<LoadingBar>());
        Step("hold back presses", () => Manager.PopupDirectly<EmptyPopupPanel>(showWithTransparentPanel: true));
    }
}
