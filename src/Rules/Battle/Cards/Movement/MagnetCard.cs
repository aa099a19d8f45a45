/*
 * Draws the magnet effect from the target's slot to the caster's, teleports the target onto the
 * caster's slot, and then applies ExhaustIfCosty. It counts as effective only if the two stand
 * apart.
 */
namespace ZarnGame;

/// <summary>Pulls an enemy to the caster.</summary>
public class MagnetCard : AbstractZarnCardBase
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var (caster, target) = (GetCaster(model, input), model.players[input.targetPlayerIndex]);
        return
        [
            new PerformanceDA(
                "CardEffect_Magnet", [target.currentSlot!, caster.currentSlot!], useFirstOneAsTrigger: true, waitAnimFinish: true, AddSortingOrder: 0),
            Teleport(target.playerIndex, caster.currentSlot!, FacingAt(caster.currentSlot!, target, model, () => input.randomValues[0]), isSkill: false),
            .. ExhaustIfCosty(caster, model),
        ];
    }

    public override bool IsEffectiveAt(BattleModel model, UsingCardInput input) => IsElsewhere(model, input);
}
