namespace Engine;

/// <summary>A sine lookup table over one cycle (0 to 1); a minute of music needs a hundred million values.</summary>
internal static class SineTable
{
    private const int Size = 4096;

    // Two values more than the cycle has: a phase just below 1 is rounded to 1.
    private static readonly float[] Values = [.. Enumerable.Range(0, Size + 2).Select(i => MathF.Sin(MathF.Tau * i / Size))];

    public static float At(float phase)
    {
        var place = phase * Size;
        var step = (int)place;
        var before = Values[step];
        return before + (Values[step + 1] - before) * (place - step);
    }
}
