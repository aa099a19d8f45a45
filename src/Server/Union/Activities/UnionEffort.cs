using ProtoBuf;

namespace ZarnGame.Server;

/// <summary>What one union has done in one run of an activity.</summary>
[ProtoContract]
public sealed class UnionEffort
{
    [ProtoMember(1)] public int RunKey { get; set; }

    /// <summary>The union's key, name and badge at its first fight, for a board that outlives it.</summary>
    [ProtoMember(2, IsRequired = true)] public UnionDBEntity Union { get; set; } = new();

    [ProtoMember(3)] public UnionShoppingActivityRecordDBEntity? Basket { get; set; }

    [ProtoMember(4)] public List<UnionShoppingActMemberRecordDBEntity> BossFights { get; set; } = [];

    [ProtoMember(5)] public List<TerritoryMemberRecordDBEntity> Battles { get; set; } = [];

    /// <summary>One for each person and each stage that they have fought on.</summary>
    [ProtoMember(6)] public List<TerritoryStageLeaderboardRewardDBEntity> StageRewards { get; set; } = [];

    public int UnionKey => Union.UnionKey;

    public HashSet<string> Fighters => [.. BossFights.Select(static fight => fight.MemberKey), .. Battles.Select(static battle => battle.PlayerKey)];

    public long ScoreOn(int stageKey) => Battles.Where(battle => battle.StageKey == stageKey).Sum(static battle => battle.score);
}
