namespace ZarnGame.Server;

/// <summary>Tells the members of unions when an activity is about to begin, and when it has begun.</summary>
public sealed class UnionNewsTicker : RunningNotices
{
    protected override List<AnnouncementDBEntity> Current => NoticesAround(Now).FindAll(notice => notice.startTime <= Now && Now < notice.endTime);

    public override DateTime NextAfter(DateTime time) =>
        NoticesAround(time).Select(static notice => notice.startTime).Where(start => start > time).DefaultIfEmpty(DateTime.MaxValue).Min();

    protected override bool Concerns(Account account) => Get<Unions>().Of(account) != null;

    /// <summary>The notices of each activity's run at that time and of its next.</summary>
    private static List<AnnouncementDBEntity> NoticesAround(DateTime time) =>
    [
        .. from ticker in UnionNewsTickerExcelManager.Instance.GetList()
           let activity = UnionActivityExcelManager.Instance.GetDataByID(ticker.unionActivityID)
           from run in Enumerable.Range(activity.SequenceValue(time), activity.isLooping ? 2 : 1)
           from notice in ticker.GenerateAnnouncement(run)
           select notice,
    ];
}
