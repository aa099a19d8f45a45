/*
 * Spends a number of one item and carries out its effect: a timed buff, or a change to the
 * player's chests. check looks up the item's row and keeps it for Apply, so it must run first on
 * the same object. It also refuses chest items that would have nothing to act on, so that they
 * aren't used up in vain.
 */
namespace ZarnGame;

/// <summary>Uses items of one kind from the backpack.</summary>
public class UsePlayerItemGOP(string itemID, int useNum) : GameOPBase
{
    private PlayerItemExcelEntity? itemExcel;

    /// <summary>How the player's buffs have changed, for items that give one.</summary>
    public AddPlayerBuffGOP? addPlayerBuffGOP { get; private set; }

    public override GameOPResultCode check(PlayerData playerData)
    {
        itemExcel = PlayerItemExcelManager.Instance.GetDataByID(itemID);
        if (itemExcel == null) return GameOPResultCode.NoItemDataError;
        var owned = playerData.playerItems.GetValueOrDefault(itemID)?.itemNum ?? 0;
        if (useNum < 1 || useNum > owned) return GameOPResultCode.PlayerHaveNoItemError;
        if (!itemExcel.IsEnable) return GameOPResultCode.PlayerItemNotEnableError;
        if (!CanUseItem(itemExcel)) return GameOPResultCode.PlayerItemCantUse;

        var chests = playerData.playerChest ?? [];
        // A player without chests is refused in both chest cases: All is true for an empty
        // collection and Any is false.
        return itemExcel.ItemEffectType switch
        {
            EItemEffectType.GetPlayerBuff => new AddPlayerBuffGOP(itemExcel.strParam, itemExcel.timeParam).check(playerData),
            EItemEffectType.OpenAllChest when chests.Values.All(static chest => chest.IsChestCountComplete) => GameOPResultCode.NoChestCanUseForMasterKeyError,
            EItemEffectType.ReduceOpeningChestTime when !chests.Values.Any(static chest => chest.IsCountingDown) => GameOPResultCode.NoOpeningChestForKeyError,
            _ => GameOPResultCode.Success,
        };
    }

    protected virtual bool CanUseItem(PlayerItemExcelEntity row) => row.ItemEffectType != EItemEffectType.None;

    protected override void Apply(PlayerData playerData)
    {
        var row = itemExcel!;
        var chests = playerData.playerChest ?? [];
        switch (row.ItemEffectType)
        {
            case EItemEffectType.GetPlayerBuff:
                // The durations add up: 3 items with a timeParam of 10 give one buff of 30.
                addPlayerBuffGOP = new AddPlayerBuffGOP(row.strParam, row.timeParam * useNum);
                addPlayerBuffGOP.AddBuff(playerData);
                break;
            case EItemEffectType.OpenAllChest:
                foreach (var chest in chests.Values)
                {
                    // Chests that are already opening keep their state; the rest get the earliest
                    // possible start time.
                    if (chest.ActiveStatus == EChestActiveStatus.IsOpening) continue;
                    chest.ActiveStatus = EChestActiveStatus.Cycle_Countdown;
                    chest.ChestStartTime = DateTime.MinValue;
                }
                break;
            case EItemEffectType.ReduceOpeningChestTime:
                foreach (var chest in chests.Values)
                    if (chest.IsCountingDown) chest.Shorten(row.timeParam);
                break;
        }
        // The record stays even when its number falls to 0; check has made sure that it exists.
        playerData.playerItems[itemID].itemNum -= useNum;
    }
}
