namespace ZarnGame;

/// <summary>Gives gloves, or a further pair to those that the target wears.</summary>
public class CactusGlovesCard : AbstractZarnCardBase
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var target = model.players[input.targetPlayerIndex];
        var worn = target.buffCarrier.buffDictionary.Values.OfType<CactusBuff>().FirstOrDefault();
        return
        [
            new PerformanceDA("Boxing", input.casterIndex, withTrigger: true),
            .. worn != null
                ? [new ModifyBuffDA(target.playerIndex, worn.BuffId, [Scaled(cardLevelExcel!.param2)], worn)]
                : target.buffCarrier.AddBuff(NewGloves(cardLevelExcel!.param1, input), model, input.casterIndex, shouldExclusive: true),
        ];
    }

    protected override List<DisplayActionBase> GetForecast(BattleModel model, UsingCardInput input) =>
        model.players[input.targetPlayerIndex].buffCarrier.AddBuffAIUse(NewGloves(cardLevelExcel!.param2, input), model, shouldExclusive: true);

    private CactusBuff NewGloves(float damage, UsingCardInput input) => new(Scaled(damage), GetArea(), input.casterIndex);
}
