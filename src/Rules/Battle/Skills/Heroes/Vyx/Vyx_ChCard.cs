/*
 * Damages one target by an amount that grows with the SecretBuffBase buffs the caster carries.
 * GetEffects uses GetDamage for the hit, and GetAllPossibleInput uses the same formula to judge
 * whether a use is worthwhile, so both follow a change to it.
 */
namespace ZarnGame;

/// <summary>Hits harder for each secret that the caster has set.</summary>
public class Vyx_ChCard : CharacterActiveSkillCardBase
{
    private const float ChanceOfSecret = 0.4f;

    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var (caster, target) = (GetCaster(model, input), model.players[input.targetPlayerIndex]);
        return
        [
            caster.currentSlot!.ShowEffect("NinjaWeapon"),
            new PerformanceDA(TriggerEvent.Vyx_Ult),
            target.currentSlot!.ShowEffect("NinjaWeapon_Suffer"),
            new ReceiveDamageDA(target.playerIndex, GetDamage(caster, Secrets(caster).Count())),
        ];
    }

    private static IEnumerable<AbilityBuffBase> Secrets(PlayerBase player) =>
        player.buffCarrier.buffDictionary.Values.Where(static buff => buff is SecretBuffBase);

    /// <summary>
    /// Each secret adds param2 percent of param1: with param1 10, param2 50 and two secrets, 10 *
    /// (2 * 50 / 100 + 1) = 20. Hit truncates the result.
    /// </summary>
    private DamageData GetDamage(PlayerBase caster, int secrets) => SkillDamage.Hit(
        caster.playerIndex, cardLevelExcel!.param1 * (secrets * (int)cardLevelExcel.param2 / 100f + 1));

    /// <summary>Waits for secrets, unless the hit would kill or the round before the next regular use has come.</summary>
    public override List<UsingCardInput> GetAllPossibleInput(BattleModel model, UsingCardInput input)
    {
        var caster = model.players[input.casterIndex];
        if (caster.activeSkillCard.IsDue(model.turnCount)) return [input];

        var secrets = Secrets(caster).Count();
        // The random draw happens only when no enemy would die. Without secrets its chance is 0,
        // with two it is 0.8, and from three on it exceeds 1 and so succeeds.
        var isWorthIt = model.getEnemyPlayer(caster.playerIndex).Exists(enemy => model.CheckDamageIsLethal(GetDamage(caster, secrets), enemy.playerIndex))
            || RandomGenerator.nextFloat(0, 1) < ChanceOfSecret * secrets;
        return isWorthIt ? [input] : [];
    }
}
