/*
 * Shows one running sale at a time and moves on with each call of Init. Init drops the sales that
 * have ended, hides the whole object if none is left, and otherwise shows the one at nowShowIndex.
 * OnFrame calls Init again with the kept list once the shown sale runs out, so the strip goes on
 * without a new list. A click uses the shop that Init stored last.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A strip over the lobby's shop button that names a running discount or bonus. Each refresh of the lobby moves on to the next one.</summary>
[NeedsRect]
public class Main_ShopButton_PromoteHint : Component
{
    [Part] private Text titleText = null!;
    [Part] private Image promoteIcon = null!;
    [Part] private Text countDownText = null!;

    [NotCopied] private readonly Countdown countdown = new();
    [NotCopied] private List<(ShopMainDBEntity Shop, ShopSlotDBEntity Slot)> slotsThatIsOnSale = [];
    /// <summary>
    /// Where the next Init starts, so one past the sale on show.
    /// </summary>
    [NotCopied] private int nowShowIndex;
    [NotCopied] private ShopMainDBEntity? nowShopMain;
    [NotCopied] private DateTime nowShowEndTime;

    public void Init(List<(ShopMainDBEntity Shop, ShopSlotDBEntity Slot)>? slotsOnSale)
    {
        slotsThatIsOnSale = slotsOnSale?.FindAll(static sale => EndOf(sale.Slot) > TimeControl.GetNowTime()) ?? [];
        var wasShown = Object.Active;
        Object.Active = slotsThatIsOnSale.Count > 0;
        if (!Object.Active) return;

        // The index may lie past the end after a full round or because the list shrank: with two
        // sales it goes 0, 1, then back to 0.
        if (nowShowIndex >= slotsThatIsOnSale.Count) nowShowIndex = 0;
        var (shop, slot) = slotsThatIsOnSale[nowShowIndex++];
        // Compares with the shop shown before, so it must run before nowShopMain is replaced. Two
        // slots of the same shop follow each other without the animation.
        if (Object.ActiveInHierarchy && (!wasShown || shop.shopId != nowShopMain?.shopId)) GetComponent<Animator>()!.SetTrigger("Pop");
        nowShopMain = shop;
        nowShowEndTime = EndOf(slot);
        // Some bonuses last until they are used.
        countDownText.Object.Active = nowShowEndTime < TimeControl.GetNowTime().AddYears(1);
        titleText.Content = slot.excel?.slotPromoteTitle() ?? "";
        // Without a picture for the focus item, the icon keeps its former sprite.
        if (PictureOf(slot.itemList.Find(item => item.itemId == slot.excel?.FocusShopItemID)) is { } picture) promoteIcon.Sprite = picture;
    }

    public void Onclick_Button()
    {
        if (nowShopMain is { } shop) Screens.ShowPanel<ShopPanel>().EnqueueShopAction(new ShopPanelAction_GoToShop(shop.shopId));
    }

    protected override void OnFrame()
    {
        // Init keeps only sales that end later than now, so the one that has just ended drops out
        // here.
        if (TimeControl.GetNowTime() >= nowShowEndTime) Init(slotsThatIsOnSale);
        countDownText.Content = countdown.TextOf("ShowTime", nowShowEndTime);
    }

    /// <summary>
    /// A discount's end time counts before that of a bonus.
    /// </summary>
    private static DateTime EndOf(ShopSlotDBEntity slot) =>
        slot.DiscountedProduct != null ? slot.timeLimitDiscountEndTime : slot.newbieBonusEndTime;

    private static Sprite? PictureOf(ShopSlotItemDBEntity? item) => item?.rewardType switch
    {
        EShopItemType.Money or EShopItemType.Diamond or EShopItemType.Soul or EShopItemType.PlayerItem
            when ShopItemExtendExcelManager.Instance.GetDataByTypeAndQuantity(item.rewardType, item.quantity, item.itemName) is { } look =>
            StaticDataGetter.LoadShopUI(look.itemImageName),
        EShopItemType.CharacterSkin when CharacterModelExcelManager.Instance.GetDataByID(item.itemName) is { } skin =>
            StaticDataGetter.LoadUICardSprite(skin.wholeCharImageName),
        EShopItemType.DiceSkin when CustomDiceExcelManager.Instance.GetDataByID(item.itemName) is { } dice =>
            StaticDataGetter.LoadDiceSkinIcon(dice.DiceIconImage),
        _ => null,
    };
}
