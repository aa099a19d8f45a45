/*
 * Sets the third defence percentage of normal and reflected hits to 0 for five turns, counted at
 * turn ends.
 */
namespace ZarnGame;

/// <summary>Makes its holder immune to hits.</summary>
public class CheatDeathBuff : AbilityBuffBase
{
    private const int Turns = 5;

    public CheatDeathBuff()
    {
        buffType = EBuffType.CheatDeath;
        roundCount = Turns;
        mBuffSustainRule = EBuffSustainRule.TurnEnd;
        utilityType = EBuffUtilityType.PositiveEquip;
    }

    public override void ThirdBuffDefence(DamageData damage, PlayerBase player)
    {
        // Damage of other types keeps its percentage and still gets through.
        if (damage.damageType is EDamageType.NormalDamage or EDamageType.ReflectDamage) damage.thirdDefensePercentage = 0;
    }
}
