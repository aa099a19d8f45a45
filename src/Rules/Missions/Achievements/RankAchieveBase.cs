namespace ZarnGame;

/// <summary>A place between two ranks, both included.</summary>
public abstract class RankAchieveBase : MedalAchieveBase
{
    public override PlayerMissionDBEntity HandleAchieve(int value, string strParam1) =>
        Step((Number(excel.secondParam) ?? 0) <= value && value <= (Number(excel.thirdParam) ?? 0));
}
