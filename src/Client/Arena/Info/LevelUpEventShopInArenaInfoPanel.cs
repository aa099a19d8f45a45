using Engine;

namespace ZarnGame.Client;

/// <summary>Shows the best item of the offer that an arena level brings, with its remaining time. Hidden without an offer or a shop.</summary>
[NeedsRect]
public class LevelUpEventShopInArenaInfoPanel : Component
{
    [Part] private SingleShopItem showedSlotItem = null!;
    [Part] private Text timeCountingText = null!;
    [NotCopied] private ShopMainDBEntity? shopMain;
    [NotCopied] private int arenaLevel;

    public void ShowShopOf(int arenaLevel)
    {
        this.arenaLevel = arenaLevel;
        shopMain = Player.GetArenaLevelUpShopMain(arenaLevel);
        Object.Active = shopMain is not null && Screens.IsShopOpen;
        timeCountingText.Object.Active = shopMain?.ShopMainExcel is { needShowTimeCounting: true };
        if (!Object.Active) return;
        var firstSlot = shopMain!.slotTable.Values.First().DeepCopy();
        firstSlot.itemList = [firstSlot.itemList.MaxBy(ShopSlotItemDBEntity.GetSortValue)!];
        showedSlotItem.SetPartialDataForArenaInfo(firstSlot, shopMain.shopId);
    }

    /// <summary>Leaving the shop by its back button returns to the screen of the box.</summary>
    public void OnClick_ConfirmButton()
    {
        // Prices and goods depend on what the last battle has brought, which otherwise waits for the lobby.
        PendingBattleGains.Instance.ApplyAll();
        BattleBridgeController.Instance.StepOut();
        var shop = Screens.ShowPanel<ShopPanel>();
        shop.ShouldLoadBackUI = true;
        shop.EnqueueShopAction(new ShopPanelAction_GoToShop(shopMain!.shopId));
    }

    protected override void OnFrame()
    {
        if (Player.GetArenaLevelUpShopMain(arenaLevel) is not { } offer) Object.Active = false;
        else if (timeCountingText.Object.Active) timeCountingText.Content = offer.GetRemainTimeText();
    }
}
