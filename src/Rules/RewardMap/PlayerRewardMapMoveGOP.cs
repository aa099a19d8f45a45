/*
 * Checks whether a player may play the reward map for a chest, then records the play. check finds
 * the chest and leaves it in updateChest for Apply, so both must run on the same instance, in that
 * order.
 */
namespace ZarnGame;

/// <summary>Spends a chest's bonus throw and one of the day's plays. The caller applies the steps and the reward.</summary>
/// <param name="requestToken">The tester token passes every check.</param>
/// <param name="isRewarded">False if the player closed the ad early.</param>
public class PlayerRewardMapMoveGOP(int chestKey, string? requestToken, bool isRewarded) : GameOPBase
{
    /// <summary>
    /// Stays null when the tester token passes, because check returns before the lookup; Apply then
    /// marks no chest.
    /// </summary>
    private ChestDBEntity? updateChest;

    /// <summary>
    /// The stored count is only valid on the day of its last refresh; on a later day the full
    /// allowance counts instead.
    /// </summary>
    public static int PlaysLeftToday(PlayerDBEntity player) =>
        IsNewDay(player) ? GameDefinitions.Instance.RewardMapTimePerDay : player.remainTimesToUseRewardMapToday;

    public override GameOPResultCode check(PlayerData playerData)
    {
        var settings = GameDefinitions.Instance;
        if (!string.IsNullOrEmpty(requestToken) && requestToken == settings.TESTER_AD_TOKEN) return GameOPResultCode.Success;
        if (!isRewarded && !settings.ALLOW_NOT_REWARDED) return GameOPResultCode.ADToken_PlayerCloseTheAd;
        if (PlaysLeftToday(playerData.playerDBEntity!) < 1) return GameOPResultCode.ADToken_PlayMap_TimeLimitError;

        updateChest = playerData.playerChest?.GetValueOrDefault(chestKey);
        return updateChest switch
        {
            null => GameOPResultCode.RewardMap_NoSuchChestError,
            { obtainFromType: not EChestObtainFromType.FromCycle } => GameOPResultCode.RewardMap_ChestTypeCanNotPlayRewardMap,
            { HasPlayedRewardMap: true } => GameOPResultCode.RewardMap_ChestHasPlayedRewardMap,
            _ => GameOPResultCode.Success,
        };
    }

    protected override void Apply(PlayerData playerData)
    {
        var player = playerData.playerDBEntity!;
        if (updateChest != null) updateChest.HasPlayedRewardMap = true;
        // This must come before the date is stamped. With 3 plays a day, a new day's first play
        // stores 3 - 1 = 2; stamping first would subtract from the old day's remainder.
        player.remainTimesToUseRewardMapToday = PlaysLeftToday(player) - 1;
        if (IsNewDay(player)) player.lastRefreshRewardMapRemainsTime = TimeControl.GetNowTime();
    }

    /// <summary>
    /// Compares calendar dates, not elapsed hours, so 23:59 and 00:01 fall on different days.
    /// </summary>
    private static bool IsNewDay(PlayerDBEntity player) => player.lastRefreshRewardMapRemainsTime.Date < TimeControl.GetNowTime().Date;
}
