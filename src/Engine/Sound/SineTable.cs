namespace Engine;

/// <summary>The sine of a turn, from 0 to 1, out of a table: a minute of music asks for it a hundred million times.</summary>
internal static class SineTable
{
    private const int Size = 4096;

    private static readonly float[] Values = [.. Enumerable.Range(0, Size + 1).Select(i => MathF.Sin(MathF.Tau * i / Size))];

    public static float At(float phase)
    {
        var place = phase * Size;
        var step = (int)place;
        var before = Values[step];
        return before + (Values[step + 1] - before) * (place - step);
    }
}
