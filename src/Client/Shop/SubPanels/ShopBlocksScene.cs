/*
 * Shows shop views one at a time for a player whose account is a week old. BuildScreens opens the
 * daily shop and then adds a named step for each further view. The helpers all end in Show, which
 * replaces the view before it.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The views that no tab uses: shops as blocks of their own, item groups, and the look of an event.</summary>
public sealed class ShopBlocksScene : InterfaceScene
{
    private SceneObject? shown;

    protected override void BuildScreens()
    {
        LogIn(AccountStage.WeekOld);
        ShowBlock<ShopSub_DailyRefreshPanel>("Daily01", nameof(SingleShopItem));
        Step("chests", () => ShowBlock<ShopSub_RegularChestPanel>("RegularChest01", nameof(SingleShopItemSlimVer)));
        Step("event", () => ShowBlock<ShopSub_EventPanel>("WonderSkin", nameof(SingleShopItem)));
        Step("fortune group", () => Show<SingleShopEventItemGroup>().SetData(SlotsOf("TopFortuneChest")[0], "TopFortuneChest"));
        Step("event tab", () => ShowTab(new() { layout1SettingID = "FourAcross", verticalLayoutGroupSettingID = "Shelves",
            eventSettingID = "NewYearEventDeco1" }));
        Step("party tab", () => ShowTab(new() { shopMainGroupId = "MultiplayerGacha", layout1SettingID = "FourAcross",
            verticalLayoutGroupSettingID = "Shelves" }));
    }

    private static List<ShopSlotDBEntity> SlotsOf(string shopId)
    {
        var slots = Player.GetShopByShopId(shopId)!.slotTable.Values.ToList();
        // Written here because these slots reach their views without a ShopSubPanel, which would
        // otherwise set it.
        slots.ForEach(slot => slot.shopMainId = shopId);
        return slots;
    }

    /// <summary>
    /// The slots come from RegularSoul01 whatever the tab is; only the layout and event settings
    /// differ between steps.
    /// </summary>
    private void ShowTab(ShopMainGroupExcelEntity tab) =>
        Show<ShopPanel_RightContent>().SetContent(SlotsOf("RegularSoul01"), tab, delegate { }, delegate { }, forceSet: true);

    /// <summary>
    /// The cell is the name of the template for one slot, and T names the block's own template.
    /// </summary>
    private void ShowBlock<T>(string shopId, string cell) where T : ShopSubPanel =>
        Show<T>().SetData(Player.GetShopByShopId(shopId)!, null, StaticDataGetter.LoadUISingleObject(cell)!);

    private T Show<T>() where T : Component
    {
        // Only one view is kept, so steps don't pile up on the canvas.
        if (shown != null) SceneObject.Destroy(shown);
        shown = StaticDataGetter.Templates.Instantiate(typeof(T).Name, Canvas.Transform)!;
        return shown.GetComponent<T>()!;
    }
}
