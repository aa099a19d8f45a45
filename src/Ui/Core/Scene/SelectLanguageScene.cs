namespace ZarnGame.Ui;

public sealed class SelectLanguageScene : InterfaceScene
{
    protected override void BuildScreens() => Manager.PopupDirectly<SelectLanguagePopup>();
}
