using ProtoBuf;

namespace ZarnGame;

/// <summary>A member shows a deck; the message leads to it.</summary>
[ProtoContract]
public class UnionShareDeckLogData : UnionChatLogData
{
    public override ChatLogType GetLogType() => ChatLogType.ShareDeck;
}
