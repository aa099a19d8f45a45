/*
 * Fills a block from one shop: SetData stores the shop, lays out its slots, then writes texts,
 * colours and remaining time from the shop's table row. Subclasses change single steps by
 * overriding SetSingleItems, SetColor, SetTimeCountingText or ShowFadeInAnimation. Slot views are
 * pooled in shopslotList, hidden by CloseAllSlot and shown again by ShowView.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>One shop as a block of its own: title, remaining time, description and a grid of slots in two rows.</summary>
[NeedsRect]
public class ShopSubPanel : Component
{
    [Part] public Text descriptionText = null!;
    [Part] public Text titleText = null!;
    [Part] public Text timeCountingText = null!;
    [Part] public Transform shopListParent = null!;
    [Part] public Graphic bg = null!;
    [Part] public Graphic titleBg = null!;
    [Part] public Graphic frame = null!;
    [Part] public SceneObject timeCountRegion = null!;
    public RectTransform? infoRectTransform;

    [NotCopied] public Action? onClickFortuneChest;
    [NotCopied] protected readonly List<ShopSlotBase> shopslotList = [];
    [NotCopied] protected ShopMainDBEntity shopMain = new();

    /// <summary>
    /// Compares the shops given to SetData; a panel not yet filled compares with an empty shop.
    /// </summary>
    public static int SortByShopMainSequence(ShopSubPanel x, ShopSubPanel y) => x.shopMain.sequnce.CompareTo(y.shopMain.sequnce);

    public void SetData(ShopMainDBEntity shopMain, ShopSlotPressed? callback, SceneObject singleItemPrefab)
    {
        this.shopMain = shopMain;
        Object.Name = $"{shopMain.shopType}";
        Object.Active = true;
        SetSingleItems(callback, singleItemPrefab);
        // Rounds up to keep two rows: 5 views give 3 columns, 6 also give 3. It has to follow
        // SetSingleItems, which may add views.
        if (shopListParent.GetComponent<GridGroup>() is { } grid) grid.Columns = (shopslotList.Count + 1) / 2;
        // Without a table row the slots are still filled, but texts, colours and time keep what
        // they had.
        if (shopMain.ShopMainExcel is not { } row) return;

        titleText.Content = row.shopMainTitle;
        descriptionText.Content = ShopText.IsSet(row.infoDescription) ? row.infoDescription : "";
        if (ShopMainColorExcelManager.Instance.GetDataByID(row.shopMainColorId) is { } colors) SetColor(colors);
        timeCountRegion.Active = row.needShowTimeCounting;
        // Comes after Object.Active was set to true, because this step may hide the whole block
        // again.
        if (row.needShowTimeCounting) SetTimeCountingText();
        ShowFadeInAnimation();
    }

    public void Onclick_ShowInfoDescription()
    {
        if (infoRectTransform != null) ShopPanel.ShowInfoDescription(shopMain.shopId, infoRectTransform);
    }

    public void ClickFortuneChest() => onClickFortuneChest?.Invoke();

    public virtual void CloseAllSlot() => shopslotList.ForEach(static view => view.Object.Active = false);

    /// <summary>
    /// A colour that can't be parsed leaves the graphic as it was.
    /// </summary>
    protected static void Paint(Graphic graphic, string color)
    {
        if (TextColor.TryParse(color, out var parsed)) graphic.Color = parsed;
    }

    /// <summary>
    /// Hides all views first, so that those beyond the new number of slots stay hidden. The index
    /// is the place in the sorted order, not the sequence itself: sequences 2, 5 and 9 use views 0,
    /// 1 and 2.
    /// </summary>
    protected virtual void SetSingleItems(ShopSlotPressed? callback, SceneObject singleItemPrefab)
    {
        CloseAllSlot();
        foreach (var (index, slot) in shopMain.slotTable.Values.OrderBy(static slot => slot.sequence).Index())
        {
            var view = ShowView(index, singleItemPrefab);
            // Set before SetData because ShopSlotBase.CanBuy finds the slot's shop through it.
            slot.shopMainId = shopMain.shopId;
            view.Init(callback);
            view.SetData(slot, shopMain.shopId);
        }
    }

    protected virtual void SetColor(ShopMainColorExcelEntity colors)
    {
        Paint(bg, colors.ShopChestAreaPanelColor);
        Paint(titleBg, colors.ShopChestTitlePanelColor);
        Paint(frame, colors.ShopChestAreaFrameColor);
    }

    /// <summary>
    /// Hides the block when its shop is outside its time; called only for shops whose row asks for
    /// a countdown.
    /// </summary>
    protected virtual void SetTimeCountingText()
    {
        Object.Active = shopMain.isInShowedTime;
        timeCountingText.Content = ShopText.Of("EndTimeFormat", shopMain.GetRemainTimeText());
    }

    protected virtual void ShowFadeInAnimation() { }

    /// <summary>Views are kept for the next fill.</summary>
    protected ShopSlotBase ShowView(int index, SceneObject singleItemPrefab)
    {
        while (shopslotList.Count <= index) shopslotList.Add(SceneObject.Instantiate(singleItemPrefab, shopListParent).GetComponent<ShopSlotBase>()!);
        // A kept view may have been hidden by CloseAllSlot.
        shopslotList[index].Object.Active = true;
        return shopslotList[index];
    }
}

public class ShopSub_RegularCashPanel : ShopSubPanel;

public class ShopSub_RegularDiamondPanel : ShopSubPanel;

public class ShopSub_RegularEmojiPanel : ShopSubPanel;

public class ShopSub_RegularSoulPanel : ShopSubPanel;
