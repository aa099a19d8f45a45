namespace ZarnGame.Ui;

/// <summary>Who made the icons and fonts, and under which licences: the text that the credits screen shows.</summary>
public static class Credits
{
    /// <summary>The text in parts, each with a title and its paragraphs.</summary>
    public static IReadOnlyList<(string Title, string Text)> Read()
    {
        List<(string, string)> parts = [];
        foreach (var part in File.ReadAllText(ArtFiles.Path("packages", "CREDITS.md")).Split("\n## ").Skip(1))
        {
            var end = part.IndexOf('\n');
            parts.Add((part[..end], part[end..].Trim()));
        }
        return parts;
    }
}
