/*
 * Keeps the applicant's text in a field of its own, as this entry derives from UnionLogData and
 * not from UnionChatLogData.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>Somebody wants to join.</summary>
[ProtoContract]
public class UnionPendingLogData : UnionLogData
{
    [ProtoMember(11)] public string PendingMessage { get; set; } = "";

    public UnionPendingLogData() { }

    public UnionPendingLogData(string pendingMessage) => PendingMessage = pendingMessage;

    public override ChatLogType GetLogType() => ChatLogType.Pending;
}
