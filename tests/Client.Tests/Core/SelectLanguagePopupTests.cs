/*
 * Tests that picking a language takes effect only after it is confirmed. The same choice is made
 * twice: Escape drops the first, and the second, confirmed, changes the localizer, the remembered
 * choice and the texts in the templates.
 */
using Engine;

namespace ZarnGame;

public sealed class SelectLanguagePopupTests : InterfaceFixture
{
    [Fact]
    public void OnlyAConfirmedChoiceChangesTheTextsAndStartsTheGameAnew()
    {
        bool? changedBeforeLogin = null;
        // Starts as null, so the final check also proves that the callback ran.
        GameLanguage.WhenChanged(before => changedBeforeLogin = before);
        Choose("繁體中文");
        Host.PressKey(Key.Escape);
        Settle();
        Assert.Equal("en", Localizer.LanguageName);

        Choose("繁體中文");
        Host.Click(HeadlessHost.MiddleOf(Host.FindText("Confirm").Object));
        Settle();
        Assert.Equal(("zh", true), (Localizer.LanguageName, changedBeforeLogin));
        Assert.Equal("zh", GameLanguage.Chosen);
        Assert.Equal("確定", StaticDataGetter.Templates.Get(nameof(SelectLanguagePopup))!.GetComponentsInChildren<Text>(includeInactive: true)[^1].Content);
    }

    private void Choose(string language)
    {
        Manager.PopupDirectly<SelectLanguagePopup>()!.SetPopupMode(1);
        Settle();
        Host.Click(HeadlessHost.MiddleOf(Host.FindText(language).Object));
    }
}
