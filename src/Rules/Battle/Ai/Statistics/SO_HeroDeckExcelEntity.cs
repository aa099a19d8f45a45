/*
 * One row lists eight card ids for a hero at a span of arena levels. SO_HeroDeckExcelManager finds
 * the row by charId and level and hands out its Cards.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>The cards that players of a hero use most, at a span of arena levels.</summary>
[ProtoContract]
public class SO_HeroDeckExcelEntity : DataWithID<int>
{
    [ProtoMember(1)] public int id { get; init; }
    [ProtoMember(10)] public int charId { get; init; }
    [ProtoMember(20)] public int startArena { get; init; }
    [ProtoMember(30)] public int endArena { get; init; }
    [ProtoMember(40)] public int card1 { get; init; }
    [ProtoMember(50)] public int card2 { get; init; }
    [ProtoMember(60)] public int card3 { get; init; }
    [ProtoMember(70)] public int card4 { get; init; }
    [ProtoMember(80)] public int card5 { get; init; }
    [ProtoMember(90)] public int card6 { get; init; }
    [ProtoMember(100)] public int card7 { get; init; }
    [ProtoMember(110)] public int card8 { get; init; }

    public override int ID => id;

    public bool IsArenaInRange(int arena) => startArena <= arena && arena <= endArena;

    /// <summary>
    /// Builds a new list on each access, so a caller may change it without touching the row. Column
    /// order is kept, and a column left at 0 stays in the list as 0.
    /// </summary>
    public List<int> Cards => [card1, card2, card3, card4, card5, card6, card7, card8];
}
