using Engine;
using Files;

namespace ZarnGame.Client;

/// <summary>A folder of downloaded files in the data folder. It may be used from workers.</summary>
public sealed class DownloadCache(string folder, string suffix)
{
    public static DownloadCache Tables => InDataFolder("CSVData", Config.CLOUD_EXCEL_SUFFIX);

    public static DownloadCache Maps => InDataFolder("MapData", Config.CLOUD_MAP_SUFFIX);

    public static DownloadCache Bundles => InDataFolder("BundleCache", "");

    public string PathOf(string name) => Path.Combine(folder, name + suffix);

    /// <returns><c>null</c> if the file is missing or can't be read.</returns>
    public byte[]? Read(string name) => ReadFile(PathOf(name));

    /// <summary>A file that can't be kept is only downloaded again at the next start.</summary>
    public void Write(string name, byte[] bytes)
    {
        try
        {
            Directory.CreateDirectory(folder);
            SafeFile.Write(PathOf(name), bytes);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The download {name} was not kept: {fault.Message}");
        }
    }

    /// <summary>The copies that match the published hashes: the cached file, or without one the packaged copy.</summary>
    public Dictionary<string, byte[]> FindCurrent(IEnumerable<string> names, ExcelVersion published, Func<string, byte[]?> packaged)
    {
        Dictionary<string, byte[]> current = [];
        foreach (var name in names)
        {
            if ((Read(name) ?? packaged(name)) is { } bytes && published.CheckHash(name, ObjectExtensions.GetFileMD5Hash(bytes))) current[name] = bytes;
        }
        return current;
    }

    /// <inheritdoc cref="Read"/>
    public static byte[]? ReadFile(string path)
    {
        try
        {
            return File.Exists(path) ? File.ReadAllBytes(path) : null;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    private static DownloadCache InDataFolder(string name, string suffix) => new(Path.Combine(World.Current.Device.DataFolder, name), suffix);
}
