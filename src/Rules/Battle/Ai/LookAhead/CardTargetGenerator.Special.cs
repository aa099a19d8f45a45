/*
 * Narrows the targets of particular cards with a table from card id to a generator, which
 * GetInputs consults before it looks at the card's target type. Most generators start from the
 * slots ahead of an enemy or the caster, keep those in the card's reach at a few fixed distances,
 * and turn the viable ones into inputs. The sequences are mostly lazy and read the model while
 * they are enumerated, so they must be used up before the position changes.
 */
using System.Runtime.CompilerServices;

namespace ZarnGame.MiniMaxAI;

// Target selection for cards that could be played on almost any slot.
public static partial class CardTargetGenerator
{
    /// <summary>
    /// Bounds the way from which TriedDistances picks, so a greater distance added there needs a
    /// longer way here.
    /// </summary>
    private const int SlotsAhead = 5;
    /// <summary>The distances ahead of a player at which obstacles are tried.</summary>
    private static readonly int[] TriedDistances = [1, 3, 5];

    private delegate IEnumerable<UsingCardInput> Targets(BattleModel model, PlayerBase caster, AbstractZarnCardBase card);

    /// <summary>The ids are settings, so each set of tables has its own dictionary.</summary>
    private static readonly ConditionalWeakTable<GameDefinitions, Dictionary<int, Targets>> TablesByDefinitions = [];

    /// <summary>
    /// The table is built on the first access for a definitions object and then kept, so ids
    /// changed later in that same object are not noticed.
    /// </summary>
    private static Dictionary<int, Targets> ByCard => TablesByDefinitions.GetValue(GameDefinitions.Instance, MakeTable);

    private static Dictionary<int, Targets> MakeTable(GameDefinitions ids)
    {
        // Entries are set through the indexer, so if two groups share an id the later one wins
        // instead of throwing.
        var table = new Dictionary<int, Targets>();
        foreach (var id in (int[])[ids.CARD_ID_Missile, ids.CARD_ID_Nuke, ids.CARD_ID_MegaMissile, ids.CARD_ID_GamblerMissile]) table[id] = Missile;
        foreach (var id in (int[])
            [ids.CARD_ID_BANANA, ids.CARD_ID_FireTrap, ids.CARD_ID_TrapFreezeCard, ids.CARD_ID_QuibActiveSkill, ids.CARD_ID_TechNinjaActiveSkill])
            table[id] = static (model, caster, card) => AtSlots(AheadOfEnemies(model, caster, card, withSlotBehind: false), model, caster, card);
        foreach (var id in (int[])[ids.CARD_ID_BasicBomb, ids.CARD_ID_BombSuper, ids.CARD_ID_BombCannon]) table[id] = Bomb;
        foreach (var id in (int[])[ids.CARD_ID_Airdrop, ids.CARD_ID_Spring, ids.CARD_ID_RoadBlock])
            table[id] = static (model, caster, card) => AtSlots(Tried(Ahead(model, caster), caster, Reach(model, caster, card)), model, caster, card);
        // The caster is both target slot and target player, and the card itself lists the
        // variants.
        table[ids.CARD_ID_StepControl] = static (model, caster, card) =>
            card.GetAllPossibleInput(model, Aim(caster, caster.currentSlot!, card, caster.playerIndex));
        table[ids.CARD_ID_SorrelWitchActiveSkill] = static (model, caster, card) => AtSlots(CoveringAll(model, caster, card), model, caster, card);
        return table;
    }

    /// <summary>One try for each enemy in reach.</summary>
    private static IEnumerable<UsingCardInput> Missile(BattleModel model, PlayerBase caster, AbstractZarnCardBase card)
    {
        // Being in reach is not enough: the card's target type must also accept the enemy.
        var reach = Reach(model, caster, card);
        return model.getEnemyPlayer(caster.playerIndex).Where(enemy => reach.Contains(enemy.currentSlot!))
            .Select(enemy => Aim(caster, enemy.currentSlot!, card, enemy.playerIndex)).Where(input => IsViable(input, model, card));
    }

    private static IEnumerable<UsingCardInput> Bomb(BattleModel model, PlayerBase caster, AbstractZarnCardBase card) =>
        AheadOfEnemies(model, caster, card, withSlotBehind: true).Select(slot => Aim(caster, slot, card)).Where(input => IsViable(input, model, card));

    private static IEnumerable<MapGridSlot> AheadOfEnemies(BattleModel model, PlayerBase caster, AbstractZarnCardBase card, bool withSlotBehind)
    {
        // Reach is measured from the caster, but the slots and their distances from the enemy.
        var reach = Reach(model, caster, card);
        foreach (var enemy in model.getEnemyPlayer(caster.playerIndex))
        {
            // The neighbour added for bombs is the first one not in the enemy's direction, so at a
            // fork just one of the others is tried. It still has to pass the filter in Tried.
            var slots = Ahead(model, enemy);
            if (withSlotBehind)
                slots.AddRange(enemy.currentSlot!.neighborSlot.Where(way => way.Key != enemy.currentDirection).Select(static way => way.Value).Take(1));
            foreach (var slot in Tried(slots, enemy, reach)) yield return slot;
        }
    }

    private static List<MapGridSlot> Ahead(BattleModel model, PlayerBase player) => player.GetWay(model, EDistanceRule.Front, SlotsAhead);

    /// <summary>
    /// On a straight way with slots at distances 1 to 5 this keeps 1, 3 and 5. The distance is
    /// taken between coordinates, not counted in steps, so the two can differ around a bend.
    /// </summary>
    private static IEnumerable<MapGridSlot> Tried(List<MapGridSlot> slots, PlayerBase walker, List<MapGridSlot> reach) =>
        slots.Distinct().Where(slot => reach.Contains(slot) && TriedDistances.Contains(slot.GetCoordinate().DistanceTo(walker.Place)));

    /// <summary>The first slot whose square holds all enemies and the caster; else one that holds the enemies, and the caster's own.</summary>
    private static IEnumerable<MapGridSlot> CoveringAll(BattleModel model, PlayerBase caster, AbstractZarnCardBase card)
    {
        var range = card.GetArea().range;
        var enemies = model.getEnemyPlayer(caster.playerIndex);
        // The card is centred on a slot in reach, and one enemy outside the square rules that slot
        // out.
        var aroundEnemies = Reach(model, caster, card).FindAll(slot => enemies.TrueForAll(enemy => IsInSquare(slot, enemy.currentSlot!, range)));
        // If no slot holds all enemies, the caster's own is the only one left. It is added without
        // a look at reach; AtSlots still tests whether it is viable.
        return aroundEnemies.Find(slot => IsInSquare(slot, caster.currentSlot!, range)) is { } best
            ? [best]
            : [.. aroundEnemies.Take(1), caster.currentSlot!];
    }

    /// <summary>
    /// With range 2, a center at (5, 5) holds x and y from 3 to 7, corners included.
    /// </summary>
    private static bool IsInSquare(MapGridSlot center, MapGridSlot slot, int range) =>
        Math.Abs(center.x - slot.x) <= range && Math.Abs(center.y - slot.y) <= range;
}
