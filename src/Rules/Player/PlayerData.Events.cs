namespace ZarnGame;

public partial class PlayerData
{
    public int GetTotalRoundsOfPvPFairFight(int eventKey) => RoundsOf(eventKey).Count;

    public PvPFairFightPlayerMainDBEntity? GetCurrentPvPFairFightRoundData(int eventKey) =>
        RoundsOf(eventKey).Find(static round => round.IsActiveRound);

    /// <summary>-1 without a round.</summary>
    public int GetBestWinOfPvPFairFight(int eventKey) =>
        RoundsOf(eventKey).Select(static round => round.thisRoundWinTime).DefaultIfEmpty(-1).Max();

    /// <summary>The battles left today in the union's shopping event: the free ones, the bought ones, less those fought.</summary>
    public int GetPlayActivityRemainTime(int shoppingActivityKey)
    {
        int bought = playerBuyActivityTicketRecords?.GetValueOrDefault(shoppingActivityKey)?.Count(static ticket => IsToday(ticket.BuyTime)) ?? 0;
        int played = myPlayRecordList.Count(static record => IsToday(record.recordTime));
        return bought + Definitions.UNION_ACTIVITY_ENTER_STAGE_TIME - played;
    }

    private List<PvPFairFightPlayerMainDBEntity> RoundsOf(int eventKey) => playerPvPFairFightOverallData?.GetValueOrDefault(eventKey) ?? [];

    private static bool IsToday(DateTime time) => TimeControl.GetNowTime() - time.Date < TimeSpan.FromDays(1);
}
