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

    protected override List<DisplayActionBase> GetForecast(BattleModel model, UsingCardInput input)
    {
        var caster = GetCaster(model, input);
        var slot = caster.currentSlot!;
        List<EDirection> others = [.. slot.neighborSlot.Select(neighbor => neighbor.Key).Where(direction => direction != caster.currentDirection).Order()];
        // The AI tries a card before its random values are drawn, and then expects the first way.
        var facing = others.Count > 0 ? others.ChooseBy(input.randomValues.FirstOrDefault()) : caster.currentDirection;
        return [Teleport(input.targetPlayerIndex, slot, facing, isSkill: false), .. Exhaust(caster, model)];
    }

    public override bool IsEffectiveAt(BattleModel model, UsingCardInput input) => IsElsewhere(model, input);
}
