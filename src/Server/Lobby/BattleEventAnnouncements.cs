namespace ZarnGame.Server;

/// <summary>Announces a battle event in the running text: at its opening to those who are online, and at their login to the others.</summary>
public sealed class BattleEventAnnouncements : CalendarJob, ILoginHook
{
    private static EventScheduleExcelManager Schedule => EventScheduleExcelManager.Instance;

    public override bool SkipsMissedDates => true;

    public override DateTime NextAfter(DateTime time) => Schedule.GetNextEvent(time)?.GetNextOperationTime(time) ?? DateTime.MaxValue;

    public override void Settle(DateTime due)
    {
        if (Running() is not { } announcement)
            return;
        foreach (string key in Server.Presence.OnlineKeys)
        {
            if (TryAdd(Accounts[key].Data, announcement))
                Server.Send(key, new UpdateDynamicAnnouncementEvent([announcement]));
        }
    }

    public void OnLoggedIn(Account account)
    {
        account.Data.currentAnnouncement?.RemoveAll(entry => entry.endTime < Now);
        if (Running() is { } announcement)
            TryAdd(account.Data, announcement);
    }

    private static bool TryAdd(PlayerData player, AnnouncementDBEntity announcement)
    {
        var known = player.currentAnnouncement ??= [];
        if (known.Exists(entry => entry.key == announcement.key && entry.startTime == announcement.startTime))
            return false;
        known.Add(announcement.Copy());
        return true;
    }

    private AnnouncementDBEntity? Running()
    {
        if (Schedule.GetClosingOfRunningEvent(Now) is not { eventId: var id } closing)
            return null;
        string chinese = TextIn("zh");
        return new AnnouncementDBEntity
        {
            key = id,
            startTime = Schedule.GetLastOpeningTime(id, Now),
            endTime = closing.GetNextOperationTime(Now)!.Value,
            contentEn = TextIn("en"),
            contentZh = chinese,
            contentCn = chinese,
        };

        string TextIn(string language) =>
            LocalizationConverter.GetLanguage(language)?.GetValueOrDefault("BattleEventAnnouncement")?.GetValueOrDefault($"{id}") ?? "";
    }
}
