namespace Engine;

/// <summary>The sounds of one folder and those below, by file name. A broken or missing one is logged and stays silent.</summary>
public sealed class SoundLibrary(string folder)
{
    private readonly Dictionary<string, SoundClip?> clips = [];
    private Dictionary<string, string>? files;

    public IReadOnlyCollection<string> Names => Files.Keys;

    private Dictionary<string, string> Files => files ??= Directory.Exists(folder)
        ? Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories)
            .Where(file => Path.GetExtension(file) is ".sound" or ".wav")
            .Order(StringComparer.Ordinal)
            .DistinctBy(Path.GetFileNameWithoutExtension)
            .ToDictionary(file => Path.GetFileNameWithoutExtension(file))
        : [];

    public SoundClip? Find(string name)
    {
        if (clips.TryGetValue(name, out var known)) return known;
        return clips[name] = Load(name);
    }

    private SoundClip? Load(string name)
    {
        if (!Files.TryGetValue(name, out var file))
        {
            Log.Error($"There is no sound '{name}' in {folder}");
            return null;
        }
        try
        {
            return Path.GetExtension(file) == ".wav"
                ? SoundClip.FromWave(file, File.ReadAllBytes(file))
                : SoundClip.FromText(file, File.ReadAllText(file));
        }
        catch (Exception fault) when (fault is FormatException or IOException or UnauthorizedAccessException)
        {
            Log.Error(fault.Message);
            return null;
        }
    }
}
