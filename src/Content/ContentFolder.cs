namespace ZarnGame.Content;

/// <summary>The folder that holds the game's data as text.</summary>
public sealed class ContentFolder(string root)
{
    public string Root { get; } = Path.GetFullPath(root);

    /// <summary>The files of a sub-folder in an order that no machine changes.</summary>
    public List<string> Files(string folder, string pattern)
    {
        var path = Path.Combine(Root, folder);
        return Directory.Exists(path)
            ? [.. Directory.EnumerateFiles(path, pattern, SearchOption.AllDirectories).Order(StringComparer.Ordinal)]
            : [];
    }

    /// <summary>The path as faults name it.</summary>
    public string Name(string file) => Path.GetRelativePath(Root, file).Replace('\\', '/');

    /// <summary>
    /// The content folder beside the program, or the nearest one above it: a built program lies inside the repository.
    /// </summary>
    public static ContentFolder Find()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
        {
            var candidate = Path.Combine(folder.FullName, "content");
            if (Directory.Exists(Path.Combine(candidate, "tables"))) return new ContentFolder(candidate);
        }
        throw new DirectoryNotFoundException($"No content folder beside or above {AppContext.BaseDirectory}");
    }
}
