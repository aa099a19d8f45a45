namespace ZarnGame.Content;

/// <summary>Finds texts that call a thing by another name than the glossary. A packaged game has no glossary.</summary>
internal static class GlossaryCheck
{
    public static void Run(ContentFolder content, List<ContentFault> faults)
    {
        var page = Path.Combine(content.Root, "..", "docs", "glossary.md");
        if (!File.Exists(page)) return;
        var glossary = new Glossary(File.ReadLines(page));
        foreach (var sheet in content.Files("texts", "*.csv").Select(path => Sheet.Read(content, path, faults)).OfType<Sheet>())
        {
            foreach (var (line, cells) in sheet.Rows)
                faults.AddRange(glossary.FaultsIn(cells[1]).Select(fault => new ContentFault(sheet.File, line, fault)));
        }
    }
}
