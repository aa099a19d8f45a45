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
        var clip = Load(name, out var fault);
        if (fault is not null) Log.Error(fault);
        return clips[name] = clip;
    }

    /// <summary>What is wrong with the sounds, with file and line.</summary>
    public IEnumerable<string> Check()
    {
        foreach (var name in Names)
        {
            Load(name, out var fault);
            if (fault is not null) yield return fault;
        }
    }

    private SoundClip? Load(string name, out string? fault)
    {
        fault = null;
        if (!Files.TryGetValue(name, out var file))
        {
            fault = $"There is no sound '{name}' in {folder}";
            return null;
        }
        try
        {
            return Path.GetExtension(file) == ".wav"
                ? SoundClip.FromWave(file, File.ReadAllBytes(file))
                : SoundClip.FromText(file, File.ReadAllText(file));
        }
        catch (Exception wrong) when (wrong is FormatException or IOException or UnauthorizedAccessException)
        {
            fault = wrong.Message;
            return null;
        }
    }
}
