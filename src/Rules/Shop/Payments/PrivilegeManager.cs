namespace ZarnGame;

/// <summary>What a player may do more than others, because they have subscribed to something.</summary>
public static class PrivilegeManager
{
    /// <summary>Any running subscription that includes it will do.</summary>
    public static bool CheckPlayerHasThatPrivilege(PlayerData playerData, string functionName) =>
        SubscriptionMainExcelManager.Instance.GetAllItemsThatHaveSpecificFuncion(functionName)?
            .Exists(row => playerData.GetSubscriptionStatus(row.subscriptionId).IsGeneralSuccsess()) ?? false;

    public static bool CheckPlayerHasThatSubscription(PlayerData playerData, string subscriptionId) =>
        SubscriptionMainExcelManager.Instance.GetDataByID(subscriptionId) != null
        && playerData.GetSubscriptionStatus(subscriptionId).IsGeneralSuccsess();
}
