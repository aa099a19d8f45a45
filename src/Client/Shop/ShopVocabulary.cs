/*
 * Gives the tutorial tables their shop words: conditions that read a value from the player's data
 * or the open shop, and actions that open offers or steer the shop panel. Each entry is a function
 * that looks up its state when it is called, so nothing is cached here.
 */
namespace ZarnGame.Client;

internal sealed class ShopVocabulary : TutorialVocabulary
{
    /// <summary>
    /// Several entries give true or null and never false, as HasShopId does. BoughtPackageCount has
    /// a value only for a shop with exactly one slot that can still be bought; two slots, or a
    /// sold-out one, give null.
    /// </summary>
    protected override Dictionary<ETutorialConditionType, Func<string, object?>> OwnValues => new()
    {
        [ETutorialConditionType.Permanent_HasLoseGift] = _ => OfferPause.IsOver && BuyingBattleFailPanel.PendingOffer is not null,
        [ETutorialConditionType.ShopPanelPageType] = _ => ShopPanel.Shown is { } shop ? shop.rightContent.GetShowingShopMainGroup()?.shopMainGroupId : null,
        [ETutorialConditionType.BoughtPackageCount] = id =>
            Player.GetShopByShopId(id)?.slotTable.Values.ToList() is [{ AbleToBuy: true } slot] ? slot.boughtCount : null,
        [ETutorialConditionType.HasArenaUpPackage] = level =>
            int.TryParse(level, out int arena) && Player.GetArenaLevelUpShopMain(arena) is not null ? true : null,
        [ETutorialConditionType.HasSeenArenaUpPackage] = _ =>
            ArenaLvUpPromotePopup.PendingOffer is not null ? true : null,
        [ETutorialConditionType.OfferPause_IsOver] = _ => OfferPause.IsOver,
        [ETutorialConditionType.CanPayFor] = id => Player.GetAllShowedShopData().GetValueOrDefault(id)?.IsAffordableFor(Player),
        [ETutorialConditionType.HasShopId] = id => Player.GetAllShowedShopData().ContainsKey(id) ? true : null,
    };

    /// <summary>
    /// Going to the daily shop only sets the panel's next action and doesn't open it, while the
    /// last entry opens the shop and falls back to GoToTop if strParam1 names no action.
    /// </summary>
    protected override Dictionary<ETutorialActionType, Action<TutorialActionData>> OwnActions => new()
    {
        [ETutorialActionType.ShowAndRemove_OneLoseGift] = With(() => BuyingBattleFailPanel.PendingOffer, BuyingBattleFailPanel.Open),
        [ETutorialActionType.Shop_Panel_GoTo_Daily] = _ => Screens.GetPanel<ShopPanel>().SetLastAction(EShopPanelAction.GoToTopOfDaily),
        [ETutorialActionType.Shop_Panel_Specific_GoTo_Func] = action =>
            Screens.GoToShop(Enum.TryParse<EShopPanelAction>(action.strParam1, out var jump) ? jump : EShopPanelAction.GoToTop),
    };
}
