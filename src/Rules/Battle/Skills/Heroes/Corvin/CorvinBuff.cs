/*
 * Subtracts its value, in percentage points, from the defence of the damage passed to BuffDefense:
 * with 30, a defencePercentage of 10 becomes -20.
 */
namespace ZarnGame;

/// <summary>Lowers its holder's defence.</summary>
public class CorvinBuff : AbilityBuffBase
{
    private readonly int value;

    /// <summary>
    /// Lasts by rounds, so the rule is fixed to TurnEnd here; the other constructor leaves
    /// roundCount untouched.
    /// </summary>
    public CorvinBuff(int round, int value, EBuffType buffType) : this(EBuffSustainRule.TurnEnd, value, buffType) => roundCount = round;

    public CorvinBuff(EBuffSustainRule sustainRule, int value, EBuffType buffType)
    {
        mBuffSustainRule = sustainRule;
        this.value = value;
        this.buffType = buffType;
        utilityType = EBuffUtilityType.Negative;
    }

    public override void BuffDefense(DamageData damage, PlayerBase player) => damage.defencePercentage -= value;

    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel) => RowText(value);
}
