namespace Engine;

/// <summary>
/// One sound on its way to the loudspeaker. The main thread sets what it should do, the sound thread does it;
/// every change of loudness is spread over a few milliseconds, for a jump would click.
/// </summary>
public sealed class MixerChannel
{
    private const float ShortestFade = 0.008f;

    private readonly SoundSamples samples;
    private volatile float volume = 1;
    private volatile float fadeTime;
    private volatile bool loop, muted, paused, stopped;
    private int at;
    private float loudness;
    private bool begun;

    internal MixerChannel(SoundClip clip, float from)
    {
        samples = clip.TakeSamples();
        at = 2 * (int)(from * Synthesiser.Rate);
    }

    public float Volume { set => volume = value; }

    public bool Loop { set => loop = value; }

    /// <summary>A muted sound runs on, a paused one stands still.</summary>
    public bool Muted { set => muted = value; }

    public bool Paused { set => paused = value; }

    /// <summary>Seconds between silence and full loudness. Only loops need them at their start.</summary>
    public float FadeTime { set => fadeTime = value; }

    public void Stop() => stopped = true;

    /// <summary>Adds this sound to what the others play. Tells whether there is more to come.</summary>
    internal bool AddTo(Span<float> mix)
    {
        if (at + mix.Length > samples.Ready && !samples.IsComplete) return !stopped;
        var data = samples.Data;
        var target = stopped || paused || muted ? 0 : volume;
        if (!begun) loudness = loop ? 0 : target;
        begun = true;
        var step = 1 / (Math.Max(fadeTime, ShortestFade) * Synthesiser.Rate);
        for (var i = 0; i < mix.Length; i += 2)
        {
            loudness = loudness < target ? Math.Min(target, loudness + step) : Math.Max(target, loudness - step);
            if (loudness == 0 && (stopped || paused)) return !stopped;
            if (at >= data.Length)
            {
                if (!loop || data.Length == 0) return false;
                at = samples.RepeatFrom;
            }
            mix[i] += data[at] * loudness;
            mix[i + 1] += data[at + 1] * loudness;
            at += 2;
        }
        return true;
    }
}
