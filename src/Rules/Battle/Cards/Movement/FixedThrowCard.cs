namespace ZarnGame;

/// <summary>Costs a share of life and fixes the target's next throws.</summary>
public abstract class FixedThrowCard(params int[] faces) : StepCardBase
{
    protected override List<DisplayActionBase> GetStepEffects(BattleModel model, UsingCardInput input) =>
        [PayShareOfLife(GetCaster(model, input)), FixThrows(input.targetPlayerIndex, faces)];

    public override bool IsEffectiveAt(BattleModel model, UsingCardInput input) => FixThrows(input.targetPlayerIndex, faces).ChangesThrows(model);
}
