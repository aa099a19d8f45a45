namespace ZarnGame;

/// <summary>Opens a chest whose countdown is over. It can be repeated until the opening is finished.</summary>
public class OpenChestGOP(int chestKey) : ChestGOP(chestKey)
{
    protected override GameOPResultCode Check(PlayerData playerData, ChestDBEntity chest) =>
        chest.IsChestCountComplete ? GameOPResultCode.Success
        : chest.IsCountingDown ? GameOPResultCode.ChestCountDownNotFinishError
        : GameOPResultCode.ChestNotOpenningError;

    protected override void Apply(PlayerData playerData) => chestToOpen.ActiveStatus = EChestActiveStatus.IsOpening;
}
