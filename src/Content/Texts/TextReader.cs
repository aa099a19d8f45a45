/*
 * Gathers the localized texts into one LocalizationFile per language, in ordinal order of the
 * language names. The language is the folder directly above the sheet and the category is the file
 * name, so the feature folder has no influence on the result. Bad sheets and repeated ids become
 * faults and reading goes on.
 */
namespace ZarnGame.Content;

/// <summary>
/// Reads the sheets texts/&lt;feature&gt;/&lt;language&gt;/&lt;category&gt;.csv. Sheets of the same language and category are merged,
/// so several features can add ids to one category.
/// </summary>
internal static class TextReader
{
    private static readonly string[] Columns = ["id", "text"];

    public static SortedDictionary<string, LocalizationFile> Read(ContentFolder content, List<ContentFault> faults)
    {
        var languages = new SortedDictionary<string, LocalizationFile>(StringComparer.Ordinal);
        // The key holds the category object, and each language has its own, so an id may recur in
        // another language or category. The first text stays; its place goes into the fault of the
        // later one.
        var places = new Dictionary<(LocalizationCategory, string Id), string>();
        foreach (var path in content.Files("texts", "*.csv"))
        {
            if (Sheet.Read(content, path, faults) is not { } sheet) continue;
            var language = Path.GetFileName(Path.GetDirectoryName(path)!);
            if (!languages.TryGetValue(language, out var file)) languages[language] = file = new LocalizationFile();
            var name = Path.GetFileNameWithoutExtension(path);
            if (!file.categories.TryGetValue(name, out var category)) file.categories[name] = category = new LocalizationCategory();
            // The order counts too, because cells are read by position below: a sheet with text
            // before id is refused.
            if (!sheet.Columns.SequenceEqual(Columns))
            {
                faults.Add(new ContentFault(sheet.File, 1, "a text sheet has the columns id and text"));
                continue;
            }
            foreach (var (line, cells) in sheet.Rows)
            {
                if (places.TryAdd((category, cells[0]), $"{sheet.File}:{line}")) category.texts[cells[0]] = cells[1];
                else faults.Add(new ContentFault(sheet.File, line, $"{cells[0]} has a text already, in {places[(category, cells[0])]}"));
            }
        }
        return languages;
    }
}
