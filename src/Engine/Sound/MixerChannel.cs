namespace Engine;

/// <summary>
/// One sound on its way to the loudspeaker. The main thread sets what it should do, the sound thread does it;
/// every change of loudness is spread over a few milliseconds, for a jump would click.
/// </summary>
public sealed class MixerChannel
{
    private const float LoudnessStep = 1f / (0.008f * Synthesiser.Rate);

    private readonly SoundClip clip;
    private volatile float volume = 1;
    private volatile bool loop, muted, paused, stopped;
    private int at;
    private float loudness;
    private bool begun;

    internal MixerChannel(SoundClip clip, float from)
    {
        this.clip = clip;
        at = 2 * (int)(from * Synthesiser.Rate);
    }

    public float Volume { set => volume = value; }

    public bool Loop { set => loop = value; }

    /// <summary>A muted sound runs on, a paused one stands still.</summary>
    public bool Muted { set => muted = value; }

    public bool Paused { set => paused = value; }

    public void Stop() => stopped = true;

    /// <summary>Adds this sound to what the others play. Tells whether there is more to come.</summary>
    internal bool AddTo(Span<float> mix)
    {
        if (clip.TakeSamples() is not { } samples) return !stopped;
        var target = stopped || paused || muted ? 0 : volume;
        if (!begun) loudness = target;
        begun = true;
        for (var i = 0; i < mix.Length; i += 2)
        {
            loudness = loudness < target ? Math.Min(target, loudness + LoudnessStep) : Math.Max(target, loudness - LoudnessStep);
            if (loudness == 0 && (stopped || paused)) return !stopped;
            if (at >= samples.Length)
            {
                if (!loop || samples.Length == 0) return false;
                at = 0;
            }
            mix[i] += samples[at] * loudness;
            mix[i + 1] += samples[at + 1] * loudness;
            at += 2;
        }
        return true;
    }
}
