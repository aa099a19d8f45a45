/*
 * Builds language files in memory and loads them the way real ones are loaded. Use enters a
 * separate context first and then calls Merge, which changes the current context; a test that
 * calls Merge alone must already have its own.
 */
using ProtoBuf;

/// <summary>Gives tests their own texts.</summary>
internal static class Texts
{
    public static Stream LanguageFile(params (string category, string id, string text)[] texts)
    {
        var file = new LocalizationFile();
        foreach (var (category, id, text) in texts)
        {
            // Texts of one category share an entry, and a later text with the same id replaces the
            // earlier one.
            if (!file.categories.TryGetValue(category, out var ids)) file.categories[category] = ids = new();
            ids.texts[id] = text;
        }
        var stream = new MemoryStream();
        Serializer.Serialize(stream, file);
        // Writing leaves the position at the end, where a reader would find nothing.
        stream.Position = 0;
        return stream;
    }

    /// <summary>Enters a context of the test's own and merges the texts into it.</summary>
    public static void Use(string language, params (string category, string id, string text)[] texts)
    {
        OwnContext.Enter();
        Merge(language, texts);
    }

    public static void Merge(string language, params (string category, string id, string text)[] texts)
    {
        LocalizationConverter.abosrbOneLang(language, LanguageFile(texts));
        Localizer.LanguageName = language;
        // The language is set before the texts are cleared and initialized again, so that they are
        // built for the new one.
        Localizer.Clear();
        Localizer.Initialize();
    }
}
