using Engine;

namespace ZarnGame;

public sealed class SelectLanguageScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        // Each language is named in its own words.
        Tolerate(ScreenFaultKind.Untranslated, "languages");
        Manager.PopupDirectly<SelectLanguagePopup>();
    }
}
