namespace ZarnGame.Ui;

/// <summary>Finds the folder with the game's data: beside the program, or above it in a source tree.</summary>
public static class ArtFiles
{
    private static readonly Lazy<string> Found = new(Find);

    public static string Path(params string[] parts) => System.IO.Path.Combine([Found.Value, .. parts]);

    /// <summary>A file of an installed art package.</summary>
    public static string PackageFile(params string[] parts) => Path(["packages", "node_modules", .. parts]);

    private static string Find()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
        {
            var candidate = System.IO.Path.Combine(folder.FullName, "content");
            if (Directory.Exists(System.IO.Path.Combine(candidate, "packages"))) return candidate;
        }
        throw new DirectoryNotFoundException($"No folder \"content\" beside {AppContext.BaseDirectory} or above it.");
    }
}
