using ProtoBuf;

namespace ZarnGame;

using LanguageTexts = IReadOnlyDictionary<string, OrderedDictionary<string, string>>;

/// <summary>
/// The store of every language loaded so far. A language's table is never changed once it is stored: merging
/// makes a new one, so readers on other threads keep a whole table.
/// </summary>
public static class LocalizationConverter
{
    private const string TablePrefix = "Localization_";

    private static readonly Lock Lock = new();
    private static readonly Dictionary<string, LanguageTexts> Languages = [];

    /// <summary>Merges a language file; later texts replace earlier ones. A broken file changes nothing.</summary>
    public static void abosrbOneLang(string language, Stream stream)
    {
        var file = Read(language, stream);
        lock (Lock)
        {
            var merged = new Dictionary<string, OrderedDictionary<string, string>>();
            if (Languages.TryGetValue(language, out var stored))
                foreach (var (category, texts) in stored)
                    merged[category] = texts;
            foreach (var (category, content) in file.categories)
            {
                var texts = merged.TryGetValue(category, out var old) ? new OrderedDictionary<string, string>(old) : [];
                foreach (var (id, text) in content.texts) texts[id] = text;
                merged[category] = texts;
            }
            Languages[language] = merged;
        }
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
            bool isOther = bytes.Length > 0 && file.categories.Count == 0 || file.categories.ContainsKey("");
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

    public static void Clear()
    {
        lock (Lock) Languages.Clear();
    }

    internal static LanguageTexts? GetLanguage(string language)
    {
        lock (Lock) return Languages.GetValueOrDefault(language);
    }
}
