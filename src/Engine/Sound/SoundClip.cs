namespace Engine;

/// <summary>
/// A sound that can be played. Its length is known at once; its samples are made by a worker when a device first
/// needs them, and kept.
/// </summary>
public sealed class SoundClip
{
    private readonly Lazy<Task<short[]>> samples;

    private SoundClip(string name, double length, Func<short[]> render)
    {
        Name = name;
        Length = (float)length;
        samples = new Lazy<Task<short[]>>(() => Task.Run(() => RenderSafely(render)));
    }

    public string Name { get; }

    /// <summary>Seconds.</summary>
    public float Length { get; }

    /// <summary>A sound described as text.</summary>
    /// <param name="file">Where it was read; faults name it.</param>
    /// <exception cref="FormatException">Names file and line.</exception>
    public static SoundClip FromText(string name, string text, string? file = null)
    {
        var recipe = SoundReader.Read(file ?? name, text);
        return new SoundClip(name, recipe.Length, () => Synthesiser.Render(recipe));
    }

    /// <summary>A recorded sound in WAV form.</summary>
    /// <exception cref="FormatException">The bytes are no such sound.</exception>
    public static SoundClip FromWave(string name, byte[] wave, string? file = null)
    {
        var read = WaveFile.Read(file ?? name, wave);
        return new SoundClip(name, read.Length / 2 / (double)Synthesiser.Rate, () => read);
    }

    /// <summary>Has the samples made ahead, so that the first play starts without delay.</summary>
    public Task Prepare() => samples.Value;

    private short[] RenderSafely(Func<short[]> render)
    {
        try
        {
            return render();
        }
        catch (Exception fault)
        {
            Log.Error($"The sound {Name} could not be made", fault);
            return [];
        }
    }

    /// <summary>16-bit stereo samples, or <c>null</c> while the worker is still rendering.</summary>
    internal short[]? TakeSamples() => samples.Value.IsCompletedSuccessfully ? samples.Value.GetAwaiter().GetResult() : null;
}
