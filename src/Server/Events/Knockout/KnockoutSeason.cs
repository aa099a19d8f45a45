using ProtoBuf;

namespace ZarnGame.Server;

/// <summary>All that the server knows of one run of the tournament.</summary>
[ProtoContract]
public sealed class KnockoutSeason
{
    private static readonly DateTime KeyEpoch = new(2000, 1, 1);

    [ProtoMember(1, IsRequired = true)] public KnockoutDataBase Bracket { get; set; } = new();

    /// <summary>By player key: the people who have signed up or out, and after the draw the computer accounts.</summary>
    [ProtoMember(2)] public Dictionary<string, KnockoutSignDBEntity> Signs { get; set; } = [];

    [ProtoMember(3)] public List<KnockoutFightNotifyDBEntity> Notices { get; set; } = [];

    /// <summary>By match key. A match that was won without a battle has none.</summary>
    [ProtoMember(4)] public Dictionary<int, KnockoutFightDetailDBEntity> Games { get; set; } = [];

    /// <summary>By match key.</summary>
    [ProtoMember(5)] public Dictionary<int, int> RoomIds { get; set; } = [];

    public KnockoutSeasonDBEntity Main => Bracket.seasonData!;

    public int Key => Main.key;

    public KnockoutSeasonExcelEntity Row => Main.GetExcel()!;

    public bool IsDrawn => Bracket.participateTable.Count > 0;

    public KnockoutTimeDBEntity SignUpPhase => Bracket.timeRuleList.Values.First(static phase => phase.FunctionRule == EKnockoutFunction.SignUp);

    /// <summary>The run that is on at this time, or else the next one, before anybody has taken part; <c>null</c> if none is left.</summary>
    public static KnockoutSeason? At(DateTime time)
    {
        var main = KnockoutSeasonExcelManager.Instance.GetList().Select(row => new KnockoutSeasonDBEntity(row, SequenceAt(row, time)))
            .Where(run => time <= run.finishTime).MinBy(static run => run.startTime);
        if (main == null) return null;

        // The key follows from the date, so a run needs no record until somebody takes part.
        main.key = (int)(main.startTime - KeyEpoch).TotalMinutes;
        var season = new KnockoutSeason { Bracket = { seasonData = main } };
        foreach (var row in KnockoutTimeExcelManager.Instance.GetSortedItems(season.Row.RuleId))
            season.Bracket.timeRuleList[row.sequence] = new KnockoutTimeDBEntity(main, row) { key = main.key + row.sequence };
        season.MarkPhase(time);
        return season;
    }

    public void MarkPhase(DateTime now) => Main.currentTimeStatus = Bracket.timeRuleList.Values.LastOrDefault(phase => phase.startTime <= now)?.sequence ?? -1;

    /// <summary>Empty if the rank earns nothing.</summary>
    public List<string> RewardOf(KnockoutParticipateDBEntity slot) =>
        LeaderBoardRewardManager.Instance.GetReward(Row.LeaderboardID, slot.finalRank, -1)?.rewardPool ?? [];

    private static int SequenceAt(KnockoutSeasonExcelEntity row, DateTime time) => !row.isLooping || time < row.StartTime ? 0
        : row.CheckMatchedAndGetSequence(time) is >= 0 and int running ? running
        : EventCycle.Number(row.StartTime, row.LoopingTime, time) + 1;
}
