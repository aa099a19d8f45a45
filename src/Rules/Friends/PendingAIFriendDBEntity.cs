using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>An invitation to an opponent that had no account.</summary>
[ProtoContract]
public class PendingAIFriendDBEntity
{
    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public string SendPlayer { get; set; } = "";
    [ProtoMember(30)] public string ReceiverAIID { get; set; } = "";
    [ProtoMember(40)] public string ReceiveAIName { get; set; } = "";

    /// <summary>The account that the opponent has become.</summary>
    [Stored(1)] public string AccountKey { get; set; } = "";
}
