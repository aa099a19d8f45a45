namespace ZarnGame;

/// <summary>At least so much of something.</summary>
public abstract class AmountAchieveBase : MedalAchieveBase
{
    public override PlayerMissionDBEntity HandleAchieve(int value, string strParam1) => Step(value >= (Number(excel.secondParam) ?? 0));
}
