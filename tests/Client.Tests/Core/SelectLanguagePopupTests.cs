using Engine;

namespace ZarnGame;

/// <summary>All tests share one language.</summary>
[CollectionDefinition("Language", DisableParallelization = true)]
public sealed class LanguageCollection;

[Collection("Language")]
public sealed class SelectLanguagePopupTests : InterfaceFixture
{
    [Fact]
    public void OnlyAConfirmedChoiceChangesTheTextsAndStartsTheGameAnew()
    {
        bool? changedBeforeLogin = null;
        GameLanguage.WhenChanged(before => changedBeforeLogin = before);
        try
        {
            Choose("繁體中文");
            Host.PressKey(Key.Escape);
            Settle();
            Assert.Equal("en", Localizer.LanguageName);

            Choose("繁體中文");
            Host.Click(HeadlessHost.MiddleOf(Host.FindText("Confirm").Object));
            Settle();
            Assert.Equal(("zh", true), (Localizer.LanguageName, changedBeforeLogin));
            Assert.Equal("zh", GameLanguage.Chosen);
            Assert.Equal("確認", StaticDataGetter.Templates.Get(nameof(SelectLanguagePopup))!.GetComponentsInChildren<Text>(includeInactive: true)[^1].Content);
        }
        finally
        {
            GameLanguage.WhenChanged(null);
            GameExcelManagerLoader.initialLocalization("en");
        }
    }

    private void Choose(string language)
    {
        Manager.PopupDirectly<SelectLanguagePopup>()!.SetPopupMode(1);
        Settle();
        Host.Click(HeadlessHost.MiddleOf(Host.FindText(language).Object));
    }
}
