using System.Text;
using Files;
using ProtoBuf;

namespace ZarnGame.Client;

/// <summary>
/// Where the editor's maps come from and go to. The plans are the source. Each map is also kept in binary form in a server and a client folder,
/// with the version list by which clients check their downloads.
/// </summary>
/// <param name="writeSource">Writes a map's plan and returns the mistakes that the content check finds in it.</param>
public sealed class MapEditorFiles(
    string dataFolder, Func<IReadOnlyDictionary<string, FullMapData>> readSources, Func<string, FullMapData, List<string>> writeSource)
{
    private const string Extension = ".txt";

    public string SAVE_PATH_SERVER => Path.Combine(dataFolder, "Server", "MapData");
    public string SAVE_PATH_CLIENT => Path.Combine(dataFolder, "Resources", "MapData");
    public string VERSION_FILE_PATH => Path.Combine(dataFolder, "MapVersion.dat");

    /// <summary>Other signs could leave the folder or break the version list.</summary>
    public static bool IsValidName(string name) => name.Length > 0 && name.All(static sign => char.IsLetterOrDigit(sign) || sign is '_' or '-');

    /// <summary>Brings both folders up to date with the plans, and returns the maps' names.</summary>
    public List<string> Refresh()
    {
        var sources = readSources();
        foreach (var folder in (string[])[SAVE_PATH_SERVER, SAVE_PATH_CLIENT])
        {
            Directory.CreateDirectory(folder);
            foreach (var gone in NamesIn(folder).Except(sources.Keys)) File.Delete(Path.Combine(folder, gone + Extension));
        }
        foreach (var (name, map) in sources) SaveGeneralFile(name, map);
        SaveAllMapHash();
        return NamesIn(SAVE_PATH_SERVER);
    }

    /// <summary><c>null</c> if the map can't be read.</summary>
    public FullMapData? Load(string name) => new MapLoader { ReadFile = BytesOf }.LoadMap(name, null);

    /// <returns>The mistakes that the content check finds in the map.</returns>
    public List<string> Save(string name, FullMapData map)
    {
        var mistakes = writeSource(name, map);
        SaveGeneralFile(name, map);
        SaveAllMapHash();
        return mistakes;
    }

    /// <summary>Turns the slots that give a fixed card into drawn ones. A scripted map stays as it is.</summary>
    public static FullMapData ToGeneralMap(string name, FullMapData map) => IsScripted(name) ? map : map.AutoGeneral();

    /// <summary>Converts every stored map.</summary>
    /// <returns>The number of maps that changed.</returns>
    public int TransformAllToGeneralMap()
    {
        var changed = 0;
        foreach (var name in NamesIn(SAVE_PATH_SERVER).Where(static name => !IsScripted(name)))
        {
            if (Load(name) is not { } map || !map.originListData.Exists(static slot => slot.slotEffect is MapSlotEffect_GainCardBase)) continue;
            Save(name, ToGeneralMap(name, map));
            changed++;
        }
        return changed;
    }

    private static bool IsScripted(string name) =>
        name == "Arena01" || name.Contains("Tutorial", StringComparison.Ordinal) || name.Contains("Mission", StringComparison.Ordinal);

    private static List<string> NamesIn(string folder) =>
        [.. Directory.GetFiles(folder, "*" + Extension).Select(static file => Path.GetFileNameWithoutExtension(file)).Order(StringComparer.OrdinalIgnoreCase)];

    private byte[] BytesOf(string name) => File.ReadAllBytes(Path.Combine(SAVE_PATH_SERVER, name + Extension));

    private void SaveGeneralFile(string name, FullMapData map)
    {
        using var bytes = new MemoryStream();
        Serializer.Serialize(bytes, map);
        SafeFile.Write(Path.Combine(SAVE_PATH_SERVER, name + Extension), bytes.ToArray());
        SafeFile.Write(Path.Combine(SAVE_PATH_CLIENT, name + Extension), bytes.ToArray());
    }

    private void SaveAllMapHash()
    {
        var versions = new ExcelVersion();
        foreach (var name in NamesIn(SAVE_PATH_SERVER)) versions.AddSingleVersion(name, ObjectExtensions.GetFileMD5Hash(BytesOf(name)));
        SafeFile.Write(VERSION_FILE_PATH, Encoding.UTF8.GetBytes(versions.ToString()));
    }
}
