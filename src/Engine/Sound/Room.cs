namespace Engine;

/// <summary>A small reverb: delay loops of different lengths, followed by two diffusing ones.</summary>
internal static class Room
{
    private static readonly int[] Loops = [1687, 1601, 2053, 2251];
    private static readonly int[] Blurs = [601, 241];

    public static void Fill(float[] left, float[] right, float share, bool wraps)
    {
        Fill(left, share, wraps, spread: 0);
        Fill(right, share, wraps, spread: 37);
    }

    private static void Fill(float[] dry, float share, bool wraps, int spread)
    {
        var wet = new float[dry.Length];
        foreach (var length in Loops) AddLoop(dry, wet, length + spread, wraps);
        foreach (var length in Blurs) Blur(wet, length + spread);
        for (var i = 0; i < dry.Length; i++) dry[i] += wet[i] * share;
    }

    private static void AddLoop(float[] dry, float[] wet, int length, bool wraps)
    {
        const float back = 0.78f, dull = 0.35f;
        var line = new float[length];
        var (at, kept) = (0, 0f);
        // For a loop, a first pass only fills the reverb, so that its tail is heard at its start.
        for (var i = wraps ? -dry.Length : 0; i < dry.Length; i++)
        {
            var value = line[at];
            kept = value + (kept - value) * dull;
            line[at] = dry[i < 0 ? i + dry.Length : i] + kept * back;
            at = (at + 1) % length;
            if (i >= 0) wet[i] += value * 0.25f;
        }
    }

    private static void Blur(float[] wet, int length)
    {
        var line = new float[length];
        var at = 0;
        for (var i = 0; i < wet.Length; i++)
        {
            var old = line[at];
            var value = wet[i] + old * 0.5f;
            line[at] = value;
            at = (at + 1) % length;
            wet[i] = old - value * 0.5f;
        }
    }
}
