namespace ZarnGame;

/// <summary>Strikes harder in the first rounds. Its parameters are the damage, the extra damage, and the round at which the extra ends.</summary>
public abstract class EarlyStrikeSkillBase : CharacterActiveSkillCardBase
{
    public DamageData GetDamage(int turnCount, int casterIndex)
    {
        var numbers = cardLevelExcel!;
        return SkillDamage.Hit(casterIndex, (int)numbers.param1 + (numbers.param3 > turnCount ? (int)numbers.param2 : 0));
    }

    /// <summary>The caster is hidden while they strike; the effect shows them.</summary>
    protected static List<DisplayActionBase> Strike(PlayerBase caster, MapGridSlot slot, string effectName, IEnumerable<DisplayActionBase> hits) =>
        HideWhile(caster, [slot.ShowEffect(effectName, waitsForTrigger: true), .. hits]);
}
