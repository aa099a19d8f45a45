namespace ZarnGame;

/// <summary>The mask behind popups, and the popups that have no content of their own.</summary>
public sealed class MaskScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        Step("wait", () => Manager.PopupDirectly<WaitingPanel>());
        Step("answer", () => Manager.ClosePopupDirectly<WaitingPanel>());
        Step("load", () => Manager.ShowBar<LoadingBar>());
        Step("loaded", () => Manager.HideBar<LoadingBar>());
        Step("hold back presses", () => Manager.PopupDirectly<EmptyPopupPanel>(showWithTransparentPanel: true));
    }
}
