/*
 * Supplies the tutorial system with the conditions and actions that concern payments and
 * promotions. OwnValues maps a condition to a function that returns its present value, and
 * OwnActions maps an action to the code that opens a popup. Both read the player when they are
 * called, not when the tables are built.
 */
using static ZarnGame.ETutorialActionType;
using static ZarnGame.ETutorialConditionType;

namespace ZarnGame.Client;

internal sealed class PromotionVocabulary : TutorialVocabulary
{
    /// <summary>
    /// Results are mostly booleans, but WatchShopMainTime gives a number, and
    /// HasNotClaimedPointCardItem gives true or null, never false. OnlyForYouRemain is also true
    /// for an empty list of offers once the pause is over, so the action that opens the popup
    /// checks for offers itself.
    /// </summary>
    protected override Dictionary<ETutorialConditionType, Func<string, object?>> OwnValues => new()
    {
        [HasPlayerPaid] = static _ => !Player.haveFirstRechargeGiftMission,
        [WatchShopMainTime] = static _ => 2,
        [HasPlayerSubscribe] = static _ => !SubscribeButtonBase.hasFree,
        [IsSubscriptionOpen] = static _ => GameDefinitions.Instance.IS_SUBSCRIPTION_OPEN,
        [OnlyForYouRemain] = static _ =>
            PersonalOffers.IsPauseOver(Player) && PersonalOffers.For(Player).TrueForAll(static shop => shop.IsAffordableFor(Player)),
        [HasBoughtTargetOnlyForYouChest] = static _ => PersonalOffers.For(Player).Exists(static shop => shop.totalBoughtCount > 0),
        [HasNotClaimedPointCardItem] = static _ => Player.notClaimedPointCardPaymentItem?.Count > 0 ? true : null,
        // Only a store puts a subscription on hold.
        [HasSubscriptionMessage] = static _ => false,
    };

    protected override Dictionary<ETutorialActionType, Action<TutorialActionData>> OwnActions => new()
    {
        [PopupBasePromotePopup] = static action =>
        {
            // Nothing opens for a shop that the player doesn't have.
            if (Player.GetShopByShopId(action.strParam1) is null) return;
            Screens.GetPopup<BasePromotePopup>().SetData(action.strParam1);
            Screens.PopupDirectly<BasePromotePopup>();
        },
        [PopupBaseGiftPromotePopup] = static _ =>
        {
            // Opens only with at least one offer and no purchase from any of them: of three shops,
            // a single one with a totalBoughtCount of 1 keeps the popup closed.
            if (BaseGiftPromotePopup.GetSortedPackageList(out bool isBought) is not { Count: > 0 } shops || isBought) return;
            Screens.GetPopup<BaseGiftPromotePopup>().SetData(shops);
            Screens.PopupDirectly<BaseGiftPromotePopup>();
        },
    };
}
