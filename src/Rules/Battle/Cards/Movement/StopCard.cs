/*
 * Fixes one throw at 0 once no awake secret stops the card, then applies ExhaustIfCosty to the
 * caster.
 */
namespace ZarnGame;

/// <summary>The target's next throw shows zero.</summary>
public class StopCard : StepCardBase
{
    protected override List<DisplayActionBase> GetStepEffects(BattleModel model, UsingCardInput input) =>
        [FixThrows(input.targetPlayerIndex, 0), .. ExhaustIfCosty(GetCaster(model, input), model)];

    public override bool IsEffectiveAt(BattleModel model, UsingCardInput input) => FixThrows(input.targetPlayerIndex, 0).ChangesThrows(model);
}
