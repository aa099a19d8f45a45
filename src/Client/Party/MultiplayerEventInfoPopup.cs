/*
 * Fills the popup with the season's dates and one row per battle window, sorted by start, each
 * time it is shown. The current window, or else the next one, is marked and scrolled to. Without a
 * season it leaves the texts and rows as they were.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The season's rules and dates, and all its opening hours with the current or next ones marked.</summary>
public class MultiplayerEventInfoPopup : UIPopupBase
{
    private const string Category = "MultiplayerInfo";

    [Part] private Text seasonDescription = null!;
    [Part] private PartyHoursRow timeRow = null!;
    [Part] private ScrollView timeList = null!;
    [NotCopied] private readonly List<PartyHoursRow> rows = [];

    public override void OnShow()
    {
        base.OnShow();
        if (Player.ffaMainData is not { } season) return;
        var now = TimeControl.GetNowTime();
        seasonDescription.Content = Localizer.GetTextOrName(Category, "Season_Description", Span(season.startTime, season.finishEventTime, now));

        var windows = season.GetAllSchedule().OrderBy(static window => window.Start).ToList();
        var marked = season.GetCurrentSchedule(now) ?? season.GetNextSchedule(now);
        rows.Fill(timeRow, windows, (row, window) =>
        {
            // A window may run past the end of battles: if they end at 20:00, one that lasts until
            // 22:00 is shown, and counted as over, by 20:00.
            var end = window.End < season.finishBattleTime ? window.End : season.finishBattleTime;
            var hint = window == windows[^1] ? $" {Localizer.GetLocalization(Category, "LastEventHint")}" : "";
            row.Show(Span(window.Start, end, now) + hint, isMarked: window == marked, isOver: end < now);
        });
        // The marked window must equal an entry of windows, or IndexOf gives -1 and the lookup
        // throws. With nothing marked the last row is taken, or null when there are no windows.
        timeList.ShowRow(marked is { } shown ? rows[windows.IndexOf(shown)] : rows.ElementAtOrDefault(windows.Count - 1));
    }

    public void OnClick_Close() => Screens.ClosePopupDirectly<MultiplayerEventInfoPopup>();

    private static string Span(DateTime start, DateTime end, DateTime now)
    {
        var format = start.IsSameYear(now) ? DateTimeExtension.DATE_TIME_FORMAT : DateTimeExtension.YEAR_DATE_TIME_FORMAT;
        return $"{start.GetFormatedTime(format)} ~ {end.GetTrimmedFormatedTime(start)}";
    }
}
