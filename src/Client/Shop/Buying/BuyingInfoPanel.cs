/*
 * Confirms a slot that holds exactly one item, and can play the effects of the purchase while it
 * stays open. Fill prepares the item and resets the card animation; the buyer calls CompleteBuying
 * afterwards.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Confirms a slot of one item.</summary>
public class BuyingInfoPanel : BuyingSlotPanelBase
{
    [Part] public SingleShopItem singleShopItem = null!;
    [Part] private Text titleText = null!;
    [Part] private Text itemDesc = null!;
    public ShopBuyingCardAnimationComponent? buyingCardAnim;

    /// <summary>
    /// The slot's only item; null if the slot was refused or its purchase has been completed.
    /// CompleteBuying relies on this to run once per Fill.
    /// </summary>
    [NotCopied] private ShopSlotItemDBEntity? item;

    /// <summary>For a buyer that keeps the popup open after the purchase. A second call does nothing.</summary>
    public void CompleteBuying()
    {
        if (item is null || slot is null) return;
        singleShopItem.SetBoughtEffect();
        if (buyingCardAnim != null && item.TryGetItemCardRarity(out var rarity)) buyingCardAnim.TriggerGettingCardEffect(rarity);
        // Hidden because the popup stays open and would otherwise let the player confirm the same
        // slot again.
        confirmButton.Active = false;
        ConnectionController.Instance.UpdatePlayerStat(FinalRewardData.GetFinalRewardFromShopItemDBEntityLists(slot), true, singleShopItem.Transform.Position);
        item = null;
    }

    protected override bool Fill(ShopSlotDBEntity shown)
    {
        item = shown.itemList is [var only] ? only : null;
        if (item is null) return false;
        titleText.Content = QuestionFor(shown);
        singleShopItem.Init(ShopItemInfo.Show);
        singleShopItem.SetPartialData(shown, shopId);
        itemDesc.Content = Localizer.GetLocalization("ShopItemHint", $"{item.rewardType}");
        if (buyingCardAnim != null) buyingCardAnim.InitImageMaterial();
        return true;
    }
}
