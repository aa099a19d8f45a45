namespace ZarnGame;

/// <summary>Explodes when its turns run out, when a player stops on or beside it, or when another blast reaches it.</summary>
public class BasicBombNPC : NPCWithDamageBase
{
    private const int TurnsOfMapBombs = 3;

    /// <summary>The blast's area around the bomb.</summary>
    public DistanceStruct distanceStruct;

    public BasicBombNPC(DamageData damageData, DistanceStruct distanceStruct, int aliveTurns)
    {
        this.damageData = damageData;
        this.distanceStruct = distanceStruct;
        this.aliveTurns = aliveTurns;
    }

    /// <summary>A bomb that the map places.</summary>
    public BasicBombNPC(int cardId, int cardLevel)
    {
        if (!TakeDamageOfCard(cardId, cardLevel, EDamageSourceType.Bomb, out var card, out _)) return;
        distanceStruct = card.GetArea();
        aliveTurns = TurnsOfMapBombs;
    }

    public override ENPCType npcType => ENPCType.BasicBomb;

    protected virtual bool onlyCreateMiddleSmoke => false;

    protected virtual TriggerEvent triggerEvent => TriggerEvent.SmallBoom;

    public override List<DisplayActionBase>? OnTurnStart(MapGridSlot currentSlot, BattleModel model, int ownerPlayerId)
    {
        var countdown = base.OnTurnStart(currentSlot, model, ownerPlayerId);
        return aliveTurns < 1 ? OnNPCExplosion(currentSlot, model) : countdown;
    }

    public override List<DisplayActionBase>? OnPlayerStayTriggerNPC(PlayerBase player, BattleModel model) =>
        OnNPCExplosion(player.currentSlot!, model);

    public override List<DisplayActionBase>? OnNPCExplosion(MapGridSlot currentSlot, BattleModel model) =>
        BombExplode(currentSlot, model, damageData.casterIndex, isIgnited: false, forceAllToTriggerInMiddle: false);

    /// <summary>The blast, and those of the bombs it reaches.</summary>
    /// <param name="casterIndex">The player credited with the blast; -1 for none.</param>
    /// <param name="isIgnited">True if that player set it off deliberately; their side is then spared.</param>
    public virtual List<DisplayActionBase> BombExplode(
        MapGridSlot slot, BattleModel model, int casterIndex, bool isIgnited, bool forceAllToTriggerInMiddle)
    {
        var actions = new List<DisplayActionBase>();
        if (!hasRemoved)
        {
            hasRemoved = true;
            var blast = ExplosionComputer.getExplosionDAList(
                model, slot, EDirection.Middle, distanceStruct, DamageBy(casterIndex), triggerEvent, casterIndex,
                isDirectDamage: isIgnited, onlyCreateMiddleSmoke, forceAllToTriggerInMiddle);
            blast.Add(Removal(slot, ENPCRemoveMethod.Explosion));
            actions.Add(new TriggerNPCDA(WhoSetItOff(slot, model)?.playerIndex ?? casterIndex, this, isPositive: !isIgnited));
            actions.Add(new Bomb_GroupDA(slot.x, slot.y, blast));
        }
        actions.AddRange(ExplosionComputer.IgniteNPC(model, slot, distanceStruct, casterIndex, isIgnited));
        return actions;
    }

    /// <summary>The damage as the doing of whoever set the bomb off. A blast that nobody is credited with stays its owner's.</summary>
    private DamageData DamageBy(int player)
    {
        if (player < 0) return damageData;
        var damage = damageData.Clone();
        damage.casterIndex = player;
        return damage;
    }

    /// <summary>Detonates the bomb remotely. The bomb object is left unchanged so that the blast can be undone.</summary>
    public List<DisplayActionBase> BlowUp(MapGridSlot slot, BattleModel model, int casterIndex)
    {
        var record = damageData;
        damageData = record.Clone();
        damageData.damageSource = EDamageSourceType.BlowUp;
        var actions = BombExplode(slot, model, casterIndex, isIgnited: true, forceAllToTriggerInMiddle: false);
        damageData = record;
        return actions;
    }

    /// <summary>Players beside the bomb take precedence over players on it.</summary>
    private static PlayerBase? WhoSetItOff(MapGridSlot slot, BattleModel model)
    {
        foreach (var (_, neighbor) in slot.neighborSlot)
            if (neighbor.GetPlayerOnSlot(model) is { } beside) return beside;
        return slot.GetPlayerOnSlot(model);
    }
}
