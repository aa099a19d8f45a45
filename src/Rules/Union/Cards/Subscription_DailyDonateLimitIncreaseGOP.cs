namespace ZarnGame;

/// <summary>Lets a member donate more to one request, and more in a day.</summary>
public class Subscription_DailyDonateLimitIncreaseGOP() : Subscription_BaseGOP("DonateLimitIncrease")
{
    public int donatePointIncrease => detailExcel?.intParam1 ?? 100;

    public int singleRecordIncease => detailExcel?.intParam2 ?? 1;
}
