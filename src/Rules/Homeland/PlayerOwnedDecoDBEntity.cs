using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>How many of a decoration a player owns.</summary>
[ProtoContract]
public class PlayerOwnedDecoDBEntity
{
    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public string PlayerKey { get; set; } = "";
    [ProtoMember(25)] public string decoID { get; set; } = "";
    [ProtoMember(30)] public int ownAmount { get; set; }
}
