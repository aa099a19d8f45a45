/*
 * Does nothing by itself and has no time limit; Gravos_ChCard looks for this type to refuse
 * another use.
 */
namespace ZarnGame;

/// <summary>Marks the holder's skill as spent.</summary>
public class GravosAlreadyUsedSkillBuff : AbilityBuffBase
{
    public GravosAlreadyUsedSkillBuff()
    {
        buffType = EBuffType.NotationBuff;
        mBuffSustainRule = EBuffSustainRule.Infinity;
        utilityType = EBuffUtilityType.Notify;
    }
}
