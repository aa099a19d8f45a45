using ProtoBuf;

namespace ZarnGame;

/// <summary>An emoji, whose id is the message.</summary>
[ProtoContract]
public class UnionEmojiLogData : UnionChatLogData
{
    public UnionEmojiLogData() { }

    public UnionEmojiLogData(string message) : base(message) { }

    public override ChatLogType GetLogType() => ChatLogType.Emoji;
}
