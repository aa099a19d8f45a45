namespace ZarnGame.Server;

/// <summary>Sends the round to everybody online when it starts, and again with its numbers when buying ends.</summary>
internal sealed class LotteryClock : CalendarJob
{
    public override bool SkipsMissedDates => true;

    public override DateTime NextAfter(DateTime time)
    {
        if (LotteryRoundTable.RowAt(Now) is not { } row) return DateTime.MaxValue;
        // Counting from the present round skips those of a long break in one step.
        var start = row.GetPrevStartTime();
        var next = start + row.loopingTime;
        DateTime[] dates = [start, start + row.openTime + row.prepareTime, next];
        return dates.FirstOrDefault(date => date > time, row.isLooping ? time + row.loopingTime : DateTime.MaxValue);
    }

    public override void Settle(DateTime due)
    {
        if (Get<LotteryRoundTable>().Current() is { } round)
            Server.Send(Server.Presence.OnlineKeys, new UpdateCurrentLotteryEvent(GameOPResultCode.Success, round.ViewAt(Now)));
    }
}
