/*
 * Feeds each dry sample to four parallel loops, sends their sum through two blurs in turn and adds
 * the result to the sample. The lines keep their contents between calls, so the blocks of one side
 * must arrive in order.
 */
namespace Engine;

/// <summary>A small reverb for one side: delay loops of different lengths, followed by two diffusing ones.</summary>
internal sealed class Room(float share, int spread)
{
    private readonly Line[] loops = [new(1687 + spread), new(1601 + spread), new(2053 + spread), new(2251 + spread)];
    private readonly Line[] blurs = [new(601 + spread), new(241 + spread)];

    /// <summary>Adds the echo of these samples and of those before them.</summary>
    public void Fill(Span<float> samples)
    {
        for (var i = 0; i < samples.Length; i++)
        {
            var wet = 0f;
            foreach (var loop in loops) wet += loop.Repeat(samples[i]);
            foreach (var blur in blurs) wet = blur.Blur(wet);
            samples[i] += wet * share;
        }
    }

    private sealed class Line(int length)
    {
        private readonly float[] values = new float[length];
        private int at;
        private float kept;

        public float Repeat(float dry)
        {
            const float back = 0.78f, dull = 0.35f;
            var value = values[at];
            // High frequencies lose more on each round than low ones. Even a steady value returns
            // at only 0.78, so the echo dies away.
            kept = value + (kept - value) * dull;
            Store(dry + kept * back);
            return value * 0.25f;
        }

        public float Blur(float wet)
        {
            var old = values[at];
            // Half fed back here and half subtracted below leave all frequencies equally loud,
            // only smeared in time.
            var value = wet + old * 0.5f;
            Store(value);
            return old - value * 0.5f;
        }

        private void Store(float value)
        {
            values[at] = value;
            if (++at == values.Length) at = 0;
        }
    }
}
