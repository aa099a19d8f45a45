namespace Engine;

/// <summary>A sound described as text: a few instruments and the notes they play. See content/sounds/README.md.</summary>
public sealed record SoundRecipe(string Name, float Volume, bool Loop, float Room, double Length, IReadOnlyList<Note> Notes)
{
    /// <summary>Each play is up to this many semitones higher or lower, and decibels louder or softer.</summary>
    public float Variation { get; init; }
}

/// <summary>One note; times are seconds, pitches are counted in semitones with 69 for A4. A glide ends at another pitch.</summary>
public readonly record struct Note(Instrument Instrument, double Start, double Length, float Pitch, float EndPitch, float Loudness);

/// <summary>How notes sound. Times are seconds, frequencies are hertz.</summary>
public sealed record Instrument
{
    public Wave Wave { get; init; } = Wave.Soft;

    public float Gain { get; init; } = 0.5f;

    /// <summary>-1 is left, 1 is right.</summary>
    public float Pan { get; init; }

    /// <summary>A start softer than a millisecond or two would click.</summary>
    public float Attack { get; init; } = 0.004f;

    /// <summary>Time in which the note falls to the sustained level.</summary>
    public float Decay { get; init; } = 0.1f;

    public float Sustain { get; init; } = 1;

    /// <summary>Time for which a note rings after its length.</summary>
    public float Release { get; init; } = 0.08f;

    /// <summary>Higher parts than this are cut; the second number is where a sweep over the note ends.</summary>
    public (float From, float To) Cutoff { get; init; } = (20000, 20000);

    /// <summary>Lower parts than this are cut.</summary>
    public float LowCut { get; init; } = 20;

    /// <summary>Semitones that the pitch swings up and down.</summary>
    public float Vibrato { get; init; }

    public float VibratoRate { get; init; } = 5.5f;

    /// <summary>Semitones between two copies of the tone, one to each side: width and warmth.</summary>
    public float Detune { get; init; }
}

public enum Wave
{
    Sine,

    /// <summary>A sine with a little of its first overtones, like a flute.</summary>
    Soft,
    Triangle,
    Square,
    Saw,

    /// <summary>Overtones that are not in tune and die away quickly, like struck metal.</summary>
    Bell,

    /// <summary>Like a struck wooden bar.</summary>
    Wood,

    /// <summary>Like an electric piano: round, and slow to die away.</summary>
    Keys,

    /// <summary>Like a plucked string.</summary>
    Pluck,
    Noise,
}
