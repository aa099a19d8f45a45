namespace ZarnGame;

/// <summary>Removes an opened chest. The caller grants its content.</summary>
public class FinishOpenChestGOP(int chestKey) : ChestGOP(chestKey)
{
    protected override GameOPResultCode Check(PlayerData playerData, ChestDBEntity chest) =>
        chest.ActiveStatus == EChestActiveStatus.IsOpening ? GameOPResultCode.Success : GameOPResultCode.ChestNotOpenningError;

    protected override void Apply(PlayerData playerData) => playerData.playerChest?.Remove(chestKey);
}
