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

    public bool IsInRange(int rank, int totalPlayers) =>
        IsInside(fromRule, Compare(fromRule, fromValue, rank, totalPlayers)) && IsInside(toRule, -Compare(toRule, toValue, rank, totalPlayers));

    private static int Compare(ELeaderboardNumberRule rule, float end, int rank, int totalPlayers) =>
        rule is ELeaderboardNumberRule.IncludePercentage or ELeaderboardNumberRule.NotIncludePercentage
            ? ((float)rank / totalPlayers * 100).CompareTo(end)
            : rank.CompareTo((int)end);

    private static bool IsInside(ELeaderboardNumberRule rule, int side) =>
        side > 0 || side == 0 && rule is ELeaderboardNumberRule.IncludeFixValue or ELeaderboardNumberRule.IncludePercentage;
}

public sealed class LeaderboardRangeExcelManager : ExcelManager<LeaderboardRangeExcelManager, LeaderboardRangeExcelEntity, string>
{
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
