/*
 * Adds a gift id to a chat entry; the constructor takes just the message, so the id is set
 * separately.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>A member gives something to everybody.</summary>
[ProtoContract]
public class UnionEveryOneGiftLogData : UnionChatLogData
{
    [ProtoMember(10)] public int shareGiftID { get; set; }

    public UnionEveryOneGiftLogData() { }

    public UnionEveryOneGiftLogData(string message) : base(message) { }

    public override ChatLogType GetLogType() => ChatLogType.UnionEveyOneGift;
}
