namespace ZarnGame;

/// <summary>Shortens a running countdown for an ad. The server and the chest popup allow that once per chest.</summary>
public class ReduceChestTimeGOP(int chestKey, ReduceChestTimeResourceType resource) : ChestGOP(chestKey)
{
    private TimeSpan remainTimeSpan;

    /// <summary>Short countdowns are left as they are.</summary>
    public static bool IsLongEnough(ChestDBEntity chest) => chest.Countdown.Length >= GameDefinitions.Instance.CHEST_REDUCE_LIMIT_TOTALTIME;

    /// <summary>
    /// The resource is tested before the chest is looked up, so a refusal here leaves chestToOpen
    /// unset.
    /// </summary>
    public override GameOPResultCode check(PlayerData playerData) =>
        resource == ReduceChestTimeResourceType.Ad ? base.check(playerData) : GameOPResultCode.CanNotReduceError;

    protected override GameOPResultCode Check(PlayerData playerData, ChestDBEntity chest)
    {
        // Apply works with this stored value, so the choice between cutting and opening rests on
        // the time left at the check.
        remainTimeSpan = chest.RemainingTime;
        if (chest.IsQueued) return GameOPResultCode.IsReservingChestError;
        // This has to come before the length test, or a short chest that is already opening would
        // be refused.
        if (chest.ActiveStatus == EChestActiveStatus.IsOpening) return GameOPResultCode.Success;
        if (chest.ActiveStatus == EChestActiveStatus.Cycle_Idle || !IsLongEnough(chest)) return GameOPResultCode.CanNotReduceError;
        return remainTimeSpan > TimeSpan.Zero ? GameOPResultCode.Success : GameOPResultCode.ChestCountDownFinishError;
    }

    protected override void Apply(PlayerData playerData)
    {
        var cut = GameDefinitions.Instance.CHEST_REDUCE_TIME_BY_AD;
        // The queue moves only by the time really saved. With a cut of 60 minutes, a chest with 90
        // left is shortened and the queue moves by 60; with 40 left the chest opens and the queue
        // moves by 40.
        CheckReservedChestAndUpdateIt(playerData, remainTimeSpan > cut ? cut : remainTimeSpan);
        if (remainTimeSpan > cut) chestToOpen.Shorten(cut);
        else chestToOpen.ActiveStatus = EChestActiveStatus.IsOpening;
        chestToOpen.HasReduce = true;
    }
}
