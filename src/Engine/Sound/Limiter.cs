namespace Engine;

/// <summary>
/// Turns everything down together while the sum of all sounds is too loud; cutting off the peaks would rasp. It knows
/// the samples up to the block's end, so it can begin before a peak without delaying anything.
/// </summary>
internal sealed class Limiter
{
    /// <summary>Between the samples a loudspeaker rises a little above them, so there is some room left.</summary>
    private const float Most = 0.82f * short.MaxValue;

    private const float AttackStep = 1f / (0.0015f * Synthesiser.Rate);

    /// <summary>Back by 20 dB a second, slowly enough that the waves keep their shape.</summary>
    private static readonly float Rise = MathF.Pow(10, 1f / Synthesiser.Rate);

    private float[] allowed = [];
    private float gain = 1;

    /// <param name="mix">Stereo, in the size of 16-bit samples.</param>
    public void Pass(Span<float> mix)
    {
        var frames = mix.Length / 2;
        if (allowed.Length < frames) allowed = new float[frames];
        var next = 1f;
        for (var i = frames - 1; i >= 0; i--)
        {
            var peak = Math.Max(Math.Abs(mix[2 * i]), Math.Abs(mix[2 * i + 1]));
            allowed[i] = next = Math.Min(next + AttackStep, Most / Math.Max(peak, Most));
        }
        for (var i = 0; i < frames; i++)
        {
            gain = Math.Min(allowed[i], gain * Rise);
            mix[2 * i] *= gain;
            mix[2 * i + 1] *= gain;
        }
    }
}
