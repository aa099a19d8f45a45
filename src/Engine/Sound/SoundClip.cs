namespace Engine;

/// <summary>
/// A sound that can be played. Its length is known at once; its samples are made by a worker when a device first
/// needs them.
/// </summary>
public sealed class SoundClip
{
    private readonly Func<int, SoundSamples> create;
    private readonly bool isLoop;
    private readonly Lock access = new();
    private readonly WeakReference<SoundSamples?> inUse = new(null);
    private SoundSamples? kept;

    private SoundClip(string name, double length, bool isLoop, Func<int, SoundSamples> create)
    {
        Name = name;
        Length = (float)length;
        this.isLoop = isLoop;
        this.create = create;
    }

    public string Name { get; }

    /// <summary>Seconds.</summary>
    public float Length { get; }

    /// <inheritdoc cref="SoundRecipe.Variation"/>
    internal float Variation { get; private init; }

    /// <summary>A sound described as text.</summary>
    /// <param name="file">Where it was read; faults name it.</param>
    /// <exception cref="FormatException">Names file and line.</exception>
    public static SoundClip FromText(string name, string text, string? file = null)
    {
        var recipe = SoundReader.Read(file ?? name, text);
        return new SoundClip(name, recipe.Length, recipe.Loop, start => Render(recipe, start)) { Variation = recipe.Variation };
    }

    /// <summary>A recorded sound in WAV form.</summary>
    /// <exception cref="FormatException">The bytes are no such sound.</exception>
    public static SoundClip FromWave(string name, byte[] wave, string? file = null)
    {
        var read = new SoundSamples(WaveFile.Read(file ?? name, wave));
        read.Ready = read.Data.Length;
        return new SoundClip(name, read.Data.Length / 2 / (double)Synthesiser.Rate, isLoop: false, _ => read);
    }

    /// <summary>Has the samples made ahead, so that the first play starts without delay.</summary>
    public Task Prepare()
    {
        lock (access)
        {
            kept = Find(0);
            kept.Wanted = kept.Data.Length;
            return kept.Rendering;
        }
    }

    /// <summary>
    /// The samples, of which some may still be missing. Music needs twenty megabytes, so only the channel that plays
    /// it keeps them. The channel releases them at its end.
    /// </summary>
    /// <param name="start">The frame that is needed first.</param>
    internal SoundSamples TakeSamples(int start)
    {
        lock (access)
        {
            var samples = Find(start);
            kept = isLoop ? null : samples;
            return samples;
        }
    }

    private SoundSamples Find(int start)
    {
        if (kept is not null) return kept;
        if (inUse.TryGetTarget(out var samples) && (!isLoop || Synthesiser.IsSoonReady(samples, start)) && samples.TryUse()) return samples;
        samples = create(start);
        inUse.SetTarget(samples);
        return samples;
    }

    private static SoundSamples Render(SoundRecipe recipe, int start)
    {
        var samples = Synthesiser.Allocate(recipe, start);
        // Music takes seconds; on a thread of the pool, effects would have to wait for it.
        samples.Rendering = Task.Factory.StartNew(() => RenderSafely(recipe, samples), CancellationToken.None,
            recipe.Loop ? TaskCreationOptions.LongRunning : TaskCreationOptions.None, TaskScheduler.Default);
        return samples;
    }

    private static void RenderSafely(SoundRecipe recipe, SoundSamples samples)
    {
        try
        {
            Synthesiser.Render(recipe, samples);
        }
        catch (Exception fault)
        {
            Log.Error($"The sound {recipe.Name} could not be made", fault);
            samples.Ready = samples.Data.Length;
        }
    }
}
