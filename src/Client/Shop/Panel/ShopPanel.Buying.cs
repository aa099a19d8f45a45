/*
 * Carries a purchase from the press to the display of what was gained. OnPressBuy checks the slot
 * and opens a fitting confirmation, whose callback is BuyItemFunction; where no confirmation is
 * needed it calls that method directly. BuyItemFunction sends the request, and ShowPurchase
 * handles the answer: it closes the confirmation, shows the rewards and may start opening a chest.
 * The confirmation and the pressed position are kept in fields between these steps.
 */
using System.Collections;
using System.Numerics;
using Engine;

namespace ZarnGame.Client;

// A purchase: the confirmation that fits the slot, the request, and showing what was bought. Popups of other screens use it too, also while
// the panel is hidden.
public partial class ShopPanel
{
    /// <summary>The popup that was opened for the purchase in progress; <c>null</c> for a gacha, and for a plan, whose details are the question.</summary>
    [NotCopied] private BuyingSlotPanelBase? confirmation;
    /// <summary>
    /// Kept until the answer arrives, when ShowPurchase passes it on with the rewards.
    /// </summary>
    [NotCopied] private Vector3 pressedButtonPosition;

    public void OnPressBuy(ShopSlotDBEntity slot, Vector3 position, string shopId)
    {
        // Cash slots end here and never reach BuyItemFunction through this method.
        if (ShopMainExcelManager.Instance.GetDataByID(shopId) is not { } shop || slot.paymentType == EShopPayment.Cash) return;
        pressedButtonPosition = position;
        slot.shopMainId = shopId;
        if (!ShopSlotBase.CanBuy(slot))
        {
            Screens.ShowErrorMessage(GameOPResultCode.ShopItemsAreAlreadyBought, 1.5f);
            return;
        }
        // The list is emptied for shops that aren't regular, so only the first and last arms can
        // match them. A lone chest in a regular shop opens BuyingChestInfoPanel, while the same
        // chest elsewhere opens BuyingEventInfoPanel. The subscription arm has to stay first, or
        // plans would fall through to the last one.
        confirmation = (IsRegular(shop.shopType) ? slot.itemList : []) switch
        {
            _ when shop.shopType == EShopType.Subscriptions => null,
            [{ rewardType: EShopItemType.Gacha }, ..] => null,
            [{ rewardType: EShopItemType.Chest }] => BuyingSlotPanelBase.Open<BuyingChestInfoPanel>(BuyItemFunction, slot, shopId),
            [{ rewardType: EShopItemType.PlayerItem }] => BuyingSlotPanelBase.Open<BuyingPlayerItemInfoPanel>(BuyItemFunction, slot, shopId),
            [_] => BuyingSlotPanelBase.Open<BuyingInfoPanel>(BuyItemFunction, slot, shopId),
            _ => BuyingSlotPanelBase.Open<BuyingEventInfoPanel>(BuyItemFunction, slot, shopId),
        };
        if (confirmation == null) BuyItemFunction(slot, shopId);
    }

    public void BuyItemFunction(ShopSlotDBEntity slot, string shopId)
    {
        // Without a stored ad return the request carries the default result, no ad key and false.
        var (adResult, adRecord, isRewarded) = ClientDataController.Instance.clientLocalData.ShopAdReturn ?? new(default, null, false);
        new BuyShopItemRequestAndResponseHandler(slot, shopId, ShowPurchase, adResult, adRecord?.key ?? AdRules.NoAdKey, isRewarded)
        {
            OnRefused = () => HidePopupPanel(),
        }.Send();
    }

    /// <param name="then">Runs when the confirmation is gone, and at once if it isn't open.</param>
    public void HidePopupPanel(Action? then = null)
    {
        // A null result from ClosePopupDirectly means that it won't run the callback, so it is run
        // here.
        if (confirmation == null || Screens.ClosePopupDirectly(confirmation.GetType(), then) is null) then?.Invoke();
    }

    private static bool IsRegular(EShopType type) =>
        type is EShopType.DailyRefresh or EShopType.RegularCash or EShopType.RegularChest or EShopType.RegularDiamond
        or EShopType.DailyEmoji or EShopType.RegularSoul or EShopType.RegularPlayerItem or EShopType.Gacha or EShopType.MultiplayerGacha
        or EShopType.CycleChest;

    /// <summary>Does nothing if the lobby has begun to open the chest meanwhile.</summary>
    private static void OpenBoughtChest(float delay)
    {
        // Checked now and again after the wait, because the chest may be gone by then or the
        // reward panel may be open. At least one frame passes even without a delay.
        if (Player.ChestBeingOpened is not null) Screens.StartRoutine(Opening());

        IEnumerator Opening()
        {
            yield return delay > 0 ? Wait.Seconds(delay) : Wait.NextFrame;
            if (Player.ChestBeingOpened is { } chest && !GetRewardPanel.Instance.IsOpen) ConnectionController.Instance.SendOpenChestRequest(chest.Key);
        }
    }

    private void ShowPurchase(BuyShopItemResponse response, FinalRewardData rewards)
    {
        // Taken before the update below, so the gacha popup gets the player object that was
        // current at this point.
        var buyer = Player;
        ConnectionController.Instance.UpdatePlayerStat();
        // While more can be bought, the player item window stays open and the reward display is
        // skipped.
        if (confirmation is BuyingPlayerItemInfoPanel { IsOpen: true } items && response.slot is { AbleToBuy: true })
        {
            items.CompleteBuying();
            return;
        }
        // Rewards are shown only after the confirmation and then a self-closing popup on top have
        // been dealt with.
        HidePopupPanel(() => Screens.AutoCloseTopPopupIfHasAutoCloseProperty(() =>
        {
            if (response.allGachaRewardDic is { Count: > 0 } drawn) GetGachaRewardPopup.Open(drawn, buyer);
            else if (rewards.rewards is [{ rewardType: FinalRewardType.SpecificCard } card] && response.openChests is null) ShowCard(card);
            else ConnectionController.Instance.UpdatePlayerStat(rewards, true, pressedButtonPosition);
            // Waits a second if there are rewards to look at, otherwise just a frame.
            OpenBoughtChest(delay: rewards.rewards.Count > 0 ? 1 : 0);
        }));

        static void ShowCard(SingleFinalRewardData card)
        {
            Screens.GetPopup<GetSingleCardPanel>().Init(card, null, GetSingleCardPanel.ShowBeforeOrAfterDataUpdate.ShowAfterDataUpdate);
            Screens.PopupDirectly<GetSingleCardPanel>();
        }
    }
}
