namespace ZarnGame;

/// <summary>Fills the story permissions up at the first check after the midnight that follows the last refill.</summary>
public class CheckAndRefillPVEPermission_GOP(DateTime checkTime) : GameOPBase
{
    public override GameOPResultCode check(PlayerData playerData) => checkTime > playerData.playerDBEntity!.PVEStoryPermissionUpdateTime.Date.AddDays(1)
        ? GameOPResultCode.SuccessAndRefillPermission
        : GameOPResultCode.Success;

    protected override void Apply(PlayerData playerData)
    {
        if (result != GameOPResultCode.SuccessAndRefillPermission) return;
        var player = playerData.playerDBEntity!;
        player.PVEStoryPermissionCount = GameDefinitions.Instance.PVE_STORY_PERMISSION_MAX;
        player.PVEStoryPermissionUpdateTime = checkTime;
    }
}
