namespace ZarnGame;

/// <summary>An achievement for reaching at least some amount.</summary>
public abstract class AmountAchieveBase : MedalAchieveBase
{
    public override PlayerMissionDBEntity HandleAchieve(int value, string strParam1) => Step(value >= (Number(excel.secondParam) ?? 0));
}
