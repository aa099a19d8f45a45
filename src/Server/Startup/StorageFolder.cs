namespace ZarnGame.Server;

/// <summary>The one folder of a server that clients may read.</summary>
public sealed class StorageFolder(string serverFolder)
{
    public string Root { get; } = Path.GetFullPath(Path.Combine(serverFolder, "storage"));

    /// <summary>Writes the program's own content into the folder.</summary>
    public StorageFolder Publish()
    {
        new StorageWriter(Root).Publish();
        return this;
    }

    /// <summary>Clients look into the folder of their own version. Earlier ones find this version's files there, and learn that they must update.</summary>
    /// <param name="path">The decoded path of a request.</param>
    /// <returns><c>null</c> unless the path names a file inside the folder.</returns>
    public string? Find(string path)
    {
        var names = path.Split('/', StringSplitOptions.RemoveEmptyEntries);
        if (!names.All(Config.IsPlainName)) return null;
        if (FileOf(names) is { } file) return file;
        var own = GameContent.Version.GetVersionStrWithoutBuild();
        if (names is not [_, _, var version, ..] || !int.TryParse(version, out int number) || number >= int.Parse(own)) return null;
        names[2] = own;
        return FileOf(names);
    }

    private string? FileOf(string[] names)
    {
        var file = Path.Combine([Root, .. names]);
        return File.Exists(file) ? file : null;
    }
}
