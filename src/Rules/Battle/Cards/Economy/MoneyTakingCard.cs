/*
 * Moves life through two ReceiveDamageDA actions, a loss for the target and a gain for the caster.
 * GetEffects asks the target's secret first, and if it answers, that reaction replaces the
 * transfer. Otherwise it reuses GetForecast, which skips the check, and subclasses supply the
 * amount.
 */
namespace ZarnGame;

/// <summary>Takes life from the target and gives it to the caster.</summary>
public abstract class MoneyTakingCard(EDamageSourceType source) : AbstractZarnCardBase
{
    protected abstract int GetAmount(PlayerBase caster);

    /// <summary>The actions shown before the transfer.</summary>
    protected virtual List<DisplayActionBase> Show(PlayerBase target) => [];

    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var target = model.players[input.targetPlayerIndex];
        return target.buffCarrier.CheckAntiRobbery(input.casterIndex, model, out var answer)
            ? answer
            : [.. Show(target), .. GetForecast(model, input)];
    }

    protected override List<DisplayActionBase> GetForecast(BattleModel model, UsingCardInput input)
    {
        // One amount feeds both sides, but each is scaled on its own.
        var amount = GetAmount(GetCaster(model, input));
        var heal = Heal(source, (int)(CardEffectRatio / 100 * amount), input);
        return [new ReceiveDamageDA(input.targetPlayerIndex, Damage(source, Scaled(amount), input)), new ReceiveDamageDA(input.casterIndex, heal)];
    }
}
