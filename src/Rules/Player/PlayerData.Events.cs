namespace ZarnGame;

public partial class PlayerData
{
    public int GetTotalRoundsOfPvPFairFight(int eventKey) => RoundsOf(eventKey).Count;

    public PvPFairFightPlayerMainDBEntity? GetCurrentPvPFairFightRoundData(int eventKey) =>
        RoundsOf(eventKey).Find(static round => round.IsActiveRound);

    /// <summary>-1 without a round.</summary>
    public int GetBestWinOfPvPFairFight(int eventKey) =>
        RoundsOf(eventKey).Select(static round => round.thisRoundWinTime).DefaultIfEmpty(-1).Max();

    /// <summary>Replaces the record of the same event and board, or adds it.</summary>
    public void SetFairFightBoardRecord(PvPFairFightPlayerLeaderboardDBEntity record)
    {
        playerPvPFairFightleaderboardData.TryAdd(record.eventkey, []);
        var records = playerPvPFairFightleaderboardData[record.eventkey];
        var place = records.FindIndex(held => held.leaderboardTarget == record.leaderboardTarget);
        if (place < 0) records.Add(record);
        else records[place] = record;
    }

    /// <summary>The reward for sharing is given once a day, any other once in a run.</summary>
    public bool HasSocialReward(int runKey, ESocialRewardType type) => leaderBoardSocialReward?.GetValueOrDefault(runKey)
        ?.Exists(given => given.rewardType == type && (type != ESocialRewardType.DailyShare || IsToday(given.getTime))) == true;

    public void AddSocialReward(SingleBattleSocialRewardDBEntity record)
    {
        (leaderBoardSocialReward ??= []).TryAdd(record.mainKey, []);
        leaderBoardSocialReward[record.mainKey].Add(record);
    }

    public void ClearSingleBattleScore(int runKey)
    {
        highestPointOfEachSingleBattle?.Remove(runKey);
        highestRewardIndexGetOfEachSingleBattle?.Remove(runKey);
        participateTimeOfEachSingleBattle?.Remove(runKey);
    }

    /// <summary>The battles left today in the union's shopping event: the free ones, the bought ones, less those fought.</summary>
    public int GetPlayActivityRemainTime(int shoppingActivityKey)
    {
        var played = myPlayRecordList.Count(static record => IsToday(record.recordTime));
        return GetActivityTicketsBoughtToday(shoppingActivityKey) + Definitions.UNION_ACTIVITY_ENTER_STAGE_TIME - played;
    }

    public int GetActivityTicketsBoughtToday(int shoppingActivityKey) =>
        playerBuyActivityTicketRecords?.GetValueOrDefault(shoppingActivityKey)?.Count(static ticket => IsToday(ticket.BuyTime)) ?? 0;

    /// <summary>Replaces the current runs. The rewards of earlier runs can no longer be claimed; they come by mail.</summary>
    public void SetUnionActivities(Dictionary<EUnionActivityType, UnionActivityDBEntity> runs)
    {
        currentUnionActivity = runs;
        foreach (var key in unionActivityLeaderboardRewardData?.Keys.Except(runs.Values.Select(static run => run.Key)).ToList() ?? [])
            unionActivityLeaderboardRewardData!.Remove(key);
    }

    /// <summary>
    /// A member who has fought in a union activity stays until its battles end, as the union shares what they have won.
    /// <c>null</c> if they can go now.
    /// </summary>
    public DateTime? UnionHoldsUntil(string memberKey) => currentUnionActivity.Values
        .Where(run => run.IsActivityOpen(TimeControl.GetNowTime()) && playerUnion?.activityFighters?.GetValueOrDefault(run.Key)?.Contains(memberKey) == true)
        .Max(static run => (DateTime?)run.EndOfOpeningTime);

    public bool IsUnionActivityOpen(EUnionActivityType type) => currentUnionActivity.GetValueOrDefault(type)?.IsActivityOpen(TimeControl.GetNowTime()) == true;

    private List<PvPFairFightPlayerMainDBEntity> RoundsOf(int eventKey) => playerPvPFairFightOverallData?.GetValueOrDefault(eventKey) ?? [];

    private static bool IsToday(DateTime time) => TimeControl.GetNowTime() - time.Date < TimeSpan.FromDays(1);
}
