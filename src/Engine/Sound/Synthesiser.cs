namespace Engine;

/// <summary>Turns a recipe into samples. Slow enough to belong on a worker, and the same on every machine.</summary>
public static class Synthesiser
{
    public const int Rate = 48000;

    /// <summary>16-bit stereo, as long as the recipe says.</summary>
    public static short[] Render(SoundRecipe recipe)
    {
        var frames = (int)Math.Ceiling(recipe.Length * Rate);
        var left = new float[frames];
        var right = new float[frames];
        for (var i = 0; i < recipe.Notes.Count; i++)
        {
            AddNote(recipe.Notes[i], seed: i + 1, left, right, recipe.Loop);
        }
        if (recipe.Room > 0) Room.Fill(left, right, recipe.Room, recipe.Loop);
        if (!recipe.Loop) FadeEnd(left, right);
        return Finish(left, right, recipe.Volume);
    }

    private static void AddNote(in Note note, int seed, float[] left, float[] right, bool wraps)
    {
        var instrument = note.Instrument;
        var total = (int)((note.Length + instrument.Release) * Rate);
        var at = (int)(note.Start * Rate);
        var tone = new ToneSource(note, total, seed);
        var gain = instrument.Gain * note.Loudness;
        var (toLeft, toRight) = (gain * Math.Min(1, 1 - instrument.Pan), gain * Math.Min(1, 1 + instrument.Pan));
        for (var i = 0; i < total; i++, at++)
        {
            if (at >= left.Length)
            {
                // What rings past the end of a loop is heard at its start, so that the seam is silent.
                if (!wraps) return;
                at %= left.Length;
            }
            var loudness = Envelope(instrument, note.Length, (float)i / Rate);
            var (a, b) = tone.Next();
            left[at] += a * loudness * toLeft;
            right[at] += b * loudness * toRight;
        }
    }

    private static void FadeEnd(float[] left, float[] right)
    {
        var count = Math.Min(left.Length, Rate / 50);
        for (var i = 0; i < count; i++)
        {
            left[^(i + 1)] *= (float)i / count;
            right[^(i + 1)] *= (float)i / count;
        }
    }

    private static float Envelope(Instrument instrument, double length, float time)
    {
        var level = 1f;
        if (time < instrument.Attack)
        {
            var share = time / instrument.Attack;
            level = share * share * (3 - 2 * share);
        }
        else if (instrument.Sustain < 1)
        {
            level = instrument.Sustain + (1 - instrument.Sustain) * MathF.Exp(-4 * (time - instrument.Attack) / instrument.Decay);
        }
        if (time > length)
        {
            var left = Math.Max(0, 1 - (time - (float)length) / instrument.Release);
            level *= left * left * left;
        }
        return level;
    }

    /// <summary>Brings the loudest moment to the given volume, so that a recipe's gains only balance its voices.</summary>
    private static short[] Finish(float[] left, float[] right, float volume)
    {
        var loudest = 1e-6f;
        foreach (var value in left) loudest = Math.Max(loudest, Math.Abs(value));
        foreach (var value in right) loudest = Math.Max(loudest, Math.Abs(value));
        var gain = Math.Clamp(volume, 0, 1) / loudest * short.MaxValue;
        var samples = new short[left.Length * 2];
        for (var i = 0; i < left.Length; i++)
        {
            samples[2 * i] = (short)(left[i] * gain);
            samples[2 * i + 1] = (short)(right[i] * gain);
        }
        return samples;
    }
}
