/*
 * Shows the ranges of gold, souls and diamonds, the card total and the guaranteed cards of a
 * chest, and confirms its purchase. The base calls Fill when a slot is set, and SendBuyItemRequest
 * when the player confirms. A slot paid with an ad takes a detour: the ad runs first, and
 * ADCallback stores its result in the local client data before it calls the base to send the
 * request.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Confirms a chest, and tells what it holds in the player's arena.</summary>
public class BuyingChestInfoPanel : BuyingSlotPanelBase
{
    /// <summary>
    /// Sets both which rarities are listed and their order. Normal cards are not among them, so a
    /// guarantee of these is not shown.
    /// </summary>
    private static readonly IReadOnlyList<CardRarityType> ListedRarities =
        [CardRarityType.character, CardRarityType.rare, CardRarityType.epic, CardRarityType.legendary];

    [Part] private Text itemNameText = null!;
    [Part] private ShopItemContent_Chest chestItem = null!;
    [Part] private ShopChestAnimationComponent chestAnim = null!;
    [Part] private ShopItem_PriceGroup priceGroup = null!;
    [Part] private Text cashText = null!;
    [Part] private Text soulText = null!;
    [Part] private Text diamondText = null!;
    [Part] private Text totalCards = null!;
    [Part] private SceneObject cashPanel = null!;
    [Part] private SceneObject soulPanel = null!;
    [Part] private SceneObject diamondPanel = null!;
    [Part] private Text atLeastText = null!;
    [Part] private SingleAtLeastCardPre singleAtLeastCardPre = null!;
    [Part] private BuyingChestDescriptionPanel descriptionPanel = null!;

    /// <summary>Says that no ad is ready, where one is needed.</summary>
    [Part] private SceneObject textBehindConfirmButton = null!;

    [NotCopied] private readonly List<SingleAtLeastCardPre> guaranteed = [];

    /// <summary>
    /// True only when the slot costs an ad, its token row exists and demands a real ad, no
    /// exemption applies to the player, and no ad is ready. An unknown token gives false.
    /// </summary>
    private bool IsAdMissing => slot?.paymentType == EShopPayment.Advertisement
        && AdTokenExcelManager.Instance.GetDataByID(slot.paymentStrParam) is { canUseWhenNoAd: false } token
        && AdRules.FindExemption(token, Player) is null && !AdKitIntegrator.Instance.CanShowAd(token.tokenId);

    /// <summary>
    /// Needs a slot, which ConfirmBuying checks before the call.
    /// </summary>
    public override void SendBuyItemRequest()
    {
        if (slot!.paymentType != EShopPayment.Advertisement)
        {
            base.SendBuyItemRequest();
            return;
        }
        // Clears the result of an earlier ad, so that it can't be taken for the result of this
        // one.
        ClientDataController.Instance.clientLocalData.ShopAdReturn = null;
        AdKitIntegrator.Instance.ExecuteADFunction(slot.paymentStrParam, Player, ADCallback);
    }

    public void CompleteBuying() => CancelBuying();

    public override void OnShowAnimationStart()
    {
        base.OnShowAnimationStart();
        chestAnim.FlyIn();
    }

    protected override bool Fill(ShopSlotDBEntity shown)
    {
        var arena = Player.playerDBEntity!.ArenaLV;
        // The chest's contents depend on the arena. Without a chest item, its row or a row for
        // this arena, the popup refuses the slot, and the base then drops it and hides the confirm
        // button.
        if (shown.itemList.Find(static item => item.rewardType == EShopItemType.Chest) is not { ChestRow: { } chest } item
            || ChestInfoExcelManager.Instance.getDataByTypeTier(chest.chestType, arena) is not { } content)
        {
            return false;
        }
        chestItem.Init(item, shown, itemNameText);
        chestItem.SetQuantityText(item.quantity);
        priceGroup.Init(shown);
        cashText.Content = Range(content.minGold, content.maxGold);
        soulText.Content = Range(content.minSoul, content.maxSoul);
        totalCards.Content = Counts.Times(content.totalCard);
        // With a chance below 100 the chest may hold no diamonds, so the range starts at 0: 5 to
        // 10 diamonds at a chance of 40 read "0-10", at 100 "5-10".
        diamondText.Content = Range(content.diamondChance >= 100 ? content.minDiamond : 0, content.maxDiamond);
        cashPanel.Active = content.maxGold > 0;
        soulPanel.Active = content.maxSoul > 0;
        diamondPanel.Active = content is { diamondChance: > 0, maxDiamond: > 0 };

        var counts = content.GuaranteedCards(chest.CardTier(arena));
        // Only rarities with an entry in the counts get a line, so the lookup of counts[rarity]
        // can't miss.
        guaranteed.Fill(singleAtLeastCardPre, [.. ListedRarities.Where(counts.ContainsKey)], (entry, rarity) => entry.Init(rarity, counts[rarity]));
        atLeastText.Object.Active = ListedRarities.Any(counts.ContainsKey);
        descriptionPanel.SetData(content, ShopItemContent_Chest.TimedShopOf(shown)?.infoDescription);
        return true;

        static string Range(int least, int most) => least == most ? $"{least}" : $"{least}-{most}";
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        // Checked on each frame, because an ad may become ready or run out while the popup is
        // open.
        if (IsShow) textBehindConfirmButton.Active = IsAdMissing;
    }

    private void ADCallback(EAdHandleResultType resultType, RewardedAdRecordDBEntity? adRecord, bool isRewarded)
    {
        // Stored before the request goes out, so that the result is in place when the buyer's
        // callback runs.
        ClientDataController.Instance.clientLocalData.ShopAdReturn = new(resultType, adRecord, isRewarded);
        base.SendBuyItemRequest();
    }
}
