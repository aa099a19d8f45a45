using System.Collections.Concurrent;
using Engine;

namespace ZarnGame.Ui;

/// <summary>Makes the heroes' voice clips: each is one line's notes, sung in one speaker's voice.</summary>
public sealed class HeroVoices
{
    private readonly string file;
    private readonly Dictionary<string, string> speakers = [];
    private readonly Dictionary<string, string> lines = [];
    private readonly ConcurrentDictionary<string, SoundClip> clips = [];

    public HeroVoices(string file)
    {
        this.file = file;
        foreach (var row in File.ReadLines(file))
        {
            switch (row.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            {
                case ["speaker", var name, var tempo, var volume, .. var settings]:
                    speakers[name] = $"volume {volume}\nroom 0.08\ntempo {tempo}\nvoice say attack=0.018 release=0.05 {string.Join(' ', settings)}";
                    break;
                case ["line", var name, .. var notes]:
                    lines[name] = string.Join(' ', notes);
                    break;
            }
        }
    }

    /// <param name="name">"Speaker/Line".</param>
    /// <returns><c>null</c> if there is no such speaker or line.</returns>
    /// <exception cref="FormatException">The speaker's settings or the line's notes are wrong.</exception>
    public SoundClip? Find(string name) =>
        name.Split('/') is [var speaker, var line] && speakers.TryGetValue(speaker, out var voice) && lines.TryGetValue(line, out var notes)
            ? clips.GetOrAdd(name, _ => SoundClip.FromText(name, $"{voice}\nsay: {notes}", $"{file} ({name})"))
            : null;
}
