namespace ZarnGame;

/// <summary>Queues an idle chest, so that its countdown starts when the chests before it are done. Without a privilege one chest can wait.</summary>
public class NOSubscription_ReserveOpenChestGOP(int chestKeyToReserve) : ChestGOP(chestKeyToReserve)
{
    private DateTime largestStartQueueTime;

    public virtual int maxAllowQueueNumber => 1;

    protected override GameOPResultCode NotFound => GameOPResultCode.Subscription_InvalidChestKeyError;

    /// <summary>
    /// Apply relies on the start time found here, so this must succeed first.
    /// </summary>
    protected override GameOPResultCode Check(PlayerData playerData, ChestDBEntity chest)
    {
        if (chest.ActiveStatus != EChestActiveStatus.Cycle_Idle) return GameOPResultCode.Subscription_ThisChestNotIdleError;
        var ahead = playerData.playerChest!.Values.Where(static other => other.IsCountingDown).ToList();
        var queued = ahead.Count(static other => other.IsQueued);
        // Countdowns that aren't queued are the running ones, and there must be exactly one. With
        // none running, the chest has nothing to wait for and can be started directly.
        if (ahead.Count - queued != 1) return GameOPResultCode.Subscription_NoNeedToReserveError;
        // The new chest starts when the last countdown ends. If the running chest ends in 2 hours
        // and a queued one 3 hours after that, it starts in 5 hours.
        largestStartQueueTime = ahead.Max(static other => other.Countdown.End);
        return queued < maxAllowQueueNumber ? GameOPResultCode.Success : GameOPResultCode.Subscription_QueuedChestReachMaxError;
    }

    protected override void Apply(PlayerData playerData)
    {
        chestToOpen.ActiveStatus = EChestActiveStatus.Cycle_Countdown;
        chestToOpen.ChestStartTime = largestStartQueueTime;
    }
}
