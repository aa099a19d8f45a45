namespace Engine;

/// <summary>A low-pass filter of twelve decibels per octave combined with a high-pass filter.</summary>
internal struct Filter
{
    private float high, low, first, second, lowest;

    public void Tune(float cutoff, float lowCut)
    {
        high = Share(cutoff);
        low = Share(lowCut);
    }

    public float Pass(float value)
    {
        first += (value - first) * high;
        second += (first - second) * high;
        lowest += (second - lowest) * low;
        return second - lowest;
    }

    private static float Share(float frequency) =>
        1 - MathF.Exp(-MathF.Tau * Math.Min(frequency, Synthesiser.Rate * 0.45f) / Synthesiser.Rate);
}
