using ProtoBuf;

namespace ZarnGame;

/// <summary>One battle of a player's round.</summary>
[ProtoContract]
public class PvPFairFightBattleRecordDBEntity
{
    [ProtoMember(10)] public int key { get; set; }

    /// <summary>The round's key.</summary>
    [ProtoMember(15)] public int playerRecordKey { get; set; }
    [ProtoMember(20)] public DateTime fightTime { get; set; }
    [ProtoMember(30)] public string playerKey { get; set; } = "";

    /// <summary>The replay's key.</summary>
    [ProtoMember(40)] public int recordKey { get; set; }
    [ProtoMember(50)] public int characterCardId { get; set; }
    [ProtoMember(60)] public bool isWin { get; set; }
}
