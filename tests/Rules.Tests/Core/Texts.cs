using ProtoBuf;

/// <summary>Texts are static, so classes that set their own run alone, in this collection.</summary>
[CollectionDefinition("Localisation", DisableParallelization = true)]
public class LocalisationCollection;

/// <summary>Gives tests their own texts.</summary>
internal static class Texts
{
    public static Stream LanguageFile(params (string category, string id, string text)[] texts)
    {
        var file = new LocalizationFile();
        foreach (var (category, id, text) in texts)
        {
            if (!file.categories.TryGetValue(category, out var ids)) file.categories[category] = ids = new();
            ids.texts[id] = text;
        }
        var stream = new MemoryStream();
        Serializer.Serialize(stream, file);
        stream.Position = 0;
        return stream;
    }

    public static void Use(string language, params (string category, string id, string text)[] texts)
    {
        LocalizationConverter.abosrbOneLang(language, LanguageFile(texts));
        Localizer.LanguageName = language;
        Localizer.Clear();
        Localizer.Initialize();
    }

    /// <summary>Puts the shipped texts back for the tests that follow.</summary>
    public static void Restore()
    {
        ShippedContent.Load();
        LocalizationConverter.Clear();
        GameExcelManagerLoader.initialLocalization("en");
    }
}
