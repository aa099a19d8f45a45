using Engine;

namespace ZarnGame.Ui;

/// <summary>
/// Templates that differ from others only in a few values. A line of their file gives one its name: "BoomBig Explosion
/// scale=1.5".
/// </summary>
public static class NamedTemplates
{
    public static void AddTo(TemplateLibrary library, string file)
    {
        foreach (var words in Read(file))
        {
            var values = RecipeValues.Parse(words.AsSpan(2)).Select(pair => $" {pair.Key}=\"{pair.Value.Replace(',', ' ')}\"");
            library.AddText(words[0], $"<{words[1]}{string.Concat(values)}/>");
        }
    }

    /// <summary>The words of each line: the name, the template, the values.</summary>
    public static IEnumerable<string[]> Read(string file) => File.ReadLines(file)
        .Select(line => line.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        .Where(words => words.Length > 1 && !words[0].StartsWith('#'));
}
