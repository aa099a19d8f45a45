/*
 * Fills the part of the shop that surrounds the shelves, for the tab that SetContent has stored.
 * SetShopRightEventUI picks the event row and the pictures before the slot views are made, because
 * each view is handed that row; SetHeader runs after them and reads sortedSlots to choose the
 * button, the ticket bars and the timer. From then on OnFrame only rewrites the text of the stored
 * timer, so another end time needs another SetContent.
 */
using Engine;

namespace ZarnGame.Client;

// What hangs on the awning: the countdown, the refresh button, the gacha bars, and an event's banner.
public partial class ShopPanel_RightContent
{
    [Part] private SceneObject refreshTimeObj = null!;
    [Part] private Text refreshTimeText = null!;
    [Part] private ButtonAnimationComponent dailyRefreshBtn = null!;
    [Part] private Text dailyRefreshTxt = null!;
    [Part] private SceneObject normalGachaPart = null!;
    [Part] private UI_ScrollingNumber gachaTicketText = null!;
    [Part] private ShopPanel_RightContent_PartyGachaInfo partyGachaInfo = null!;
    [Part] private Image bgImage = null!;
    [Part] private Image frameImage = null!;
    [Part] private SceneObject eventBannerPanel = null!;
    [Part] private Image bannerImage = null!;
    [Part] private Image decoImage1 = null!;
    [Part] private Text eventTitle = null!;
    [Part] private RectTransform EventPlayerItemBar = null!;
    [Part] private Image eventItemImage = null!;
    [Part] private Text eventItemNumText = null!;

    [NotCopied] private readonly Countdown countdown = new();
    /// <summary>
    /// Null on a tab without an event row. The default look is never stored here, so the banner
    /// stays hidden and the slot views get null.
    /// </summary>
    [NotCopied] private ShopRightEventUIExcelEntity? eventUIExcel;
    [NotCopied] private (string Format, DateTime End)? timer;

    /// <summary>Where received tickets fly to; <c>null</c> unless the tab shows some.</summary>
    public Transform? TicketCounter =>
        partyGachaInfo.Object.Active ? partyGachaInfo.GetTicketImageTrans() : normalGachaPart.Active ? gachaTicketText.Transform : null;

    private PlayerItemExcelEntity? EventItem => PlayerItemExcelManager.Instance.GetDataByID(eventUIExcel?.eventItemID ?? "");

    public void OnClick_Refresh() => GetComponentInParent<ShopPanel>()!.UpdateRefreshableItem();

    public void OnClickEventPlayerItemBar() => ShopPanel.Explain(EventPlayerItemBar, EventItem?.itemIntro ?? "", EShowDirection.Vertical);

    /// <summary>Rolls the ticket counts to what the player has now.</summary>
    public void UpdateTickets()
    {
        if (normalGachaPart.Active) gachaTicketText.SetNumber(Player.playerDBEntity!.AccountGachaTicket);
        if (partyGachaInfo.Object.Active) partyGachaInfo.RefreshGachaNum(shouldJumpNumberText: true);
    }

    protected override void OnFrame() => UpdateRefreshTime();

    private static void TryLoadShopRightImg(Image image, string? fileName)
    {
        image.Sprite = ShopText.IsSet(fileName) ? StaticDataGetter.LoadSpriteInAtlas("Sprite/ShopRight/", fileName!) : null;
        // A missing name and a sprite that can't be loaded both hide the image, so no empty frame
        // is drawn.
        image.Object.Active = image.Sprite != null;
    }

