/*
 * BombExplode builds the whole explosion as one list: a trigger action, then a group that removes
 * the bomb, shows the effect, clears the board and lastly moves and hurts the owner's enemies.
 * ClearBoard collects the actions of the other NPCs, and PullIn gives a flight and a hit for each
 * enemy. Positions are read while the list is built, before the flights in it take place.
 */
namespace ZarnGame;

/// <summary>Pulls all enemies of its owner in, and sets off or clears every other NPC of the board.</summary>
public class GravityBombNPC : BasicBombNPC
{
    private const float FLY_SPEED = 300;

    /// <summary>Extra damage for players who stood nearby when it exploded.</summary>
    public int additionalDamage;
    public DistanceStruct additionalDamageArea;

    public GravityBombNPC(
        DamageData damageData, DistanceStruct distanceStruct, int additionalDamage, DistanceStruct additionalDamageArea, int aliveTurns)
        : base(damageData, distanceStruct, aliveTurns)
    {
        this.additionalDamage = additionalDamage;
        this.additionalDamageArea = additionalDamageArea;
    }

    public override ENPCType npcType => ENPCType.GravityBomb;

    public override List<DisplayActionBase> BombExplode(
        MapGridSlot slot, BattleModel model, int casterIndex, bool isIgnited, bool forceAllToTriggerInMiddle)
    {
        if (hasRemoved) return [];
        // Set before ClearBoard walks the slots, so that the bomb skips itself there and a second
        // call returns an empty list.
        hasRemoved = true;
        var owner = ownerPlayer?.playerIndex ?? -1;
        return
        [
            new TriggerNPCDA(casterIndex, this, isPositive: !isIgnited),
            new GravityBombExplodeDA(
            [
                Removal(slot, ENPCRemoveMethod.Explosion),
                slot.ShowEffect("GravityBombExplode", waitsForTrigger: true),
                new GravityBomb_IgniteNPCGroupDA(ClearBoard(model, owner)),
                .. model.getEnemyPlayer(owner).SelectMany(enemy => PullIn(enemy, slot, model)),
            ]),
        ];
    }

    private static List<DisplayActionBase> ClearBoard(BattleModel model, int owner)
    {
        var actions = new List<DisplayActionBase>();
        foreach (var other in model.mapData.Slots)
        {
            // Tested slot by slot during the walk, because a bomb set off earlier in it may
            // already have set off this one.
            if (other.slotNPC is not { hasRemoved: false } npc) continue;
            // The fallback to an empty list belongs to OnNPCClear alone, which may return null.
            actions.AddRange(npc is BasicBombNPC bomb ? bomb.BlowUp(other, model, owner) : npc.OnNPCClear(other, model) ?? []);
        }
        return actions;
    }

    private IEnumerable<DisplayActionBase> PullIn(PlayerBase enemy, MapGridSlot slot, BattleModel model)
    {
        var from = enemy.currentSlot!.GetCoordinate();
        // The flight gets the direction from the bomb's slot to the next slot on the enemy's own
        // way round, not the direction of the flight.
        var next = model.mapData.GetNextSlot(slot, enemy.currentClockDirection);
        yield return new FlyToPosDA(
            enemy.playerIndex, from, slot.GetCoordinate(), model.mapData.GetNeighborDirection(slot, next), FLY_SPEED);

        // Measured from where the enemy stood before the flight; afterwards the distance to the
        // bomb would no longer tell who was near.
        var wasNear = MapDistanceComputer.isViablePosition(model.mapData, slot.GetCoordinate(), EDirection.Middle, additionalDamageArea, from);
        // With a base damage of 100 and an additional 50, a near enemy takes a hit of 150 and a
        // distant one 100, before other modifiers.
        yield return new ReceiveDamageDA(enemy.playerIndex, DamageWith(wasNear ? additionalDamage : 0));
    }

    private DamageData DamageWith(int more)
    {
        // Raising a clone keeps one enemy's extra damage out of the next enemy's hit and out of
        // the bomb's own record.
        var damage = damageData.Clone();
        damage.originValue += more;
        return damage;
    }

    public override string GetRealDesc(string template)
    {
        var additional = damageData.Clone();
        additional.originValue = additionalDamage;
        // The range is shown one higher than stored, so 2 reads as 3.
        return string.Format(template, aliveTurns, ShownValue(damageData), additionalDamageArea.range + 1, ShownValue(additional));
    }
}
