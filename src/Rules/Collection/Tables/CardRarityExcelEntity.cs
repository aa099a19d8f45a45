using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>What a rarity allows: its levels, and how many such cards a deck holds.</summary>
[ProtoContract]
public class CardRarityExcelEntity : DataWithID<int>
{
    [ProtoMember(201)] public CardRarityType rarity { get; init; }
    [ProtoMember(202)] public int minLevel { get; init; }
    [ProtoMember(203)] public int standardLevel { get; init; }
    [ProtoMember(204)] public int singleCardAllowInDeck { get; init; }
    [ProtoMember(205)] public int allCardAllowInDeck { get; init; }

    public override int ID => (int)rarity;
}
