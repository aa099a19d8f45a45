using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A card of a computer player's deck, in its order.</summary>
[ProtoContract]
public class AI_UsingDeckExcelEntity : DataWithID<int>
{
    [ProtoMember(201)] public int id { get; init; }
    [ProtoMember(202)] public string DeckID { get; init; } = "";
    [ProtoMember(203)] public int CardOrder { get; init; }
    [ProtoMember(204)] public int CardID { get; init; }
    [ProtoMember(205)] public float Threshold { get; init; }

    public override int ID => id;
}
