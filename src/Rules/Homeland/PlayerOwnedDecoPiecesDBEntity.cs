using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>How many pieces of a decoration a player owns.</summary>
[ProtoContract]
public class PlayerOwnedDecoPiecesDBEntity
{
    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public string PlayerKey { get; set; } = "";
    [ProtoMember(25)] public string decoID { get; set; } = "";
    [ProtoMember(30)] public int ownedPieces { get; set; }
}
