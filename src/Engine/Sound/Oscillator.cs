namespace Engine;

/// <summary>A phase accumulator for the simple waveforms. Discontinuities are smoothed over two samples against aliasing.</summary>
internal struct Oscillator
{
    private float phase;

    /// <summary>Cycles per sample.</summary>
    public float Advance { get; set; }

    /// <summary>Total cycles so far, for inharmonic overtones.</summary>
    public double Turns { get; private set; }

    public readonly float Triangle => 1 - 4 * Math.Abs(phase - 0.5f);

    public readonly float Saw => 2 * phase - 1 - Corner(phase);

    public readonly float Square => (phase < 0.5f ? 1 : -1) + Corner(phase) - Corner(phase < 0.5f ? phase + 0.5f : phase - 0.5f);

    public void Step()
    {
        Turns += Advance;
        phase += Advance;
        if (phase >= 1) phase -= 1;
    }

    private readonly float Corner(float at)
    {
        if (at < Advance)
        {
            var t = at / Advance - 1;
            return -t * t;
        }
        if (at > 1 - Advance)
        {
            var t = (at - 1) / Advance + 1;
            return t * t;
        }
        return 0;
    }
}
