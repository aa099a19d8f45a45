namespace ZarnGame;

/// <summary>Base of the cards that strike an area.</summary>
public abstract class BlastCardBase : AbstractZarnCardBase
{
    /// <summary>The damage given by the level's first parameter.</summary>
    protected DamageData MissileDamage(UsingCardInput input) => Damage(EDamageSourceType.Missile, Scaled(cardLevelExcel!.param1), input);

    /// <summary>Smoke, victims and logs in the card's area. The caster's side is spared.</summary>
    protected List<DisplayActionBase> Blast(
        BattleModel model, MapGridSlot slot, UsingCardInput input, TriggerEvent triggerEvent = TriggerEvent.SmallBoom) =>
        ExplosionComputer.getExplosionDAList(
            model, slot, EDirection.Middle, GetArea(), MissileDamage(input), triggerEvent, input.casterIndex, isDirectDamage: true);

    protected List<DisplayActionBase> BlastOfNPCs(BattleModel model, MapGridSlot slot) =>
        ExplosionComputer.ExplodeNPC(model, slot, EDirection.Middle, GetArea());

    public override bool IsEffectiveAt(BattleModel model, UsingCardInput input) => HitsAnything(model, input);

    /// <summary>Where the area holds an enemy, or a bomb that may reach one.</summary>
    public override List<UsingCardInput> GetAllPossibleInput(BattleModel model, UsingCardInput input)
    {
        var area = AreaAt(model, input);
        var isWorth = area.Exists(static slot => slot.slotNPC is BasicBombNPC)
            || model.getEnemyPlayer(input.casterIndex).Exists(enemy => area.Contains(enemy.currentSlot!));
        return isWorth ? [input] : [];
    }

    /// <summary>One missile, and the NPCs that it sets off.</summary>
    protected List<DisplayActionBase> Missile(BattleModel model, MapGridSlot slot, UsingCardInput input, string name) =>
        [new Missile_GroupDA(slot.x, slot.y, Blast(model, slot, input), name), .. BlastOfNPCs(model, slot)];
}
