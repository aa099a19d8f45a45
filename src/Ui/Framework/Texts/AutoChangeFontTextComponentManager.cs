using Engine;

namespace ZarnGame.Ui;

/// <summary>Knows how the texts of a class look in the player's language.</summary>
public class AutoChangeFontTextComponentManager : Component
{
    private static readonly WorldLocal<AutoChangeFontTextComponentManager?> mInstance = new();

    public LanguageSettingAsset? currentCssSetting;

    /// <summary>By class, then by language.</summary>
    [NotCopied] private readonly Dictionary<string, Dictionary<string, LanguageTextSetting>> convertedFontDictionary = [];
    [NotCopied] private readonly Dictionary<string, string?> LoadedFont = [];

    public static AutoChangeFontTextComponentManager? Instance => mInstance.Value == null ? null : mInstance.Value;

    /// <summary><c>null</c> if the class has no setting for the current language.</summary>
    public LanguageTextSetting? ReturnNowLangFontSettingByID(string classID) =>
        convertedFontDictionary.GetValueOrDefault(classID)?.GetValueOrDefault(Localizer.LanguageName);

    public string? GetFontByFontName(string fontName)
    {
        if (!LoadedFont.TryGetValue(fontName, out var font)) LoadedFont[fontName] = font = StaticDataGetter.LoadFont(fontName);
        return font;
    }

    /// <summary>The language changes; the fonts themselves are opened and kept by the font library.</summary>
    public void ClearLoadedFont() => LoadedFont.Clear();

    protected override void OnCreated()
    {
        mInstance.Value = this;
        if (currentCssSetting == null) return;
        foreach (var entry in currentCssSetting.fontSettingList)
        {
            if (!convertedFontDictionary.TryGetValue(entry.classID, out var languages)) convertedFontDictionary[entry.classID] = languages = [];
            foreach (var setting in entry.fontSettingList) languages[setting.languageName] = setting;
        }
    }
}
