/*
 * Describes a knockout tournament that runs once or repeats, and tells which run a moment falls
 * in. The entry rules and the leaderboard are rows of other tables, looked up by id at each call,
 * and either result may be null.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A knockout tournament.</summary>
[ProtoContract]
public class KnockoutSeasonExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string id { get; init; } = "";
    [ProtoMember(10)] public string RuleId { get; init; } = "";
    [ProtoMember(20)] public string LeaderboardID { get; init; } = "";
    [ProtoMember(30)] public List<int> randomMapIDList { get; init; } = [];
    [ProtoMember(40)] public DateTime StartTime { get; init; }
    [ProtoMember(45)] public DateTime EndTime { get; init; }
    [ProtoMember(50)] public bool isLooping { get; init; }
    [ProtoMember(60)] public TimeSpan LoopingTime { get; init; }

    public override string ID => id;

    public KnockoutRuleExcelEntity? GetRuleExcel() => KnockoutRuleExcelManager.Instance.GetDataByID(RuleId);

    public LeaderboardExcelEntity? GetLeaderBoardExcel() => LeaderboardExcelManager.Instance.GetDataByID(LeaderboardID);

    /// <summary>The number of the run at that time; -1 between two of them.</summary>
    public int CheckMatchedAndGetSequence(DateTime time)
    {
        // Without this test a one-time tournament would count as run 0 even before it starts,
        // since the last line looks only at the end.
        if (time < StartTime) return -1;
        var sequence = isLooping ? EventCycle.Number(StartTime, LoopingTime, time) : 0;
        // EndTime is the end of run 0, so it moves on by one LoopingTime per run: with a loop of 7
        // days, run 2 ends 14 days after EndTime. The end itself still belongs to the run.
        return time <= EndTime + LoopingTime * sequence ? sequence : -1;
    }
}

public sealed class KnockoutSeasonExcelManager : ExcelManager<KnockoutSeasonExcelManager, KnockoutSeasonExcelEntity, string>;
