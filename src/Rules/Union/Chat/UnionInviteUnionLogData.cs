using ProtoBuf;

namespace ZarnGame;

/// <summary>An invitation to the union.</summary>
[ProtoContract]
public class UnionInviteUnionLogData : UnionChatLogData
{
    public override ChatLogType GetLogType() => ChatLogType.InviteUnion;
}
