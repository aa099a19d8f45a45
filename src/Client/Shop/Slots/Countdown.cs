namespace ZarnGame.Client;

/// <summary>Writes the time that is left into a text, formatting it only when the second changes.</summary>
public sealed class Countdown
{
    private (string FormatId, long Seconds) shown = ("", 0);
    private string text = "";

    /// <param name="formatId">A text of <see cref="ShopText"/> with a place for the time.</param>
    public string TextOf(string formatId, DateTime end)
    {
        var left = end - TimeControl.GetNowTime();
        var now = (formatId, Math.Max(0, left.Ticks / TimeSpan.TicksPerSecond));
        if (now == shown) return text;
        shown = now;
        return text = ShopText.Of(formatId, TimeControl.GetTimeFormatShort(TimeSpan.FromSeconds(now.Item2), showZero: true));
    }
}
