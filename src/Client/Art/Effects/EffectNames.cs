using Engine;

namespace ZarnGame;

/// <summary>
/// Gives effects the names by which the rules ask for them. Several names may show one effect, each in its own size:
/// a line of the file says "BoomBig Explosion scale=1.5".
/// </summary>
public static class EffectNames
{
    private static readonly string[] Folder = ["art", "effects"];

    /// <summary>Every effect that some name shows.</summary>
    public static IEnumerable<string> Effects => Read().Select(words => words[1]).Distinct().Order(StringComparer.Ordinal);

    public static void AddTo(TemplateLibrary library)
    {
        library.AddFolder(ArtFiles.Path(Folder));
        foreach (var words in Read())
        {
            var values = RecipeValues.Parse(words.AsSpan(2)).Select(pair => $" {pair.Key}=\"{pair.Value.Replace(',', ' ')}\"");
            library.AddText(words[0], $"<{words[1]}{string.Concat(values)}/>");
        }
    }

    private static IEnumerable<string[]> Read() => File.ReadLines(ArtFiles.Path([.. Folder, "Names.art"]))
        .Select(line => line.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        .Where(words => words.Length > 1 && !words[0].StartsWith('#'));
}
