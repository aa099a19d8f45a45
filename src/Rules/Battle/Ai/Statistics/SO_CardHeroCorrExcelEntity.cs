/*
 * One row gives a hero's correlation with each card, for one span of arena levels.
 * SO_CardHeroCorrExcelManager picks the row by charId and level, and GetCorrelation then builds a
 * property name from the card id and lets StatisticColumns read it by reflection. Nothing refers
 * to the card columns directly here, so a misspelt or renamed one fails silently with 0 instead of
 * breaking the build.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>How well each card goes with a hero, at a span of arena levels.</summary>
[ProtoContract]
public class SO_CardHeroCorrExcelEntity : DataWithID<int>
{
    [ProtoMember(1)] public int id { get; init; }
    /// <summary>
    /// The hero that the row belongs to; the manager groups the rows by it. Several rows can share
    /// it, one for each span of arena levels.
    /// </summary>
    [ProtoMember(10)] public int charId { get; init; }
    [ProtoMember(20)] public int startArena { get; init; }
    [ProtoMember(30)] public int endArena { get; init; }
    /// <summary>
    /// Card columns follow one pattern: card n has the name "card" plus n and the tag 1000 + n, so
    /// card 35 is card35 under tag 1035. The name serves GetCorrelation and the tag serves the
    /// stored data, so a new column has to get both right.
    /// </summary>
    [ProtoMember(1000)] public float card0 { get; init; }
    [ProtoMember(1001)] public float card1 { get; init; }
    [ProtoMember(1002)] public float card2 { get; init; }
    [ProtoMember(1003)] public float card3 { get; init; }
    [ProtoMember(1004)] public float card4 { get; init; }
    [ProtoMember(1005)] public float card5 { get; init; }
    [ProtoMember(1006)] public float card6 { get; init; }
    [ProtoMember(1007)] public float card7 { get; init; }
    [ProtoMember(1008)] public float card8 { get; init; }
    [ProtoMember(1009)] public float card9 { get; init; }
    [ProtoMember(1010)] public float card10 { get; init; }
    [ProtoMember(1011)] public float card11 { get; init; }
    [ProtoMember(1012)] public float card12 { get; init; }
    [ProtoMember(1013)] public float card13 { get; init; }
    [ProtoMember(1014)] public float card14 { get; init; }
    [ProtoMember(1015)] public float card15 { get; init; }
    [ProtoMember(1016)] public float card16 { get; init; }
    [ProtoMember(1017)] public float card17 { get; init; }
    [ProtoMember(1018)] public float card18 { get; init; }
    [ProtoMember(1019)] public float card19 { get; init; }
    [ProtoMember(1020)] public float card20 { get; init; }
    [ProtoMember(1021)] public float card21 { get; init; }
    [ProtoMember(1022)] public float card22 { get; init; }
    [ProtoMember(1023)] public float card23 { get; init; }
    [ProtoMember(1024)] public float card24 { get; init; }
    [ProtoMember(1025)] public float card25 { get; init; }
    [ProtoMember(1026)] public float card26 { get; init; }
    [ProtoMember(1027)] public float card27 { get; init; }
    /// <summary>
    /// The numbers have gaps, here at 28 and later at 41, 42, 45 to 48, 50 to 52 and 67.
    /// GetCorrelation(28) looks for card28, finds no property and returns 0, which a caller can't
    /// tell from a stored correlation of 0.
    /// </summary>
    [ProtoMember(1029)] public float card29 { get; init; }
    [ProtoMember(1030)] public float card30 { get; init; }
    [ProtoMember(1031)] public float card31 { get; init; }
    [ProtoMember(1032)] public float card32 { get; init; }
    [ProtoMember(1033)] public float card33 { get; init; }
    [ProtoMember(1034)] public float card34 { get; init; }
    [ProtoMember(1035)] public float card35 { get; init; }
    [ProtoMember(1036)] public float card36 { get; init; }
    [ProtoMember(1037)] public float card37 { get; init; }
    [ProtoMember(1038)] public float card38 { get; init; }
    [ProtoMember(1039)] public float card39 { get; init; }
    [ProtoMember(1040)] public float card40 { get; init; }
    [ProtoMember(1043)] public float card43 { get; init; }
    [ProtoMember(1044)] public float card44 { get; init; }
    [ProtoMember(1049)] public float card49 { get; init; }
    [ProtoMember(1053)] public float card53 { get; init; }
    [ProtoMember(1054)] public float card54 { get; init; }
    [ProtoMember(1055)] public float card55 { get; init; }
    [ProtoMember(1056)] public float card56 { get; init; }
    [ProtoMember(1057)] public float card57 { get; init; }
    [ProtoMember(1058)] public float card58 { get; init; }
    [ProtoMember(1059)] public float card59 { get; init; }
    [ProtoMember(1060)] public float card60 { get; init; }
    [ProtoMember(1061)] public float card61 { get; init; }
    [ProtoMember(1062)] public float card62 { get; init; }
    [ProtoMember(1063)] public float card63 { get; init; }
    [ProtoMember(1064)] public float card64 { get; init; }
    [ProtoMember(1065)] public float card65 { get; init; }
    [ProtoMember(1066)] public float card66 { get; init; }
    [ProtoMember(1068)] public float card68 { get; init; }
    [ProtoMember(1069)] public float card69 { get; init; }
    [ProtoMember(1070)] public float card70 { get; init; }
    [ProtoMember(1071)] public float card71 { get; init; }
    [ProtoMember(1072)] public float card72 { get; init; }

    public override int ID => id;

    /// <summary>
    /// Includes both ends, so spans that follow each other must not share a level: with 1 to 3 and
    /// 3 to 5, level 3 fits both rows and the manager takes the first one.
    /// </summary>
    public bool IsArenaInRange(int arena) => startArena <= arena && arena <= endArena;

    /// <summary>0 for a card without a column.</summary>
    public float GetCorrelation(int cardId) => StatisticColumns.Value(this, $"card{cardId}");
}
