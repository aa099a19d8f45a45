/*
 * Pays diamonds once per calendar day: the inherited check compares the date from LastUse with
 * today, and Apply stores the new time and grants the reward. The time sits on the player's
 * record, so several subscriptions still share one gift a day.
 */
namespace ZarnGame;

/// <summary>Daily diamonds that are counted per player, whichever subscription enables them.</summary>
public class Subscription_DailyDiamondGOP() : Subscription_DailyGOP("DailyDiamond")
{
    /// <summary>
    /// Without a detail row it is DefaultAmount, 100.
    /// </summary>
    public int dailyDiamondAmount => detailExcel?.intParam1 ?? DefaultAmount;

    /// <summary>
    /// Null without a player record, which check reports as a missing privilege.
    /// </summary>
    protected override DateTime? LastUse(PlayerData playerData) => playerData.playerDBEntity?.lastPrivilegeDailyDiamondReceiveTime;

    protected override void Apply(PlayerData playerData)
    {
        // Closes the rest of the day for check, which compares dates and not hours: after a use at
        // 23:59 the next is open at 00:00.
        playerData.playerDBEntity!.lastPrivilegeDailyDiamondReceiveTime = TimeControl.GetNowTime();
        ApplyReward(playerData, new() { rewardType = FinalRewardType.Diamond, quantity = dailyDiamondAmount });
    }
}
