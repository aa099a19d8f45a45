/*
 * Takes up to param1 buffs of the unwanted types off the target and heals the caster by param2 for
 * each one taken.
 */
namespace ZarnGame;

/// <summary>Takes the target's newest buffs and heals the caster for each.</summary>
public class AbsorbCard : BuffTakingCard
{
    /// <summary>
    /// Real use is the forecast with an effect in front, so a change in GetForecast changes both.
    /// </summary>
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input) =>
        [new PerformanceDA("CardEffect_Absorbent", input.targetPlayerIndex, withTrigger: false), .. GetForecast(model, input)];

    protected override List<DisplayActionBase> GetForecast(BattleModel model, UsingCardInput input)
    {
        var caster = GetCaster(model, input);
        var (most, healOfOne) = ((int)cardLevelExcel!.param1, (int)cardLevelExcel.param2);
        var target = model.getPlayer(input.targetPlayerIndex)?.buffCarrier;
        List<EBuffUtilityType> removed = target == null ? [] : Removed(target.ownerPlayer, caster);
        // Counted before the removal is requested. With param1 3, param2 50 and two matching
        // buffs, the heal is 100; without a target it is 0.
        var taken = Math.Min(most, target?.GetSomeTypeBuffCount(removed) ?? 0);
        return
        [
            .. target?.RemoveNewestForCertainUtilityTypeBuff(most, removed, model) ?? [],
            new ReceiveDamageDA(caster.playerIndex, Heal(EDamageSourceType.CharacterSkill, taken * healOfOne, input)),
        ];
    }

    public override bool IsEffectiveAt(BattleModel model, UsingCardInput input) => FindsAny(model, input);
}
