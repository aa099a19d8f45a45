namespace ZarnGame;

/// <summary>The texts of the current context's language, by category, then id. A missing text is an empty one.</summary>
public static class Localizer
{
    /// <summary>The codes of the languages that have texts.</summary>
    public static IReadOnlyList<string> Languages { get; } = ["en", "zh"];

    /// <summary>The current language's code. A change shows after <see cref="Clear"/> and <see cref="Initialize"/>.</summary>
    public static string LanguageName { get => Texts.Language; set => Texts.Language = value; }

    private static ContextTexts Texts => GameContext.Current.Texts;

    public static void Clear() => Texts.Categories = null;

    public static void Initialize() => Texts.Categories = LocalizationConverter.GetLanguage(LanguageName);

    public static string GetLocalization(string category, string id, bool isShowErrorLog = false)
    {
        if (getLocalizationInCategory(category) is { } texts && id != null && texts.TryGetValue(id, out string? text)) return text;
        if (isShowErrorLog) MorviaLogger.m_errorLogger($"No text in {LanguageName} for category {category}, id {id}");
        return "";
    }

    /// <summary>A thing's text with the values filled in, or the thing's own name when it has none.</summary>
    public static string GetTextOrName(string category, string name, params object[] values)
    {
        var text = GetLocalization(category, name);
        return text == "" ? name : string.Format(text, values);
    }

    public static IReadOnlyDictionary<string, string>? getLocalizationInCategory(string category)
    {
        var categories = Texts.Categories ??= LocalizationConverter.GetLanguage(LanguageName);
        return category == null ? null : categories?.GetValueOrDefault(category);
    }

    /// <summary>The texts whose id starts with the prefix, in the category's order.</summary>
    public static List<string> GetLocalizationStartingWith(string category, string idPrefix)
    {
        var found = new List<string>();
        if (getLocalizationInCategory(category) is { } texts)
            foreach (var (id, text) in texts)
                if (id.StartsWith(idPrefix, StringComparison.Ordinal)) found.Add(text);
        return found;
    }
}
