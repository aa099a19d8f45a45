using System.Globalization;

namespace ZarnGame;

/// <summary>How many of something there are, written the same on every screen: "x5", "x1.5".</summary>
public static class Counts
{
    public static string Times(IFormattable count) => "x" + count.ToString("0.#", CultureInfo.InvariantCulture);
}
