/*
 * Adds the asking record's key to a chat entry; UnionLogConverter reads it from param1, or gives 0
 * if that is no integer.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>A member asks for a card.</summary>
[ProtoContract]
public class UnionCardRequestLogData : UnionChatLogData
{
    [ProtoMember(101)] public int askingRecordKey { get; set; }

    public UnionCardRequestLogData() { }

    public UnionCardRequestLogData(int askingRecordKey) => this.askingRecordKey = askingRecordKey;

    public override ChatLogType GetLogType() => ChatLogType.CardRequest;
}
