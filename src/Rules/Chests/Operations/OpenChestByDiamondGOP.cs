namespace ZarnGame;

/// <summary>Opens a chest at once, for diamonds by the countdown that it has left.</summary>
public class OpenChestByDiamondGOP(int chestKey) : ChestGOP(chestKey)
{
    /// <summary>The time that the queue gains; zero for an idle chest, which isn't part of it.</summary>
    private TimeSpan remainTimeSpan;

    public int requireDiamond { get; private set; }

    protected override GameOPResultCode Check(PlayerData playerData, ChestDBEntity chest)
    {
        var isTimed = chest.ActiveStatus == EChestActiveStatus.Cycle_Countdown;
        if (isTimed && chest.IsChestCountComplete) return GameOPResultCode.ChestCountDownFinishError;
        remainTimeSpan = isTimed ? chest.RemainingTime : TimeSpan.Zero;
        requireDiamond = chest.DiamondPrice;
        return playerData.playerDBEntity?.AccountDiamond >= requireDiamond ? GameOPResultCode.Success : GameOPResultCode.NotEnoughDiamondError;
    }

    protected override void Apply(PlayerData playerData)
    {
        ApplyFinalRewardGOP.TakePrice(playerData, FinalRewardType.Diamond, requireDiamond);
        chestToOpen.ActiveStatus = EChestActiveStatus.IsOpening;
        CheckReservedChestAndUpdateIt(playerData, remainTimeSpan);
    }
}
