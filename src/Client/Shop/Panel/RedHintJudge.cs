namespace ZarnGame.Client;

/// <summary>Decides whether a package wants the player's attention.</summary>
public static class RedHintJudge
{
    private static PlayerData Player => ClientDataController.Instance.fromServerData.playerData;

    public static bool ShopSlotPackageShowRedHint(ShopSlotDBEntity slot) => slot.excel switch
    {
        { } row when row.shopId == GameDefinitions.Instance.SHOP_FAKE_MAIN_REGULAR_CHEST => false,
        { slotSpecialUIType: EShopSlotSpecialUIType.ShopSlot_EloGrowingUp } => MissionChainCanReceive(slot),
        { slotSpecialUIType: EShopSlotSpecialUIType.ShopSlot_MonthlyReceiveDiamond } => FunctionForMonthlyCard(slot),
        _ => !slot.HasSeen,
    };

    /// <summary>Whether something lies in the slot that costs nothing and hasn't been taken.</summary>
    public static bool HasGift(ShopSlotDBEntity slot) => slot.IsFreeFor(Player);

    /// <summary>Whether a reward of something that the player has bought in the slot waits to be collected.</summary>
    public static bool HasPaidGift(ShopSlotDBEntity slot) => FunctionForMonthlyCard(slot) || MissionChainCanReceive(slot);

    /// <summary>Whether the player holds the slot's subscription and hasn't collected today's gift.</summary>
    public static bool FunctionForMonthlyCard(ShopSlotDBEntity slot) =>
        new Subscription_DailyReceiveGOP(slot.paymentStrParam).check(Player).IsGeneralSuccsess();

    /// <summary>Whether the player owns the slot's ladder of rewards and has reached its next step.</summary>
    public static bool MissionChainCanReceive(ShopSlotDBEntity slot)
    {
        var type = slot.GetMissionChainTypeInSlot();
        return Player.missionChain?.GetValueOrDefault(type) is { } chain
            && MissionChainExcelManager.Instance.GetListOfEntityByType(type)?.ElementAtOrDefault(chain.NextReceiveProgressIndex) is { } step
            && PlayerMissionController.GetProgress_FromMissionChain(type, Player) >= step.RequireProgress;
    }
}
