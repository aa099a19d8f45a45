/*
 * Writes an event's opening hours and its loss limit into a popup. HoursOf converts each schedule
 * row to a start and an end, and groups the windows by the weekday they start on, so two windows
 * on one day share a line. An end on the same weekday is shown as a time alone; one that falls on
 * another weekday goes through GetWeeklyTime instead.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The rules and opening hours of a fair fight.</summary>
public class FairFightInformationDetailPopup : UIPopupBase
{
    private const string localizePopCate = "PvPFairFightDetailCate";

    [Part] private Text OpenTimeText = null!;
    [Part] private Text DetailRuleText = null!;

    /// <summary>One line for each weekday, with all windows that open on it by the player's clock.</summary>
    public static IEnumerable<string> HoursOf(IEnumerable<PvPFairFightScheduleExcelEntity> schedule) =>
        from row in schedule
        let start = DateTimeExtension.InAnyWeek(row.startDayOfWeek, row.startTime)
        let end = DateTimeExtension.InAnyWeek(row.endDayOfWeek, row.endTime)
        let weekday = WeekdayOf(start)
        group $"{TimeOf(start)} ~ {(WeekdayOf(end) == weekday ? TimeOf(end) : end.GetWeeklyTime())}" by weekday into day
        select $"{day.Key}  {string.Join("   ", day)}";

    public void Init(PvPFairFightEventMainDBEntity? occurrence)
    {
        // Without an event or its rules both texts stay as they are.
        if (occurrence?.GetDetailExcel() is not { } rules) return;
        // The schedule is looked up by the event's singleBattleId, not by the key of the
        // occurrence.
        OpenTimeText.Content = string.Join('\n',
        [
            TextOf("opentTimeTitleText"),
            .. HoursOf(PvPFairFightScheduleExcelManager.Instance.GetAllScheduleExcelByMainID(occurrence.singleBattleId)),
        ]);
        // The second line appears only where the rules don't make SVIP available.
        DetailRuleText.Content = TextOf("detailRuleText", rules.MaxLoseTime) + (rules.SVIPAvailable ? "" : "\n" + TextOf("detailRuleSVIPNotEnableText"));
    }

    public void Onclick_ClosePopup() => Screens.ClosePopupDirectly<FairFightInformationDetailPopup>();

    private static string WeekdayOf(DateTime time) => time.GetFormatedTime(DateTimeExtension.WEEKDAY_ONLY);

    private static string TimeOf(DateTime time) => time.GetFormatedTime(DateTimeExtension.TIME_FORMAT);

    private static string TextOf(string id, params object[] values) => Localizer.GetTextOrName(localizePopCate, id, values);
}
