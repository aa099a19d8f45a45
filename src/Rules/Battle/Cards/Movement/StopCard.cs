namespace ZarnGame;

/// <summary>The target's next throw shows zero.</summary>
public class StopCard : StepCardBase
{
    protected override List<DisplayActionBase> GetStepEffects(BattleModel model, UsingCardInput input) =>
        [FixThrows(input.targetPlayerIndex, 0), .. ExhaustIfCosty(GetCaster(model, input), model)];

    protected override List<DisplayActionBase> GetStepForecast(BattleModel model, UsingCardInput input) =>
        [FixThrows(input.targetPlayerIndex, 0), .. Exhaust(GetCaster(model, input), model)];
}
