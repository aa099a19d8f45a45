/*
 * Holds the blast that the missile and nuke cards share; they pass in the missile's name and the
 * trigger event. GetEffects wraps the forecast's explosion in one missile group, so the forecast
 * and the played card use the same damage. Subclasses change the base damage through GetDamage.
 */
namespace ZarnGame;

/// <summary>Strikes an area, stronger the more life its caster has.</summary>
public abstract class HarrowdelBlastCardBase(string missileName, TriggerEvent triggerEvent) : AbstractZarnCardBase
{
    public override bool IsEffectiveAt(BattleModel model, UsingCardInput input) => HitsEnemy(model, input);

    protected virtual int GetDamage() => (int)cardLevelExcel!.param1;

    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input) =>
        [new Missile_GroupDA(input.targetSlot.x, input.targetSlot.y, GetForecast(model, input), missileName)];

    protected override List<DisplayActionBase> GetForecast(BattleModel model, UsingCardInput input)
    {
        var damage = Damage(EDamageSourceType.Missile, GetDamage(), input);
        // A bonus of param2 percent of current life: 300 life at 5 percent adds 15.
        damage.attackIncValue = (int)MathF.Round(GetCaster(model, input).currentLife * cardLevelExcel!.param2 / 100);
        return ExplosionComputer.getExplosionDAList(
            model, model.mapData.getSlot(input.targetSlot)!, EDirection.Middle, GetArea(), damage, triggerEvent, input.casterIndex, isDirectDamage: true);
    }
}
