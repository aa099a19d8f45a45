namespace ZarnGame;

/// <summary>A privilege of a subscription. Its check succeeds while the player holds the privilege.</summary>
public abstract class Subscription_BaseGOP(string functionName) : GameOPBase
{
    protected string functionName { get; } = functionName;

    /// <summary>The privilege's parameters; <c>null</c> if the table has no row for it.</summary>
    protected SubscriptionDetailExcelEntity? detailExcel { get; } = SubscriptionDetailExcelManager.Instance.GetDataByID(functionName);

    public override GameOPResultCode check(PlayerData playerData) =>
        PrivilegeManager.CheckPlayerHasThatPrivilege(playerData, functionName) ? GameOPResultCode.Success : GameOPResultCode.Subscription_NoThatPrivilegeError;
}
