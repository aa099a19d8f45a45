/*
 * Holds one float column per hero, plus the span of arena levels for which the row counts.
 * GetWinRate turns a hero id into a column name through StatisticColumns.HeroName and then reads
 * the property of that name by reflection. The property names are therefore part of the lookup: a
 * renamed column that no longer matches the table in StatisticColumns reads as 0 without an error.
 * Derived rows add their own key under tag 10, which is left free here.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

// The columns belong to the contracts of the derived rows; see TableFile.
#pragma warning disable PBN0009

/// <summary>Win rates against each hero, at a span of arena levels.</summary>
public abstract class HeroWinRateRow : DataWithID<int>
{
    [ProtoMember(1)] public int id { get; init; }
    [ProtoMember(20)] public int startArena { get; init; }
    [ProtoMember(30)] public int endArena { get; init; }
    /// <summary>
    /// Must stay a public float property, as StatisticColumns.Value returns 0 for any other type. A
    /// new hero needs a column here and an entry with the same name in StatisticColumns.
    /// </summary>
    [ProtoMember(101)] public float Zephine { get; init; }
    [ProtoMember(102)] public float Sorrel { get; init; }
    [ProtoMember(103)] public float Vyx { get; init; }
    [ProtoMember(104)] public float Dunmoor { get; init; }
    [ProtoMember(105)] public float Pimsy { get; init; }
    [ProtoMember(106)] public float LadyVostra { get; init; }
    [ProtoMember(107)] public float Harrowdel { get; init; }
    [ProtoMember(108)] public float Tobrick { get; init; }
    [ProtoMember(109)] public float Corvin { get; init; }
    [ProtoMember(110)] public float Tomaki { get; init; }
    [ProtoMember(111)] public float Korrinel { get; init; }
    [ProtoMember(112)] public float Dicewright { get; init; }
    [ProtoMember(113)] public float PrincessYlvane { get; init; }
    [ProtoMember(114)] public float OldFarrow { get; init; }
    [ProtoMember(115)] public float Pipkin { get; init; }
    [ProtoMember(116)] public float Fennick { get; init; }
    [ProtoMember(117)] public float SamuraiDorin { get; init; }
    [ProtoMember(301)] public float LadyVostra_Pirate { get; init; }
    [ProtoMember(302)] public float Dicewright_SuperDetector { get; init; }
    [ProtoMember(303)] public float Corvin_SpaceWarrior { get; init; }
    [ProtoMember(305)] public float Sorrel_Wizzard { get; init; }
    [ProtoMember(306)] public float Vyx_SnowGirl { get; init; }
    [ProtoMember(307)] public float Tomaki_TechNinja { get; init; }
    [ProtoMember(308)] public float Harrowdel_Suit { get; init; }
    [ProtoMember(309)] public float Harrowdel_Gravos { get; init; }
    [ProtoMember(311)] public float Korrinel_KungFu { get; init; }
    [ProtoMember(312)] public float Pipkin_Mafia { get; init; }

    public override int ID => id;

    /// <summary>
    /// Both ends count: a span of 3 to 5 covers 3, 4 and 5.
    /// </summary>
    public bool IsArenaInRange(int arena) => startArena <= arena && arena <= endArena;

    /// <summary>0 for a hero without a column.</summary>
    public float GetWinRate(int heroId) => StatisticColumns.Value(this, StatisticColumns.HeroName(heroId));
}
