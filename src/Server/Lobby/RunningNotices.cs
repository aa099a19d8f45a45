namespace ZarnGame.Server;

/// <summary>Notices that run through the lobby. Those who are online get one at its start, and the others at their login.</summary>
public abstract class RunningNotices : CalendarJob, ILoginHook
{
    public override bool SkipsMissedDates => true;

    /// <summary>What is announced now.</summary>
    protected abstract List<AnnouncementDBEntity> Current { get; }

    public override void Settle(DateTime due)
    {
        var current = Current;
        if (current.Count == 0) return;
        foreach (var key in Server.Presence.OnlineKeys)
        {
            if (AddTo(Accounts[key], current) is { Count: > 0 } news) Server.Send(key, new UpdateDynamicAnnouncementEvent(news));
        }
    }

    public void OnLoggedIn(Account account)
    {
        account.Data.currentAnnouncement?.RemoveAll(entry => entry.endTime < Now);
        AddTo(account, Current);
    }

    /// <summary>A notice with the same text in every language.</summary>
    protected static AnnouncementDBEntity Notice(string category, string id, DateTime start, DateTime end)
    {
        var chinese = TextIn("zh");
        return new() { startTime = start, endTime = end, contentEn = TextIn("en"), contentZh = chinese, contentCn = chinese };

        string TextIn(string language) => LocalizationConverter.GetLanguage(language)?.GetValueOrDefault(category)?.GetValueOrDefault(id) ?? "";
    }

    protected virtual bool Concerns(Account account) => true;

    /// <returns>The notices that the player didn't have yet.</returns>
    private List<AnnouncementDBEntity> AddTo(Account account, List<AnnouncementDBEntity> notices)
    {
        if (!Concerns(account)) return [];
        var known = account.Data.currentAnnouncement ??= [];
        var news = notices.FindAll(notice => !known.Exists(entry => entry.startTime == notice.startTime && entry.contentEn == notice.contentEn));
        known.AddRange(news.Select(static notice => notice.Copy()));
        return news;
    }
}
