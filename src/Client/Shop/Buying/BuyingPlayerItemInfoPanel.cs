/*
 * Confirms a slot with one backpack item, and shows how many the player owns. After a purchase,
 * CompleteBuying plays the reward and fills the popup again, so that the count and the slot are
 * current.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Confirms an item of the backpack. It stays open after the purchase, for the next one.</summary>
public class BuyingPlayerItemInfoPanel : BuyingSlotPanelBase
{
    [Part] public SingleShopItem singleShopItem = null!;
    [Part] private Text titleText = null!;
    [Part] private Text playerItemDesc = null!;
    [Part] private Text playerHaveNum = null!;

    public void CompleteBuying()
    {
        if (slot is null) return;
        // Comes before the refresh, which replaces the slot with the current record, or with null
        // if there is none.
        ConnectionController.Instance.UpdatePlayerStat(FinalRewardData.GetFinalRewardFromShopItemDBEntityLists(slot), true, singleShopItem.Transform.Position);
        RefreshInfoPanel();
        // The button now buys another one.
        IgnoreFirstPresses();
    }

    protected override bool Fill(ShopSlotDBEntity shown)
    {
        if (shown.itemList is not [var item]) return false;
        // Without a buyer the popup only informs, so the title names the kind of item instead of
        // asking a question.
        titleText.Content = SendBuyRequest is null ? item.rewardType.GetDisplayString() : QuestionFor(shown);
        singleShopItem.SetPartialData(shown, shopId);
        playerItemDesc.Content = PlayerItemExcelManager.Instance.GetDataByID(item.itemName)?.itemIntro ?? "";
        playerHaveNum.Content =
            string.Format(Localizer.GetLocalization("UIPlayerItem", "HaveNumFormat"), Player.playerItems.GetValueOrDefault(item.itemName)?.itemNum ?? 0);
        return true;
    }
}
