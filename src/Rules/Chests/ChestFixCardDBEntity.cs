using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A card that a kind of chest is sure to bring a player.</summary>
[ProtoContract]
public class ChestFixCardDBEntity
{
    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public string PlayerKey { get; set; } = "";
    [ProtoMember(30)] public string chestParamId { get; set; } = "";
    [ProtoMember(40)] public int cardId { get; set; }
    [ProtoMember(50)] public DateTime recordTime { get; set; }
}
