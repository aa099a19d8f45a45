/*
 * Holds the message shared by plain chat and the richer entries derived from it. Each ProtoInclude
 * number marks a subtype on the wire, so a new subtype needs a number of its own here.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>What a member has written, or a thing that they share.</summary>
[ProtoContract]
[ProtoInclude(1004, typeof(UnionCardRequestLogData))]
[ProtoInclude(1005, typeof(UnionShareReplayLogData))]
[ProtoInclude(1006, typeof(UnionShareDeckLogData))]
[ProtoInclude(1007, typeof(UnionEmojiLogData))]
[ProtoInclude(1008, typeof(UnionEveryOneGiftLogData))]
[ProtoInclude(1009, typeof(UnionInviteUnionLogData))]
public class UnionChatLogData : UnionLogData
{
    [ProtoMember(11)] public string Message { get; set; } = "";

    public UnionChatLogData() { }

    public UnionChatLogData(string message) => Message = message;

    public override ChatLogType GetLogType() => ChatLogType.Chat;
}
