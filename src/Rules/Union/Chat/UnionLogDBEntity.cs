/*
 * Stores every kind of log entry in one shape, with a shared header and five text parameters. The
 * constructors for players all lead to the one that takes plain values, which also stamps the
 * current time; the kind and parameters are left to the caller.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A log entry as a flat row. <see cref="UnionLogConverter"/> says what its parameters mean for each kind.</summary>
[ProtoContract]
public class UnionLogDBEntity
{
    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(30)] public DateTime LogTime { get; set; }
    [ProtoMember(40)] public string SenderKey { get; set; } = "";
    [ProtoMember(50)] public string SenderName { get; set; } = "";
    [ProtoMember(60)] public ChatLogType LogType { get; set; }
    [ProtoMember(101)] public string param1 { get; set; } = "";
    [ProtoMember(102)] public string param2 { get; set; } = "";
    [ProtoMember(103)] public string param3 { get; set; } = "";
    [ProtoMember(104)] public string param4 { get; set; } = "";
    [ProtoMember(105)] public string param5 { get; set; } = "";

    /// <summary>
    /// Has no ProtoMember, so protobuf does not carry it and a deserialized row shows 0 until it is
    /// set.
    /// </summary>
    public int UnionKey { get; set; }

    public UnionLogDBEntity() { }

    public UnionLogDBEntity(string senderKey, string senderName, int unionKey) =>
        (SenderKey, SenderName, UnionKey, LogTime) = (senderKey, senderName, unionKey, TimeControl.GetNowTime());

    public UnionLogDBEntity(PlayerData playerData) : this(playerData.playerDBEntity!, playerData.UnionKey) { }

    public UnionLogDBEntity(PlayerDBEntity playerDB, int unionKey) : this(playerDB.PlayerKey, playerDB.AccountName, unionKey) { }

    /// <summary>
    /// Needs both tinyData and unionDBEntity; if either is null, this throws.
    /// </summary>
    public UnionLogDBEntity(SmallPlayerData smallData) : this(smallData.playerKey, smallData.tinyData!.playerName, smallData.unionDBEntity!.UnionKey) { }
}
