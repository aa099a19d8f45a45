using ProtoBuf;

namespace ZarnGame;

/// <summary>A row of a board.</summary>
[ProtoContract]
public class LeaderBoard_ToClient_SingleData
{
    /// <summary>Among friends or within the union.</summary>
    [ProtoMember(1)] public int localRank { get; set; }
    [ProtoMember(2)] public int globalRank { get; set; }
    [ProtoMember(10)] public SmallPlayerData? smallPlayerData { get; set; }
    [ProtoMember(20)] public long score { get; set; }
    /// <summary>The deck of the ranked battle.</summary>
    [ProtoMember(30)] public List<BattleRecordCardDBEntity> cardDatas { get; set; } = [];
    [ProtoMember(40)] public SNUserData? snUserData { get; set; }
    [ProtoMember(50)] public int battleRecordKey { get; set; }
    [ProtoMember(60)] public int recordPlayerKey { get; set; }

    public string scoreToPayRank => $"${score}";

    /// <summary>For scores in cents.</summary>
    public string scoreToUSD => $"${score * 0.01f:F2}";
}
