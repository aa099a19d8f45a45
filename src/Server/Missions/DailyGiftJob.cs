namespace ZarnGame.Server;

/// <summary>Brings the new day's free gifts to the players who are online. The others get theirs when their client asks for the new day.</summary>
public sealed class DailyGiftJob : CalendarJob
{
    public override bool SkipsMissedDates => true;

    public override DateTime NextAfter(DateTime time) => DailyRoutineExcelManager.Instance.GetAllTimeSpanByClassName(DailyRoutineExcelManager.NewGifts)
        .Select(row => (time - row.updateTimeSpan).Date.AddDays(1) + row.updateTimeSpan)
        .DefaultIfEmpty(DateTime.MaxValue)
        .Min();

    public override void Settle(DateTime due)
    {
        foreach (var key in Server.Presence.OnlineKeys)
        {
            if (Get<MissionDealer>().RenewGifts(Accounts[key]) is { Count: > 0 } gifts) Server.Send(key, new UpdateNewMissionEvent(gifts));
        }
    }
}
