namespace ZarnGame;

/// <summary>The run of an event: battles, then the results, then rewards. A phase's end still belongs to it.</summary>
public readonly record struct EventPhases(DateTime Start, DateTime EndOfOpening, DateTime EndOfClosing, DateTime EndOfReward, DateTime Finish)
{
    public static EventPhases Of(DateTime start, DateTime finish, TimeSpan open, TimeSpan close, TimeSpan reward) =>
        new(start, start + open, start + open + close, start + open + close + reward, finish);

    public ESingleBattleState StateAt(DateTime time)
    {
        if (time < Start) return ESingleBattleState.BeforeStartTime;
        if (time > Finish) return ESingleBattleState.AfterFinishTime;
        if (time <= EndOfOpening) return ESingleBattleState.OpeningTime;
        if (time <= EndOfClosing) return ESingleBattleState.ClosingTime;
        return time <= EndOfReward ? ESingleBattleState.RewardTime : ESingleBattleState.AfterFinishTime;
    }

    /// <summary>Also true before the start; callers check that separately.</summary>
    public bool CanStartBattle => TimeControl.GetNowTime() < EndOfOpening;

    public bool CanReceiveReward
    {
        get
        {
            var now = TimeControl.GetNowTime();
            return now >= EndOfOpening && now < EndOfReward;
        }
    }
}
