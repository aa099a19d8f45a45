namespace Engine;

/// <summary>A plucked string: a short burst of noise that runs round a loop and is smoothed on its way.</summary>
internal sealed class Strand
{
    private readonly float[] line;
    private readonly float tuning;
    private int at;
    private float before, tunedIn, tunedOut;

    public Strand(float frequency, ref NoiseSource noise)
    {
        // The smoothing delays by half a sample; what is left beside whole samples is left to an all-pass filter,
        // for a string of whole samples only would be out of tune.
        var period = Synthesiser.Rate / frequency - 0.5f;
        line = new float[Math.Max(2, (int)(period - 0.3f))];
        var rest = period - line.Length;
        tuning = (1 - rest) / (1 + rest);
        for (var i = 0; i < line.Length; i++) line[i] = before = before * 0.5f + noise.Next() * 0.8f;
    }

    public float Next()
    {
        var value = line[at];
        var smooth = (value + before) * 0.498f;
        before = value;
        tunedOut = tuning * (smooth - tunedOut) + tunedIn;
        tunedIn = smooth;
        line[at] = tunedOut;
        if (++at == line.Length) at = 0;
        return value;
    }
}
