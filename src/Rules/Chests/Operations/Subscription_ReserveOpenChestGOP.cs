namespace ZarnGame;

/// <summary>Queues a chest by the privilege, which needs no ad and allows a longer queue.</summary>
public class Subscription_ReserveOpenChestGOP(int chestKeyToReserve) : NOSubscription_ReserveOpenChestGOP(chestKeyToReserve)
{
    private const string Privilege = "QueueChest";

    public override int maxAllowQueueNumber => SubscriptionDetailExcelManager.Instance.GetDataByID(Privilege)?.intParam1 ?? 3;

    public static bool IsHeldBy(PlayerData playerData) => PrivilegeManager.CheckPlayerHasThatPrivilege(playerData, Privilege);

    public override GameOPResultCode check(PlayerData playerData) =>
        IsHeldBy(playerData) ? base.check(playerData) : GameOPResultCode.Subscription_NoThatPrivilegeError;
}
