/*
 * Turns the slots of one tab into views on a grid, and tells the caller which of them are in view.
 * SetContent is the way in: it clears the old views, stores the slots and the tab, applies the
 * layout if the tab is new, then builds the event look, the views and the header, and ends with
 * OnScroll. The position of a slot in sortedSlots gives its row, so scrolling and visibility are
 * both worked out from that index and the grid's column count.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>The shelves of the chosen tab, with one view for each slot.</summary>
public partial class ShopPanel_RightContent : Component
{
    [Part] private ScrollView scrollRect = null!;
    [Part] private RectTransform contentPanel = null!;
    [Part] private VerticalGroup contentPanelVerticalLayoutGroup = null!;
    [Part] private GridGroup gridLayoutGroup1 = null!;
    [Part] private GridGroup gridLayoutGroup2ForGachaTicket = null!;
    [Part] private Text gachaTicketTitleRegion = null!;
    [Part] private PieceImage shelfPattern = null!;

    /// <summary>
    /// Holds the views in the order of sortedSlots, followed on the daily tab by the locked cells.
    /// It can therefore be longer than sortedSlots.
    /// </summary>
    [NotCopied] private readonly List<ShopSlotBase> shopslotList = [];
    [NotCopied] private readonly List<PieceImage> shelves = [];
    [NotCopied] private List<ShopSlotDBEntity> sortedSlots = [];
    [NotCopied] private ShopMainGroupExcelEntity? showingShopMainGroup;
    [NotCopied] private Action<IEnumerable<ShopSlotDBEntity>>? nowSeeFunction;
    /// <summary>
    /// Lasts for one fill: CreateAllShopSlots clears it after its loop.
    /// </summary>
    [NotCopied] private bool isFakeSlot;

    private bool IsDaily => showingShopMainGroup?.shopMainGroupId == ShopPanel.DailyTab;

    private float RowHeight => gridLayoutGroup1.CellSize.Y + gridLayoutGroup1.Gap.Y;

    public ShopMainGroupExcelEntity? GetShowingShopMainGroup() => showingShopMainGroup;

    public int GetSlotListCount() => shopslotList.Count;

    /// <summary>
    /// Views without a slot are skipped, so a null ID can't match one of them.
    /// </summary>
    public ShopSlotBase? GetSlotBaseByExcelGroupID(string? excelGroupID) =>
        shopslotList.Find(view => view.GetSlot is { } slot && slot.excelGroupId == excelGroupID);

    /// <summary>The next fill hides the newcomer bonus, for <see cref="PlayerItemAnim"/> to reveal it.</summary>
    public void SetFakeSlotData() => isFakeSlot = true;

    /// <summary>
    /// An index out of range, or a view of another kind, is ignored.
    /// </summary>
    public void PlayerItemAnim(int index)
    {
        if (shopslotList.ElementAtOrDefault(index) is SingleShopItem cell) cell.FlashAnimStart();
    }

    /// <param name="onSeen">Gets the slots that are in view, after the fill and whenever the player scrolls.</param>
    /// <param name="forceSet">Fills the shelves also if they show that tab already; they keep their scroll position then.</param>
    public void SetContent(
        List<ShopSlotDBEntity> slots, ShopMainGroupExcelEntity tab, ShopSlotPressed onPress, Action<IEnumerable<ShopSlotDBEntity>> onSeen, bool forceSet)
    {
        // Must be worked out before showingShopMainGroup is overwritten below.
        var isNewTab = tab != showingShopMainGroup;
        if (isNewTab || forceSet)
        {
            ClearContent();
            sortedSlots = slots;
            showingShopMainGroup = tab;
            nowSeeFunction = onSeen;
            // Comes before the views are made, since the shelf count and row height depend on the
            // columns and cell size set here. It also resets the scroll position, which is why a
            // forced refill of the same tab skips it.
            if (isNewTab) SettingGridLayoutGroupAndScrollRect(tab);
            SetShopRightEventUI(tab);
            CreateAllShopSlots(onPress);
            SetHeader(tab);
            UpdateUILayoutAndContentSizeFitter.UpdateNestedUI(contentPanel);
            OnScroll();
        }
        TutorialRuntimeManager.StaticRecheckTutorial();
    }

    public void ClearContent()
    {
        foreach (var view in shopslotList)
        {
            view.Object.Active = false;
            Destroy(view.Object);
        }
        shopslotList.Clear();
    }

    public void OnScroll()
    {
        float top = contentPanel.AnchoredPosition.Y, bottom = top + scrollRect.Object.Rect.Height;
        // A row counts as soon as part of it shows. With 3 columns and a row height of 220, index
        // 7 is in row 2, which spans 440 to 660; a view from 0 to 450 includes it. The filter runs
        // when the receiver enumerates it.
        nowSeeFunction?.Invoke(
            sortedSlots.Where((_, index) => index / gridLayoutGroup1.Columns * RowHeight is var rowTop && rowTop <= bottom && top < rowTop + RowHeight));
    }

    /// <summary>Scrolls as little as it takes to show the first such slot: the view holds two rows.</summary>
    public void ScrollTo(Predicate<ShopSlotDBEntity> isWanted)
    {
        // With 3 columns, index 7 gives row 2, and the content moves by one row so that rows 1 and
        // 2 show. If no slot matches, the index of -1 ends at the top through Math.Max.
        var row = sortedSlots.FindIndex(isWanted) / gridLayoutGroup1.Columns;
        contentPanel.AnchoredPosition = new(0, Math.Max(0, row - 1) * RowHeight);
        OnScroll();
    }

    public void OnClickBuyGachaTicketBtn()
    {
        if (gachaTicketTitleRegion.Object.Active) scrollRect.VerticalPosition = 0;
    }

    private static bool IsTicket(ShopSlotDBEntity slot) => slot.excel?.slotSpecialUIType == EShopSlotSpecialUIType.ShopSlot_RegularGachaTicket;

    private static void Lay(LayoutGroup group, string layoutId, string contentId = "")
    {
        if (ShopRightGridLayoutExcelManager.Instance.GetDataByID(layoutId) is { } layout)
        {
            // The table orders its padding left, right, top, bottom, but the constructor takes
            // left, top, right, bottom.
            var (left, right, top, bottom) = layout.padding;
            group.Alignment = (Alignment)layout.childAlignment;
            group.Padding = new(left, top, right, bottom);
            if (group is GridGroup grid)
            {
                grid.Gap = layout.spacing;
                grid.CellSize = layout.cellSize;
                // At least 1, because the row calculations divide by it.
                grid.Columns = Math.Max(1, layout.constraintCount);
            }
        }
        if (ShopRightContentExcelManager.Instance.GetDataByID(contentId) is not { } place) return;
        var rect = group.Object.Rect;
        rect.Pivot = place.pivot;
        rect.AnchorMin = place.anchorMin;
        rect.AnchorMax = place.anchorMax;
        rect.AnchoredPosition = place.anchoredPosition;
    }

    private void SettingGridLayoutGroupAndScrollRect(ShopMainGroupExcelEntity tab)
    {
        scrollRect.Vertical = tab.canScroll;
        // Stops leftover scrolling from the previous tab from moving the new one.
        scrollRect.Velocity = Vector2.Zero;
        contentPanel.AnchoredPosition = Vector2.Zero;
        Lay(gridLayoutGroup1, tab.layout1SettingID, tab.content1SettingID);
        Lay(gridLayoutGroup2ForGachaTicket, tab.layout2SettingID, tab.content2SettingID);
        Lay(contentPanelVerticalLayoutGroup, tab.verticalLayoutGroupSettingID);
    }

    private void CreateAllShopSlots(ShopSlotPressed onPress)
    {
        foreach (var slot in sortedSlots)
        {
            // A slot without an excel row is shown as a package.
            var view = AddView(
                slot.excel?.slotSpecialUIType ?? EShopSlotSpecialUIType.ShopSlot_Packages, IsTicket(slot) ? gridLayoutGroup2ForGachaTicket : gridLayoutGroup1);
            view.Object.Name = $"{slot.shopMainId}_{slot.sequence}";
            view.Init(onPress);
            view.SetEventUIData(eventUIExcel);
            view.SetData(slot, slot.shopMainId);
            // Comes after SetData, so that the fake look is put on a filled cell. Until the player
            // has the flag, it applies to every fill.
            if (view is SingleShopItem cell && (isFakeSlot || !Player.HasFlag("MentionDiamond"))) cell.SetFakeSlot();
        }
        isFakeSlot = false;
        // The shop of the first slot decides which levels are locked; their cells are added last,
        // so the indexes of real slots don't shift.
        if (IsDaily && Player.GetShopByShopId(sortedSlots[0].shopMainId) is { } daily)
        {
            foreach (var level in ShopSlotContentExcelManager.Instance.GetLockedLevels(daily, Player.playerDBEntity!.AccountLevel))
                AddView(EShopSlotSpecialUIType.ShopSlot_RegularSingle, gridLayoutGroup1).LockItem(level);
        }

        gachaTicketTitleRegion.Content = sortedSlots.Find(IsTicket) is { } ticket
            ? ShopMainExcelManager.Instance.GetDataByID(ticket.shopMainId)!.shopMainTitle
            : "";
        // Tickets lie in their own grid and don't count; locked cells do. The division rounds up:
        // 7 views without tickets in 3 columns give (7 + 2) / 3 = 3 rows.
        int tickets = sortedSlots.Count(IsTicket), rows = (shopslotList.Count - tickets + gridLayoutGroup1.Columns - 1) / gridLayoutGroup1.Columns;
        gachaTicketTitleRegion.Object.Active = gridLayoutGroup2ForGachaTicket.Object.Active = tickets > 0;
        // Without tickets at least two shelves are drawn, even if the tab is nearly empty. Rows
        // count from 1: a gap of 20 and a row height of 220 put the first at 20 + 8 - 220 = -192.
        shelves.Fill(shelfPattern, [.. Enumerable.Range(1, tickets > 0 ? rows : Math.Max(2, rows))], (shelf, row) =>
            shelf.Object.Rect.AnchoredPosition = new(0, gridLayoutGroup1.Gap.Y + 8 - row * RowHeight));
    }

    private ShopSlotBase AddView(EShopSlotSpecialUIType kind, GridGroup grid)
    {
        // The enum member's name is also the prefab's name, so renaming one without the other
        // breaks loading. A tab of type None uses the single item for each slot, whatever its
        // kind.
        var template = StaticDataGetter.LoadShopSlotPrefab(showingShopMainGroup!.slotUIType == EShopShowSlotsType.None ? nameof(SingleShopItem) : $"{kind}");
        shopslotList.Add(SceneObject.Instantiate(template, grid.Transform).GetComponent<ShopSlotBase>()!);
        return shopslotList[^1];
    }
}
