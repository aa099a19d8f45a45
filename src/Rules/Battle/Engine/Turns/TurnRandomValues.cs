using System.Globalization;

namespace ZarnGame;

/// <summary>The random values that come with the start of a round or a turn.</summary>
internal static class TurnRandomValues
{
    private const int Count = 3;

    public static void DrawInto(List<double> values)
    {
        for (var i = 0; i < Count; i++) values.Add(RandomGenerator.nextDouble(0, 1));
    }

    /// <summary>For record rows: every value followed by ":", with all its digits, so that a replay picks the same.</summary>
    public static string ToText(List<double> values) =>
        string.Concat(values.Select(static value => value.ToString(CultureInfo.InvariantCulture) + ":"));

    /// <summary>What isn't a number reads as 0.</summary>
    public static List<double> Parse(string text) =>
    [
        .. text.Split(':', StringSplitOptions.RemoveEmptyEntries).Select(static part =>
            double.TryParse(part, NumberStyles.Float, CultureInfo.InvariantCulture, out double value) ? value : 0),
    ];
}
