namespace ZarnGame;

/// <summary>The base of the operations of the card request tab. By itself it checks that the player is a member.</summary>
public class UnionCard_BaseGOP : UnionGOPBase
{
    public override GameOPResultCode check(PlayerData playerData)
    {
        if (IsFeatureOff) return GameOPResultCode.SystemNotFinishedError;
        return HasUnion(playerData) && HasOwnMembership(playerData) ? GameOPResultCode.Success : GameOPResultCode.NotInUnionError;
    }

    /// <summary>Absorbs what the operation has counted for missions.</summary>
    /// <returns>The missions that progressed.</returns>
    protected static List<PlayerMissionDBEntity> AbsorbMissionProgress(PlayerData playerData) => playerData.missionController?.AbsorbAllMissionProgress(
        null, Subscription_CrownChestMissionIgnoreCharGOP.IsHeldBy(playerData), hasUnlockCrownMission: false) ?? [];
}
