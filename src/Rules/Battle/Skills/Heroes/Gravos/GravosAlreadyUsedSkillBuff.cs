namespace ZarnGame;

/// <summary>Marks his skill as spent.</summary>
public class GravosAlreadyUsedSkillBuff : AbilityBuffBase
{
    public GravosAlreadyUsedSkillBuff()
    {
        buffType = EBuffType.NotationBuff;
        mBuffSustainRule = EBuffSustainRule.Infinity;
        utilityType = EBuffUtilityType.Notify;
    }
}
