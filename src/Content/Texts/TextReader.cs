namespace ZarnGame;

/// <summary>Reads the texts of every language: the sheets under texts/&lt;language&gt;, each of which is a category.</summary>
internal static class TextReader
{
    private static readonly string[] Columns = ["id", "text"];

    public static SortedDictionary<string, LocalizationFile> Read(ContentFolder content, List<ContentFault> faults)
    {
        var languages = new SortedDictionary<string, LocalizationFile>(StringComparer.Ordinal);
        foreach (string path in content.Files("texts", "*.csv"))
        {
            if (Sheet.Read(content, path, faults) is not { } sheet) continue;
            string language = Path.GetFileName(Path.GetDirectoryName(path)!);
            if (!languages.TryGetValue(language, out var file)) languages[language] = file = new LocalizationFile();
            file.categories[Path.GetFileNameWithoutExtension(path)] = ReadCategory(sheet, faults);
        }
        return languages;
    }

    private static LocalizationCategory ReadCategory(Sheet sheet, List<ContentFault> faults)
    {
        var category = new LocalizationCategory();
        if (!sheet.Columns.SequenceEqual(Columns))
        {
            faults.Add(new ContentFault(sheet.File, 1, "a text sheet has the columns id and text"));
            return category;
        }
        foreach (var (line, cells) in sheet.Rows)
            if (!category.texts.TryAdd(cells[0], cells[1]))
                faults.Add(new ContentFault(sheet.File, line, $"{cells[0]} has a text already"));
        return category;
    }
}
