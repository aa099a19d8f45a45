using ProtoBuf;

namespace ZarnGame.Server;

/// <summary>The periods of the general boards whose counting has ended, by board id and sequence.</summary>
public sealed class EndedPeriodTable() : RecordTable<string, EndedPeriod>("leaderboard_periods")
{
    protected override bool KeepsDates => true;

    public static string KeyOf(LeaderBoardGeneral_MainDBEntity period) => $"{period.excelId}/{period.sequence}";
}

/// <summary>A period's frozen scores, and who was paid for them.</summary>
[ProtoContract]
public sealed class EndedPeriod
{
    [ProtoMember(1, IsRequired = true)] public LeaderBoardGeneral_MainDBEntity Main { get; set; } = new();
    [ProtoMember(2)] public List<LeaderBoardGeneral_ItemDBEntity> Rows { get; set; } = [];
    [ProtoMember(3)] public List<LeaderBoardGeneral_RewardDBEntity> Rewards { get; set; } = [];
}
