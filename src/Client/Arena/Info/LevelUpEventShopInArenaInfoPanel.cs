using Engine;

namespace ZarnGame;

/// <summary>Points to the offer that an arena level brings, with its remaining time. Hidden while the player has none, or the shop is closed.</summary>
[NeedsRect]
public class LevelUpEventShopInArenaInfoPanel : Component
{
    [Part] private Text timeCountingText = null!;
    [NotCopied] private ShopMainDBEntity? shopMain;

    public void ShowShopOf(int arenaLevel)
    {
        shopMain = ClientDataController.Instance.fromServerData.playerData.GetArenaLevelUpShopMain(arenaLevel);
        Object.Active = shopMain is { slotTable.Count: > 0 } && OverlapUIManager.Instance.IsShopOpen;
        timeCountingText.Object.Active = shopMain?.ShopMainExcel is { needShowTimeCounting: true };
    }

    public void OnClick_ConfirmButton()
    {
        // The level-up popup stands between a battle and the lobby, so it has to finish that way first.
        if (GetComponentInParent<ArenaLevelUpInfoPanel>() is { } levelUp) levelUp.OnClick_BackButton();
        else OverlapUIManager.Instance.ShowPanel<ShopPanel>().SetLastAction(EShopType.ArenaUp);
    }

    protected override void OnFrame()
    {
        if (shopMain is not null && timeCountingText.Object.Active) timeCountingText.Content = shopMain.GetRemainTimeText();
    }
}
