/*
 * Shapes the raw tone of a ToneSource with an envelope and adds it to both sides of a mix. The
 * count of samples runs on from one AddTo to the next, so a note may span many buffers, until its
 * length and release are used up.
 */
namespace Engine;

/// <summary>A note that has begun: adds its next samples to a mix until it has died away.</summary>
internal sealed class SoundingNote
{
    private readonly Instrument instrument;
    private readonly ToneSource tone;
    private readonly float length, toLeft, toRight, fallPerSample;
    private readonly int total;
    private float aboveSustain;
    private int count;

    public SoundingNote(in Note note, int seed)
    {
        instrument = note.Instrument;
        length = (float)note.Length;
        total = (int)((note.Length + instrument.Release) * Synthesiser.Rate);
        tone = new ToneSource(note, total, seed);
        var gain = instrument.Gain * note.Loudness;
        // Panning only weakens the far side: 0.5 gives 0.5 on the left and 1 on the right.
        toLeft = gain * Math.Min(1, 1 - instrument.Pan);
        toRight = gain * Math.Min(1, 1 + instrument.Pan);
        aboveSustain = 1 - instrument.Sustain;
        // After the decay time, exp(-4) or about 2 percent of the drop to the sustained level is
        // left.
        fallPerSample = MathF.Exp(-4 / (instrument.Decay * Synthesiser.Rate));
    }

    /// <summary>Tells whether the note goes on after these samples.</summary>
    public bool AddTo(Span<float> left, Span<float> right)
    {
        var end = Math.Min(left.Length, total - count);
        for (var i = 0; i < end; i++)
        {
            var loudness = Envelope((float)count++ / Synthesiser.Rate);
            var (a, b) = tone.Next();
            left[i] += a * loudness * toLeft;
            right[i] += b * loudness * toRight;
        }
        return count < total;
    }

    /// <summary>
    /// Each call after the attack moves the decay on by one sample, so it must be called just once
    /// per sample.
    /// </summary>
    private float Envelope(float time)
    {
        var level = 1f;
        if (time < instrument.Attack)
        {
            var share = time / instrument.Attack;
            level = share * share * (3 - 2 * share);
        }
        else if (aboveSustain > 0)
        {
            level = instrument.Sustain + aboveSustain;
            aboveSustain *= fallPerSample;
        }
        if (time > length)
        {
            var left = Math.Max(0, 1 - (time - length) / instrument.Release);
            // Multiplying lets a note that ends within its attack fade from the level it has
            // reached.
            level *= left * left * left;
        }
        return level;
    }
}
