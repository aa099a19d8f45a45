using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A card that the fortune chest offers a player.</summary>
[ProtoContract]
public class FortuneCardDBEntity
{
    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public string PlayerKey { get; set; } = "";
    [ProtoMember(30)] public string fortuneChestParamId { get; set; } = "";
    [ProtoMember(40)] public int cardId { get; set; }
}
