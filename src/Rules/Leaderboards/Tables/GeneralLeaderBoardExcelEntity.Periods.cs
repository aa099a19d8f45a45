namespace Morvia.Game.Entity;

public partial class GeneralLeaderBoardExcelEntity
{
    private const int MostOverlappingPeriods = 100;

    public bool IsNotLoop => !isLoop || loopTime == TimeSpan.Zero;

    /// <summary>Whether the first period is shown at this time.</summary>
    public bool IsInDisplayTime(DateTime dt) => dt.IsInRange(displayStartTime, displayFinishTime);

    /// <summary>The first sequence whose display window doesn't end before the time; -1 if the row doesn't loop.</summary>
    public int ComputeSequenceIfLeaderboardCanLoop(DateTime dt)
    {
        if (IsNotLoop) return -1;

        // Whole ticks: after some years a double no longer tells the window's last tick from the next one.
        var (loops, rest) = Math.DivRem((dt - displayFinishTime).Ticks, loopTime.Ticks);
        return (int)(rest > 0 ? loops + 1 : loops);
    }

    /// <summary>The period that is shown at the time or, between two periods, the next one; <c>null</c> if there is neither.</summary>
    public LeaderBoardGeneral_MainDBEntity? MakeMainDBByCurrentTime(DateTime dt) =>
        (IsInDisplayTime(dt) ? 0 : ComputeSequenceIfLeaderboardCanLoop(dt)) is >= 0 and int sequence ? new(this, sequence) : null;

    /// <summary>The period that is shown at the time; <c>null</c> if none is.</summary>
    public LeaderBoardGeneral_MainDBEntity? PeriodShownAt(DateTime dt) =>
        MakeMainDBByCurrentTime(dt) is { } period && period.IsInDisplayTime(dt) ? period : null;

    /// <summary>All periods that are shown at the time, by sequence. There are several if the display window is longer than the loop.</summary>
    public Dictionary<int, LeaderBoardGeneral_MainDBEntity> GenerateAllSequence(DateTime dt) =>
        Enumerable.Range(Math.Max(0, ComputeSequenceIfLeaderboardCanLoop(dt)), IsNotLoop ? 1 : MostOverlappingPeriods)
            .Select(sequence => new LeaderBoardGeneral_MainDBEntity(this, sequence))
            .TakeWhile(period => period.IsInDisplayTime(dt))
            .ToDictionary(static period => period.sequence);
}
