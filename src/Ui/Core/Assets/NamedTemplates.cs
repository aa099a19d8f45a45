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
        foreach (var (index, line) in File.ReadLines(file).Index())
        {
            if (Split(line) is not [var name, var template, .. var settings]) continue;
            var values = RecipeValues.Parse(settings).Select(pair => $" {pair.Key}=\"{pair.Value.Replace(',', ' ')}\"");
            library.AddText(name, $"<{template}{string.Concat(values)}/>", file, index + 1);
        }
    }

    /// <summary>The words of each line: the name, the template, the values.</summary>
    public static IEnumerable<string[]> Read(string file) => File.ReadLines(file).Select(Split).Where(words => words.Length > 1);

    private static string[] Split(string line) => line.TrimStart().StartsWith('#') ? [] : line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
}
