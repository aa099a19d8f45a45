namespace ZarnGame.Client;

public sealed class NameEntryScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.New);
        var panel = Manager.ShowPanel<NewPlayerEnterNameV2Panel>();
        Step("empty", () => panel.NamePanel.inputField.Value = "");
        Step("lesson", () =>
        {
            Player.playerDBEntity!.tutorialType = AfterLoginAction.GuidedTutorialType;
            panel.OnShow();
            panel.OnClick_RollRandomName();
        });
        Step("popup", () => Manager.PopupDirectly<NewPlayerEnterNamePanel>()!.SetData(""));
    }
}
