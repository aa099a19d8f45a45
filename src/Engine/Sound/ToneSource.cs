/*
 * Makes a note's tone from noise, a plucked string, an oscillator's shape or overtones, and
 * filters it. Next yields one sample per side and every 32 samples lets Tune move pitch and cutoff
 * along their curves.
 */
namespace Engine;

/// <summary>The raw tone of one note, sample by sample for the left and the right, before its loudness is shaped.</summary>
internal sealed class ToneSource
{
    /// <summary>Pitch and filter follow their curves in steps of this many samples, too short to be heard.</summary>
    private const int ControlStep = 32;

    private readonly Note note;
    private readonly Instrument instrument;
    private readonly float length;
    private readonly Overtones? overtones;
    private readonly Strand? strand;
    private readonly bool wide;
    private NoiseSource noise;
    private Oscillator left, right;
    private Filter leftFilter, rightFilter;
    private int count;

    public ToneSource(in Note note, int samples, int seed)
    {
        this.note = note;
        instrument = note.Instrument;
        // This counts the release too, so glides and sweeps end only when the note has died away.
        length = samples;
        noise = new NoiseSource(seed);
        wide = instrument.Detune > 0;
        overtones = Overtones.Of(instrument.Wave, Frequency(Math.Max(note.Pitch, note.EndPitch)));
        // The string draws its burst from the noise, which must be seeded by then. Its pitch is
        // fixed here, so glide and vibrato don't reach it.
        if (instrument.Wave == Wave.Pluck) strand = new Strand(Frequency(note.Pitch), ref noise);
    }

    public (float Left, float Right) Next()
    {
        // The first call tunes before any tone is made, as oscillators and filters need their
        // settings.
        if (count++ % ControlStep == 0) Tune();
        overtones?.Fade();
        var a = leftFilter.Pass(Tone(ref left));
        return (a, wide ? rightFilter.Pass(Tone(ref right)) : a);
    }

    /// <summary>
    /// Twelve semitones double the frequency: 69 gives 440, 81 gives 880.
    /// </summary>
    private static float Frequency(float pitch) => 440 * MathF.Pow(2, (pitch - 69) / 12);

    private void Tune()
    {
        var share = count / length;
        var pitch = note.Pitch + (note.EndPitch - note.Pitch) * share;
        if (instrument.Vibrato > 0)
        {
            var time = (float)count / Synthesiser.Rate;
            // The vibrato grows to its full depth over the first quarter of a second.
            pitch += instrument.Vibrato * Math.Min(1, time * 4) * MathF.Sin(MathF.Tau * instrument.VibratoRate * time);
        }
        left.Advance = Frequency(pitch - instrument.Detune / 2) / Synthesiser.Rate;
        right.Advance = Frequency(pitch + instrument.Detune / 2) / Synthesiser.Rate;

        var (from, to) = instrument.Cutoff;
        // The sweep moves by equal ratios, as pitch is heard: from 400 to 1600 it passes 800
        // halfway.
        var cutoff = from * MathF.Pow(to / from, share);
        leftFilter.Tune(cutoff, instrument.LowCut);
        rightFilter.Tune(cutoff, instrument.LowCut);
    }

    /// <summary>
    /// Passed by reference, so that the step moves the side's own oscillator on.
    /// </summary>
    private float Tone(ref Oscillator oscillator)
    {
        if (instrument.Wave == Wave.Noise) return noise.Next();
        if (strand is not null) return strand.Next();
        oscillator.Step();
        return instrument.Wave switch
        {
            Wave.Triangle => oscillator.Triangle,
            Wave.Saw => oscillator.Saw,
            Wave.Square => oscillator.Square,
            _ => overtones!.At(oscillator.Turns),
        };
    }
}
