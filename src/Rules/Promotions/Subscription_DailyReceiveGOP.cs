namespace ZarnGame;

/// <summary>Grants the daily gift of one subscription. The function must be the first of that subscription's row.</summary>
public class Subscription_DailyReceiveGOP(string priceID, string funcName) : Subscription_DailyGOP(funcName)
{
    /// <summary>For the subscription's own daily function.</summary>
    public Subscription_DailyReceiveGOP(string priceID) : this(priceID, DailyFunctionOf(priceID)) { }

    public int dailyReceiveAmount => detailExcel?.intParam1 ?? DefaultAmount;

    /// <summary>One day's gift; <c>null</c> if the function's row is missing or names no known kind.</summary>
    public SingleFinalRewardData? DailyGift => detailExcel?.stringParam1 switch
    {
        "Diamond" => new() { rewardType = FinalRewardType.Diamond, quantity = dailyReceiveAmount },
        "PlayerItem" => new() { rewardType = FinalRewardType.PlayerItem, stringParam = detailExcel.stringParam2, quantity = dailyReceiveAmount },
        _ => null,
    };

    /// <summary>Empty for an unknown subscription.</summary>
    public static string DailyFunctionOf(string priceID) => SubscriptionMainExcelManager.Instance.GetDataByID(priceID)?.enableFunctions.FirstOrDefault() ?? "";

    protected override DateTime? LastUse(PlayerData playerData) => functionName == DailyFunctionOf(priceID) && DailyGift != null
        ? playerData.subscriptionContainer?.GetCurrentSubscription(priceID, TimeControl.GetNowTime())?.lastMonthlyReceiveTime
        : null;

    protected override void Apply(PlayerData playerData)
    {
        playerData.subscriptionContainer!.UpdateMonthlyReceiveTime(priceID, TimeControl.GetNowTime());
        ApplyReward(playerData, DailyGift!);
    }
}
