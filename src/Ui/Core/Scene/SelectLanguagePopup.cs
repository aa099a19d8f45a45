using Engine;

namespace ZarnGame.Ui;

/// <summary>Lets the player choose the game's language. Nothing changes before the choice is confirmed.</summary>
public class SelectLanguagePopup : UIPopupBase
{
    [Part] private readonly Transform languages = null!;
    [Part] private readonly SceneObject pattern = null!;
    [NotCopied] private readonly Dictionary<string, Toggle> choices = [];
    [NotCopied] private bool isBeforeLogin;

    /// <param name="mode">1 before the login, 0 after it: then the player is logged out, but not forgotten.</param>
    public void SetPopupMode(int mode) => isBeforeLogin = mode == 1;

    public override void OnShow()
    {
        foreach (var language in LanguageExcelManager.Instance.GetList())
        {
            if (!choices.ContainsKey(language.id)) choices[language.id] = MakeChoice(language.name);
        }
        foreach (var (language, choice) in choices) choice.IsOn = language == Localizer.LanguageName;
    }

    private void OnClick_Confirm()
    {
        var chosen = choices.First(static choice => choice.Value.IsOn).Key;
        OverlapUIManager.Instance.ClosePopupDirectly<SelectLanguagePopup>(() =>
        {
            if (chosen != Localizer.LanguageName) GameLanguage.Change(chosen, isBeforeLogin);
        });
    }

    private void OnClick_Cancel() => OverlapUIManager.Instance.ClosePopupDirectly<SelectLanguagePopup>();

    private Toggle MakeChoice(string name)
    {
        var row = SceneObject.Instantiate(pattern, languages);
        row.GetComponentInChildren<Text>(includeInactive: true)!.Content = name;
        row.Active = true;
        return row.GetComponent<Toggle>()!;
    }
}
