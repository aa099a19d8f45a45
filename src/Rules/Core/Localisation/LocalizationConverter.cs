using ProtoBuf;

namespace ZarnGame;

using LanguageTexts = IReadOnlyDictionary<string, OrderedDictionary<string, string>>;

/// <summary>
/// The languages of the current <see cref="GameContext"/>: those of its <see cref="TableSet"/>, and the files it has merged
/// over them. Merging makes a new table, so other contexts and readers on other threads keep theirs.
/// </summary>
public static class LocalizationConverter
{
    private const string TablePrefix = "Localization_";

    private static Dictionary<string, LanguageTexts> Merged => GameContext.Current.Texts.Merged;

    /// <summary>Merges a language file; later texts replace earlier ones. A broken file changes nothing.</summary>
    public static void abosrbOneLang(string language, Stream stream)
    {
        lock (Merged) Merged[language] = Merge(GetLanguage(language), language, stream);
    }

    internal static LanguageTexts Merge(LanguageTexts? stored, string language, Stream stream)
    {
        var merged = stored?.ToDictionary() ?? [];
        foreach (var (category, content) in Read(language, stream).categories)
        {
            var texts = merged.TryGetValue(category, out var old) ? new OrderedDictionary<string, string>(old) : [];
            foreach (var (id, text) in content.texts) texts[id] = text;
            merged[category] = texts;
        }
        return merged;
    }

    private static LocalizationFile Read(string language, Stream stream)
    {
        try
        {
            using var bytes = new MemoryStream();
            stream.CopyTo(bytes);
            bytes.Position = 0;
            var file = Serializer.Deserialize<LocalizationFile>(bytes);
            // The serialiser skips unknown fields, so a file of another kind would pass as a language without texts.
            var isOther = bytes.Length > 0 && file.categories.Count == 0 || file.categories.ContainsKey("");
            return isOther ? throw new InvalidDataException("it holds no texts") : file;
        }
        catch (Exception fault) when (fault is InvalidDataException or IOException or ProtoException or ArgumentException)
        {
            throw new InvalidDataException($"{TablePrefix}{language}.bytes cannot be read: {fault.Message}", fault);
        }
    }

    /// <param name="tableName">"Localization_" and the language's code</param>
    public static Task AbosrbOneLangAsync(string tableName, Stream stream) =>
        Task.Run(() => abosrbOneLang(
            tableName.StartsWith(TablePrefix, StringComparison.Ordinal) ? tableName[TablePrefix.Length..] : tableName,
            stream));

    /// <summary>Forgets the merged files.</summary>
    public static void Clear()
    {
        lock (Merged) Merged.Clear();
    }

    public static LanguageTexts? GetLanguage(string language)
    {
        lock (Merged) return Merged.GetValueOrDefault(language) ?? GameContext.Current.Tables.GetLanguage(language);
    }
}
