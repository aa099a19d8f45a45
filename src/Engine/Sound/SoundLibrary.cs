using System.Collections.Concurrent;

namespace Engine;

/// <summary>
/// The sounds of one folder and those below, by file name. A broken or missing one is logged once and stays
/// silent. Worlds on several threads may share a library.
/// </summary>
public sealed class SoundLibrary
{
    private readonly ConcurrentDictionary<string, Lazy<SoundClip?>> clips = [];
    private readonly string folder;
    private readonly Lazy<Dictionary<string, string>> files;

    public SoundLibrary(string folder)
    {
        this.folder = folder;
        files = new(FindFiles);
    }

    public IReadOnlyCollection<string> Names => files.Value.Keys;

    public SoundClip? Find(string name) => clips.GetOrAdd(name, wanted => new(() =>
    {
        var clip = Load(wanted, out var fault);
        if (fault is not null) Log.Error(fault);
        return clip;
    })).Value;

    /// <summary>What is wrong with the sounds, with file and line.</summary>
    public IEnumerable<string> Check()
    {
        foreach (var name in Names)
        {
            Load(name, out var fault);
            if (fault is not null) yield return fault;
        }
    }

    private Dictionary<string, string> FindFiles() => Directory.Exists(folder)
        ? Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories)
            .Where(file => Path.GetExtension(file) is ".sound" or ".wav")
            .Order(StringComparer.Ordinal)
            .DistinctBy(Path.GetFileNameWithoutExtension)
            .ToDictionary(file => Path.GetFileNameWithoutExtension(file))
        : [];

    private SoundClip? Load(string name, out string? fault)
    {
        fault = null;
        if (!files.Value.TryGetValue(name, out var file))
        {
            fault = $"There is no sound '{name}' in {folder}";
            return null;
        }
        try
        {
            return Path.GetExtension(file) == ".wav"
                ? SoundClip.FromWave(name, File.ReadAllBytes(file), file)
                : SoundClip.FromText(name, File.ReadAllText(file), file);
        }
        catch (Exception wrong) when (wrong is FormatException or IOException or UnauthorizedAccessException)
        {
            fault = wrong.Message;
            return null;
        }
    }
}
