/*
 * Fills the open slots as the base does, then appends cells locked by account level, and words the
 * remaining time as the time to the next refresh.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Adds a locked cell for each slot that opens at a higher level.</summary>
public class ShopSub_DailyRefreshPanel : ShopSubPanel
{
    protected override void SetSingleItems(ShopSlotPressed? callback, SceneObject singleItemPrefab)
    {
        base.SetSingleItems(callback, singleItemPrefab);
        var accountLevel = Player.playerDBEntity!.AccountLevel;
        // Locked cells follow the real slots: with 6 slots, the first takes view 6.
        foreach (var (index, level) in ShopSlotContentExcelManager.Instance.GetLockedLevels(shopMain, accountLevel).Index())
            ShowView(shopMain.slotTable.Count + index, singleItemPrefab).LockItem(level);
    }

    /// <summary>
    /// Unlike the base, it leaves the block's visibility alone.
    /// </summary>
    protected override void SetTimeCountingText() => timeCountingText.Content = ShopText.Of("RefreshTimeFormat", shopMain.GetRemainTimeText());
}
