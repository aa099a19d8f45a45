namespace ZarnGame;

public sealed class SelectLanguageScene : InterfaceScene
{
    protected override void BuildScreens() => Manager.PopupDirectly<SelectLanguagePopup>();
}
