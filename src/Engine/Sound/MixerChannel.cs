namespace Engine;

/// <summary>
/// One sound on its way to the loudspeaker. The main thread sets what it should do, the sound thread does it;
/// every change of loudness is spread over a few milliseconds, for a jump would click.
/// </summary>
public sealed class MixerChannel
{
    private const float ShortestFade = 0.008f;

    private readonly SoundSamples samples;

    /// <summary>How many of the clip's samples one played sample covers: above 1 the sound is higher and shorter.</summary>
    private readonly double speed;
    private readonly float level;
    private volatile float volume = 1;
    private volatile float fadeTime;
    private volatile bool loop, muted, paused, stopped;

    /// <summary>In samples of one side.</summary>
    private double at;
    private float loudness;
    private bool begun;

    /// <param name="semitones">By how much it sounds higher than the clip.</param>
    /// <param name="decibels">By how much it is louder.</param>
    internal MixerChannel(SoundClip clip, float from, float semitones, float decibels)
    {
        var start = (int)(from * Synthesiser.Rate);
        samples = clip.TakeSamples(start);
        speed = Math.Pow(2, semitones / 12);
        level = MathF.Pow(10, decibels / 20);
        at = samples.PlaceOf(start);
        samples.Wanted = Math.Max(samples.Wanted, 2 * (int)at);
    }

    public float Volume { set => volume = value; }

    public bool Loop { set => loop = value; }

    /// <summary>A muted sound runs on, a paused one stands still.</summary>
    public bool Muted { set => muted = value; }

    public bool Paused { set => paused = value; }

    /// <summary>Seconds between silence and full loudness. Only loops need them at their start.</summary>
    public float FadeTime { set => fadeTime = value; }

    public void Stop() => stopped = true;

    /// <summary>To be called once, after the last samples were added.</summary>
    internal void ReleaseSamples() => samples.Release();

    /// <summary>Adds this sound to what the others play. Tells whether there is more to come.</summary>
    internal bool AddTo(Span<float> mix)
    {
        if (2 * at + speed * mix.Length + 2 > samples.Ready && !samples.IsComplete) return !stopped;
        var data = samples.Data;
        var frames = data.Length / 2;
        var target = stopped || paused || muted ? 0 : volume;
        if (!begun) loudness = loop ? 0 : target;
        begun = true;
        var step = 1 / (Math.Max(fadeTime, ShortestFade) * Synthesiser.Rate);
        for (var i = 0; i < mix.Length; i += 2)
        {
            loudness = loudness < target ? Math.Min(target, loudness + step) : Math.Max(target, loudness - step);
            if (loudness == 0 && (stopped || paused)) return !stopped;
            if (at >= frames)
            {
                if (!loop || frames == 0) return false;
                at = samples.RepeatFrom / 2;
            }
            var first = 2 * (int)at;
            var second = first + 2 < data.Length ? first + 2 : first;
            var share = (float)(at - (int)at);
            mix[i] += Between(data[first], data[second], share) * loudness * level;
            mix[i + 1] += Between(data[first + 1], data[second + 1], share) * loudness * level;
            at += speed;
        }
        return true;
    }

    private static float Between(short first, short second, float share) => first + (second - first) * share;
}
