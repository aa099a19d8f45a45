namespace ZarnGame.Server;

/// <summary>Moves the stored runs on at their deadlines, and closes those that are over. Runs that nobody has touched cost nothing.</summary>
internal sealed class KnockoutClock : CalendarJob
{
    /// <summary>Phases and windows include their last moment.</summary>
    private static readonly TimeSpan Delay = TimeSpan.FromSeconds(0.1);

    public override DateTime NextAfter(DateTime time)
    {
        if (KnockoutSeason.At(time - Delay) is not { } season) return DateTime.MaxValue;

        // All that a break has missed is settled in one step.
        var next = DeadlinesOf(season).Select(static date => date + Delay).Where(date => date > time).DefaultIfEmpty(time + Delay).Min();
        return next > Now ? next : Now;
    }

    public override void Settle(DateTime due)
    {
        foreach (var season in Get<KnockoutSeasons>().FindAll($"ORDER BY key"))
        {
            if (season.IsDrawn || season.Signs.Values.Any(static sign => sign.isSignUp)) Get<KnockoutReferee>().Advance(season);
            if (Now > season.Main.finishTime) Close(season);
        }
    }

    private static List<DateTime> DeadlinesOf(KnockoutSeason season)
    {
        List<DateTime> dates = [season.SignUpPhase.finishTime, season.Main.finishTime];
        foreach (var tier in season.Bracket.timeRuleList.Values.Where(static phase => phase.FunctionRule == EKnockoutFunction.Fight)
            .Select(static phase => phase.FunctionIndex))
        {
            var (start, windows) = season.Bracket.GetFightTime(tier);
            dates.AddRange([start + windows.StartTime, start + windows.LastQueueTime + KnockoutReferee.TimeToBeSeated, start + windows.FinishTime]);
            for (var game = 0; game < season.Row.GetRuleExcel()!.MaxFightPlayer >> tier; game++)
                dates.Add(KnockoutReferee.EndOfComputerMatch(season, tier, game));
        }
        return dates;
    }

    /// <summary>The next run takes this one's place on every screen, so what hasn't been claimed is mailed.</summary>
    private void Close(KnockoutSeason season)
    {
        foreach (var slot in season.Bracket.participateTable.Values.Where(static slot => !slot.isRewardGain))
        {
            if (season.RewardOf(slot) is { Count: > 0 } reward) Get<PostOffice>().SendRewards(slot.playerKey, "KnockoutReward", reward, $"{slot.finalRank}");
        }
        Get<KnockoutSeasons>().Remove(season.Key);
    }
}
