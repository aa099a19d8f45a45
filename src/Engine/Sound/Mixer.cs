using System.Collections.Concurrent;

namespace Engine;

/// <summary>Adds up all sounds that play. Sounds join through a queue; after that only the sound thread touches the list.</summary>
public sealed class Mixer
{
    /// <summary>Samples a second, for each side.</summary>
    public const int Rate = Synthesiser.Rate;

    private readonly ConcurrentQueue<MixerChannel> starting = new();
    private readonly List<MixerChannel> playing = [];
    private readonly Limiter limiter = new();
    private NoiseSource chance = new(1);
    private float[] mix = [];

    /// <summary>Starts a clip, or joins it so many seconds after its start.</summary>
    public MixerChannel Play(SoundClip clip, float from = 0)
    {
        var channel = new MixerChannel(clip, from, clip.Variation * chance.Next(), clip.Variation * chance.Next());
        starting.Enqueue(channel);
        return channel;
    }

    /// <summary>The next samples, 16-bit stereo.</summary>
    public void Fill(Span<short> output)
    {
        while (starting.TryDequeue(out var channel)) playing.Add(channel);
        if (mix.Length < output.Length) mix = new float[output.Length];
        var sum = mix.AsSpan(0, output.Length);
        sum.Clear();
        for (var i = playing.Count - 1; i >= 0; i--)
        {
            if (playing[i].AddTo(sum)) continue;
            playing[i].ReleaseSamples();
            playing.RemoveAt(i);
        }
        limiter.Pass(sum);
        for (var i = 0; i < output.Length; i++) output[i] = (short)sum[i];
    }
}