    private void SetShopRightEventUI(ShopMainGroupExcelEntity tab)
    {
        eventUIExcel = ShopRightEventUIExcelManager.Instance.GetDataByID(tab.eventSettingID);
        // The default row lends only its background and frame; everything below the early return
        // needs a real event.
        var look = eventUIExcel ?? ShopRightEventUIExcelManager.Instance.GetDataByID("default");
        TryLoadShopRightImg(bgImage, look?.bgImage);
        TryLoadShopRightImg(frameImage, look?.frameImage);
        eventBannerPanel.Active = eventUIExcel is not null;
        if (eventUIExcel is null) return;

        TryLoadShopRightImg(bannerImage, eventUIExcel.bannerImage);
        TryLoadShopRightImg(decoImage1, eventUIExcel.decoImage1);
        eventTitle.Content = eventUIExcel.shopMainGroupTitle;
        if (TextColor.TryParse(eventUIExcel.titleColor, out var color)) eventTitle.Color = color;
        if (TextColor.TryParse(eventUIExcel.titleShadowColor, out var shadow) && eventTitle.GetComponent<TestUIOutline>() is { } outline)
            outline.ShadowColor = shadow;
        EventPlayerItemBar.Object.Active = EventItem is not null;
        if (EventItem is not { } item) return;
        eventItemImage.Sprite = StaticDataGetter.LoadConsumableImg(item.itemImage);
        eventItemNumText.Content = $"{Player.playerItems.GetValueOrDefault(item.itemID)?.itemNum ?? 0}";
    }

    private void SetHeader(ShopMainGroupExcelEntity tab)
    {
        dailyRefreshBtn.Object.Active = IsDaily && sortedSlots.Count > 1;
        // With a limit of 3, a count of 2 still allows a refresh and a count of 3 doesn't. The
        // button takes presses in both cases; only its look and label change.
        var hasRefresh = Player.AdRefreshShopCount < GameDefinitions.Instance.SHOP_CAN_UPDATE_BY_AD_COUNT;
        dailyRefreshBtn.SetInteractable(true, showInteractable: hasRefresh);
        dailyRefreshTxt.Content = ShopText.Of(hasRefresh ? "Refresh" : "RefreshUsed");
        partyGachaInfo.Object.Active = tab.shopMainGroupId == "MultiplayerGacha";
        if (partyGachaInfo.Object.Active) partyGachaInfo.RefreshGachaNum(shouldJumpNumberText: false);
        // Depends on the party bar having been switched just above: at most one of the two ticket
        // bars is active, and TicketCounter relies on that to pick the target.
        normalGachaPart.Active = tab.slotUIType == EShopShowSlotsType.Gacha && !partyGachaInfo.Object.Active;
        gachaTicketText.SetNumberForce(Player.playerDBEntity!.AccountGachaTicket);
        timer = TimerOf(tab);
        UpdateRefreshTime();
    }

    /// <summary>Packages count down by themselves; any other tab counts to the next renewal of one of its shops.</summary>
    private (string, DateTime)? TimerOf(ShopMainGroupExcelEntity tab)
    {
        // The order is the priority: the tab's own end time, then a running newcomer bonus, then
        // the earliest renewal.
        if (tab.haveOpenTime) return ("ShowEventEndTime", tab.endTime);
        if (sortedSlots.Find(static slot => slot.IsNewbieBonusRunning) is { } bonus) return ("ShowBonusTime", bonus.newbieBonusEndTime);
        // Shops that are missing, don't loop or don't show their time are dropped. The cast to a
        // nullable date makes Min return null when none is left, where a plain DateTime would
        // throw. Ends at 10:00 and 14:00 give 10:00.
        var renewal = sortedSlots.Select(static slot => Player.GetShopByShopId(slot.shopMainId))
            .Where(static shop => shop?.ShopMainExcel is { isLooping: true, needShowTimeCounting: true }).Min(static shop => (DateTime?)shop!.endDate);
        return renewal is { } end && tab.slotUIType != EShopShowSlotsType.Packages ? ("ShowRefreshTime", end) : null;
    }

    private void UpdateRefreshTime()
    {
        refreshTimeObj.Active = timer is not null;
        // The pattern matches only if there is a timer, so the text is left alone while its object
        // is hidden.
        if (timer is var (format, end)) refreshTimeText.Content = countdown.TextOf(format, end);
    }
}
