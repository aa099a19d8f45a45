/*
 * Adds a replay record's key to the message; in a stored row the key is param1 and the message is
 * param2.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>A member shows a battle.</summary>
[ProtoContract]
public class UnionShareReplayLogData : UnionChatLogData
{
    [ProtoMember(101)] public int replayRecordKey { get; set; }

    public UnionShareReplayLogData() { }

    public UnionShareReplayLogData(string message, int replayRecordKey) : base(message) => this.replayRecordKey = replayRecordKey;

    public override ChatLogType GetLogType() => ChatLogType.ShareReplay;
}
