namespace ZarnGame.Server;

/// <summary>Announces a battle event for as long as it runs.</summary>
public sealed class BattleEventAnnouncements : RunningNotices
{
    private static EventScheduleExcelManager Schedule => EventScheduleExcelManager.Instance;

    protected override List<AnnouncementDBEntity> Current
    {
        get
        {
            if (Schedule.GetClosingOfRunningEvent(Now) is not { eventId: var id } closing) return [];
            var chinese = TextIn("zh");
            return
            [
                new AnnouncementDBEntity
                {
                    key = id,
                    startTime = Schedule.GetLastOpeningTime(id, Now),
                    endTime = closing.GetNextOperationTime(Now)!.Value,
                    contentEn = TextIn("en"),
                    contentZh = chinese,
                    contentCn = chinese,
                },
            ];

            string TextIn(string language) =>
                LocalizationConverter.GetLanguage(language)?.GetValueOrDefault("BattleEventAnnouncement")?.GetValueOrDefault($"{id}") ?? "";
        }
    }

    public override DateTime NextAfter(DateTime time) => Schedule.GetNextEvent(time)?.GetNextOperationTime(time) ?? DateTime.MaxValue;
}
