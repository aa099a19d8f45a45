using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>The server's record of a claimed reward for a hero's level.</summary>
[ProtoContract]
public class ReceiveUnlockCardRewardDBEntity
{
    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public string PlayerKey { get; set; } = "";
    [ProtoMember(30)] public int cardId { get; set; }
    [ProtoMember(40)] public int cardLevel { get; set; }
    [ProtoMember(50)] public DateTime receiveRewardTime { get; set; }
}
