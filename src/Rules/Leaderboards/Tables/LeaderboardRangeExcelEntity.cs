using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>The reward of a range of ranks.</summary>
[ProtoContract]
public class LeaderboardRangeExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string boardId { get; init; } = "";
    [ProtoMember(10)] public int sequence { get; init; }
    [ProtoMember(20)] public ELeaderboardNumberRule fromRule { get; init; }
    [ProtoMember(30)] public float fromValue { get; init; }
    [ProtoMember(40)] public ELeaderboardNumberRule toRule { get; init; }
    [ProtoMember(50)] public float toValue { get; init; }
    [ProtoMember(60)] public List<string> rewardPool { get; init; } = [];
    [ProtoMember(110)] public string PopupIconName { get; init; } = "";
    [ProtoMember(112)] public string PopupLargeIconName { get; init; } = "";
    [ProtoMember(120)] public bool PopupAniShowOutside { get; init; }
    [ProtoMember(130)] public bool PopupAniShowInside { get; init; }
    [ProtoMember(140)] public string imageMedal { get; init; } = "";
    [ProtoMember(150)] public string strParam { get; init; } = "";

    public override string ID => $"{boardId}_{sequence}";

    public string GetName() => Localizer.GetLocalization("LeaderboardRangeCategory", ID);

    public bool IsInRange(int rank, int totalPlayers) =>
        CheckCompare(fromRule, fromValue, rank, totalPlayers, isFrom: true) && CheckCompare(toRule, toValue, rank, totalPlayers, isFrom: false);

    /// <summary>Whether the rank lies on the inner side of one end, or on an inclusive end.</summary>
    public static bool CheckCompare(ELeaderboardNumberRule rule, float checkValue, int rank, int totalPlayer, bool isFrom)
    {
        var side = GetCompareResule(rule, checkValue, rank, totalPlayer) * (isFrom ? 1 : -1);
        return side > 0 || side == 0 && rule is ELeaderboardNumberRule.IncludeFixValue or ELeaderboardNumberRule.IncludePercentage;
    }

    /// <summary>-1, 0 or 1 as the rank is below, on or above the end.</summary>
    public static int GetCompareResule(ELeaderboardNumberRule rule, float checkValue, int rank, int totalPlayer) => rule switch
    {
        // Divided in double precision: in single precision 15 of 100 is 15.000001 %.
        ELeaderboardNumberRule.IncludePercentage or ELeaderboardNumberRule.NotIncludePercentage => ((float)(rank * 100.0 / totalPlayer)).CompareTo(checkValue),
        ELeaderboardNumberRule.IncludeFixValue or ELeaderboardNumberRule.NotIncludeFixValue => rank.CompareTo((int)checkValue),
        _ => -1,
    };

    /// <summary>The rewards in the pool's order. Ids without a row are skipped; the content check reports them.</summary>
    public List<RewardContentExcelEntity> GetRewardExcel() =>
        [.. rewardPool.Select(RewardContentExcelManager.Instance.GetDataByID).OfType<RewardContentExcelEntity>()];

    public override string ToString() => $"[LeaderBoard] b={boardId}, s={sequence}, from={fromRule},{fromValue}, to={toRule},{toValue}";
}

public sealed class LeaderboardRangeExcelManager : ExcelManager<LeaderboardRangeExcelManager, LeaderboardRangeExcelEntity, string>
{
    private readonly RowLevels<string, LeaderboardRangeExcelEntity> table;

    public LeaderboardRangeExcelManager() => table = LevelsOf(static row => row.boardId, static row => row.sequence);

    /// <summary>The board's ranges by sequence; <c>null</c> if it has none.</summary>
    public SortedList<int, LeaderboardRangeExcelEntity>? GetExcelList(string boardId) => table.Find(boardId);

    /// <summary>Searches in the table's order, and needs no board row.</summary>
    public LeaderboardRangeExcelEntity? GetExcelByRank(string boardId, int rank, int totalPlayers) =>
        GetList().Find(row => row.boardId == boardId && row.IsInRange(rank, totalPlayers));
}

public enum ELeaderboardNumberRule
{
    IncludeFixValue,
    NotIncludeFixValue,
    IncludePercentage,
    NotIncludePercentage,
}
