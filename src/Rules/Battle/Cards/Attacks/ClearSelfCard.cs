/*
 * Removes buffs by type, good ones from an enemy and bad ones from an ally, whose freeze and
 * queued dice buffs go as well.
 */
namespace ZarnGame;

public class ClearSelfCard : BuffTakingCard
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        if (model.getPlayer(input.targetPlayerIndex) is not { } target) return [];
        var caster = GetCaster(model, input);
        var buffs = target.buffCarrier;
        if (!target.IsAllyOf(caster)) return buffs.RemoveUtilityTypeBuff(Removed(target, caster), model);
        // Ice comes with a throw of zero, which would hold the thawed player as well.
        return
        [
            .. buffs.RemoveUtilityTypeBuff([.. Removed(target, caster), EBuffUtilityType.NegativeFreeze], model),
            .. target.diceBuffQueue.Count > 0 ? [new RemoveDiceBuffDA(target.playerIndex)] : Array.Empty<DisplayActionBase>(),
        ];
    }

    /// <summary>
    /// Mirrors the branches of GetEffects. Since &amp;&amp; binds tighter than ||, the ally test
    /// guards both the dice queue and the freeze, so neither makes the card effective on an enemy.
    /// </summary>
    public override bool IsEffectiveAt(BattleModel model, UsingCardInput input) => FindsAny(model, input)
        || model.getPlayer(input.targetPlayerIndex) is { } target && target.IsAllyOf(GetCaster(model, input))
            && (target.diceBuffQueue.Count > 0 || target.buffCarrier.GetSomeTypeBuffCount([EBuffUtilityType.NegativeFreeze]) > 0);
}
