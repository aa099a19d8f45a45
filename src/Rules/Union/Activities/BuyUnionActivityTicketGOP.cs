/*
 * Sells one more boss fight of a shopping activity to a member of a union. The check refuses in a
 * fixed order, from membership over the settings and the daily limit to the price and the event's
 * state. Apply then takes the diamonds, unless ads replace the price, and files a dated record
 * under the activity's key.
 */
namespace ZarnGame;

/// <summary>Buys one more boss fight for today.</summary>
public class BuyUnionActivityTicketGOP(int shopActivityKey) : UnionCard_BaseGOP
{
    /// <summary>The tickets bought today, as the last check found them.</summary>
    public int resetRecordsCountToday { get; private set; }

    /// <summary>
    /// The record that Apply has added; null until then.
    /// </summary>
    public PlayerBuyActivityTicketRecordDBEntity? newData { get; private set; }

    private static GameDefinitions Settings => GameDefinitions.Instance;

    public override GameOPResultCode check(PlayerData playerData)
    {
        var membership = base.check(playerData);
        if (!membership.IsGeneralSuccsess()) return membership;
        if (!Settings.UNION_ACTIVITY_ABLE_TO_BUY_ENTRY) return GameOPResultCode.UnionActivityReset_NotAbleToBuyEntry;

        // Stored before the later tests, so the count can be read after a refusal by them, but not
        // after one above.
        resetRecordsCountToday = playerData.GetActivityTicketsBoughtToday(shopActivityKey);
        if (resetRecordsCountToday >= Settings.UNION_ACTIVITY_RESET_TIME_PER_DAY) return GameOPResultCode.UnionActivityReset_ResetTimeReachLimit;
        // A balance equal to the price is enough: at a price of 50, 50 passes and 49 is refused.
        if (!Settings.UNION_ACTIVITY_BOSS_FIGHT_USE_AD_REPLACE_BUY && playerData.playerDBEntity!.AccountDiamond < Settings.UNION_ACTIVITY_RESET_REQUIRE_DIAMOND)
            return GameOPResultCode.UnionActivityReset_NotEnoughDiamond;

        // This asks about the type of event, not about shopActivityKey.
        return playerData.IsUnionActivityOpen(EUnionActivityType.ShoppingEvent) ? GameOPResultCode.Success : GameOPResultCode.UnionActivity_EventIsClosed;
    }

    protected override void Apply(PlayerData playerData)
    {
        if (!Settings.UNION_ACTIVITY_BOSS_FIGHT_USE_AD_REPLACE_BUY) ReduceDiamond(playerData);
        newData = new()
        {
            ShoppingKey = shopActivityKey,
            PlayerKey = KeyOf(playerData),
            UnionKey = playerData.playerUnion!.unionDB!.UnionKey,
            BuyTime = TimeControl.GetNowTime(),
        };
        (playerData.playerBuyActivityTicketRecords ??= []).GetOrAdd(shopActivityKey).Add(newData);
    }

    /// <summary>
    /// A subclass can override how the price is taken; Apply skips the call when ads replace it.
    /// </summary>
    protected virtual void ReduceDiamond(PlayerData playerData) =>
        ApplyFinalRewardGOP.TakePrice(playerData, FinalRewardType.Diamond, Settings.UNION_ACTIVITY_RESET_REQUIRE_DIAMOND);
}
