/*
 * Adds a percentage to damage from the one source that the subclass names and leaves other damage
 * as it is.
 */
namespace ZarnGame;

/// <summary>More damage from one kind of source.</summary>
public abstract class SourceDamageBuffBase(SingleBattleStartingBuffDBEntity startGameBuff, int indexList, EDamageSourceType source)
    : VariableAbilityBuffBase(startGameBuff, indexList)
{
    /// <summary>Percent.</summary>
    private readonly int attackRatio = startGameBuff.intParam;

    public override void BuffAttack(DamageData damage, PlayerBase player)
    {
        // Percentages are summed, not multiplied: buffs of 20 and 10 for the same source add 30.
        if (damage.damageSource == source) damage.attackPercentage += attackRatio;
    }

    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel) => RowText(attackRatio);
}
