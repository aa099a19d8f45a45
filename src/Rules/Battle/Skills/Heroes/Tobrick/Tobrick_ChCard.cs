/*
 * Builds the actions of an active skill that moves the caster to the chosen slot and damages
 * players around it. GetEffects makes the list for real use, with a random value at hand for the
 * facing and a performance on the shaken slots; GetForecast does without both. They share Hits, as
 * does IsEffectiveAt, so a change to who is hurt reaches all three.
 */
namespace ZarnGame;

/// <summary>Drops the caster onto a slot, and hurts the enemies around it.</summary>
public class Tobrick_ChCard : CharacterActiveSkillCardBase
{
    public override int getRandomRequireCount() => 1;

    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var (caster, slot) = (GetCaster(model, input), model.mapData.getSlot(input.targetSlot)!);
        // Reads the single value asked for by getRandomRequireCount, and only if FacingAt calls
        // the delegate.
        var facing = FacingAt(slot, caster, model, () => input.randomValues[0]);
        var shaken = MapDistanceComputer.GetAllowPosition(model.mapData, input.targetSlot, facing, GetArea());
        return
        [
            Teleport(caster.playerIndex, slot, facing),
            new PerformanceDA("MainFoodBoom", shaken, useFirstOneAsTrigger: false, waitAnimFinish: true, AddSortingOrder: 0),
            .. Hits(caster, model, input),
        ];
    }

    /// <summary>
    /// Any slot but the caster's own is enough by itself; staying in place counts only if Hits
    /// finds somebody.
    /// </summary>
    public override bool IsEffectiveAt(BattleModel model, UsingCardInput input) =>
        GetCaster(model, input) is var caster && (caster.Place != input.targetSlot || Hits(caster, model, input).Any());

    protected override List<DisplayActionBase> GetForecast(BattleModel model, UsingCardInput input)
    {
        var (caster, slot) = (GetCaster(model, input), model.mapData.getSlot(input.targetSlot)!);
        var facing = model.mapData.GetTargetDirection_WithClockwise(slot, caster.currentClockDirection);
        return [Teleport(caster.playerIndex, slot, facing), .. Hits(caster, model, input)];
    }

    private IEnumerable<DisplayActionBase> Hits(PlayerBase caster, BattleModel model, UsingCardInput input)
    {
        var damage = SkillDamage.Hit(input.casterIndex, cardLevelExcel!.param1);
        return PlayersAround(input.targetSlot, model)
            .Where(player => player.IsHitBy(caster))
            .Select(player => new ReceiveDamageDA(player.playerIndex, damage));
    }
}
