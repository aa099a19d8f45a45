namespace ZarnGame;

/// <summary>Two long throws for the target, which no secret stops.</summary>
public class StepRabbitCard : AbstractZarnCardBase
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input) =>
        [FixThrows(input)];

    public override bool IsEffectiveAt(BattleModel model, UsingCardInput input) => FixThrows(input).ChangesThrows(model);

    private static ApplyDiceBuffDA FixThrows(UsingCardInput input) => new(input.targetPlayerIndex, [new DiceBuff(6), new DiceBuff(6)]);
}
