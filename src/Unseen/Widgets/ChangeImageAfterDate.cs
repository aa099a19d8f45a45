/*
 * Compares the clock with the date when the component starts, and not again if the date passes
 * later.
 */
using System.Globalization;
using Engine;

namespace ZarnGame.Unseen;

/// <summary>Shows another picture from a date on.</summary>
[NeedsRect]
public class ChangeImageAfterDate : Component
{
    public string dateTimeStr = "2021-02-11 00:00:00";
    public Sprite? sprite;

    protected override void OnStarted()
    {
        // An unreadable date leaves the picture unchanged. The invariant culture keeps the
        // device's language from altering the reading.
        if (!DateTime.TryParse(dateTimeStr, CultureInfo.InvariantCulture, out var dateTime)) return;
        if (Clock.Now > dateTime && GetComponent<Image>() is { } image) image.Sprite = sprite;
    }
}
