/*
 * Changes the story permission count by a signed offset, refusing a charge that would take it
 * below zero.
 */
namespace ZarnGame;

/// <summary>Takes or gives story permissions. The count never ends above the maximum.</summary>
public class AdjustPVEPermission_GOP(int offset) : GameOPBase
{
    public override GameOPResultCode check(PlayerData playerData) =>
        offset < 0 && Sum(playerData) < 0 ? GameOPResultCode.PVEStoryPermissionNotEnough : GameOPResultCode.Success;

    protected override void Apply(PlayerData playerData) =>
        playerData.playerDBEntity!.PVEStoryPermissionCount = (int)Math.Clamp(Sum(playerData), 0, GameDefinitions.Instance.PVE_STORY_PERMISSION_MAX);

    /// <summary>
    /// Adds as long, so a large offset can't overflow int before the clamp.
    /// </summary>
    private long Sum(PlayerData playerData) => (long)playerData.playerDBEntity!.PVEStoryPermissionCount + offset;
}
