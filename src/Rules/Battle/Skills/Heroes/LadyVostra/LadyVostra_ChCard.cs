namespace ZarnGame;

/// <summary>Takes a share of the caster's own life from the target, and gives it to the caster.</summary>
public class LadyVostra_ChCard : CharacterActiveSkillCardBase
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var (target, caster) = (model.players[input.targetPlayerIndex], model.players[input.casterIndex]);
        if (target.CheckAntiRobbery(caster.playerIndex, model, out var answer)) return answer;
        var amount = GetAmount(caster, target);
        return
        [
            .. Show(target),
            new ReceiveDamageDA(target.playerIndex, Plain(SkillDamage.Hit(caster.playerIndex, amount))),
            new ReceiveDamageDA(caster.playerIndex, Plain(SkillDamage.Heal(caster.playerIndex, amount))),
            .. Rob(target, caster),
        ];
    }

    protected virtual int GetAmount(PlayerBase caster, PlayerBase target) => ShareOf(caster);

    protected int ShareOf(PlayerBase player) => (int)(cardLevelExcel!.param1 * player.currentLife / 100);

    protected virtual List<DisplayActionBase> Show(PlayerBase target) =>
        [new PerformanceDA("ClawMachine", target.playerIndex, withTrigger: true), new PerformanceDA(TriggerEvent.LadyVostra_Ult)];

    /// <summary>Further things taken from the target.</summary>
    protected virtual IEnumerable<DisplayActionBase> Rob(PlayerBase target, PlayerBase caster) => [];

    /// <summary>Ignores the caster's attack, because life already scales with the level.</summary>
    private static DamageData Plain(DamageData record)
    {
        record.amplifiedByBaseAttackPercentage = false;
        return record;
    }
}
