namespace ZarnGame;

/// <summary>Starts an idle chest's countdown. Only one chest counts down at a time.</summary>
public class StartCountDownGOP(int chestKey) : ChestGOP(chestKey)
{
    /// <summary>
    /// The arms are tried in order, so the search through the other chests is reached only for an
    /// idle chest, which can't find itself. Queued chests have the countdown status too and are
    /// refused by the first arm.
    /// </summary>
    protected override GameOPResultCode Check(PlayerData playerData, ChestDBEntity chest) => chest.ActiveStatus switch
    {
        EChestActiveStatus.Cycle_Countdown => GameOPResultCode.ChestAlreadyActiveError,
        not EChestActiveStatus.Cycle_Idle => GameOPResultCode.ThisChestCannotCountDown,
        _ when playerData.playerChest!.Values.Any(static other => other.IsCountingDown) => GameOPResultCode.OtherChestIsCountingDown,
        _ => GameOPResultCode.Success,
    };

    protected override void Apply(PlayerData playerData)
    {
        chestToOpen.ActiveStatus = EChestActiveStatus.Cycle_Countdown;
        chestToOpen.ChestStartTime = TimeControl.GetNowTime();
    }
}
