/*
 * Shows the payment rewards of one tab at a time and lets the player claim them. Init stores the
 * opener's callback and selects the total tab; each tab click sets shownType and calls Refresh,
 * which rebuilds texts, red hints and rows from the current player data. A successful claim comes
 * back through OnClaimed, which refreshes again and tells the opener.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The rewards for what the player has paid so far, on one tab for all products and one for diamond packs.</summary>
public class AccumulatedPaymentRewardPopup : UIPopupBase
{
    public const string Category = "UIAccumulatedPayRewardPanel";

    [Part] private ItemInAccumualtedRewardPop singleItem = null!;
    [Part] private Text accumulatedPayText = null!;
    [Part] private Text accumulatedPayTimeText = null!;
    [Part] private Text descriptionText = null!;
    [Part] private TabButtonInUnion totalTab = null!;
    [Part] private TabButtonInUnion diamondTab = null!;
    /// <summary>
    /// Index 0 belongs to the total tab and index 1 to the diamond tab, so the order set in the
    /// scene matters.
    /// </summary>
    [Part] private List<SceneObject> openMarks = [];
    [Part] private ScrollView scroll = null!;
    [Part] private RectTransform AccumulatedPay = null!;

    [NotCopied] private readonly List<ItemInAccumualtedRewardPop> itemPool = [];
    [NotCopied] private Action? updateRedHintCallBack;
    [NotCopied] private EAccumulatedType shownType;

    private static AccumulatePayExcelManager Table => AccumulatePayExcelManager.Instance;

    public void Init(Action? updateRedHintCallBack)
    {
        this.updateRedHintCallBack = updateRedHintCallBack;
        totalTab.Init(OnClickTab, Localizer.GetLocalization(Category, "TotalTag"), null);
        diamondTab.Init(OnClickTab, Localizer.GetLocalization(Category, "DiamondTag"), null);
        OnClickTab(totalTab);
    }

    public void OnClickTab(TabButtonInUnion tab)
    {
        shownType = tab == totalTab ? EAccumulatedType.PayForAny : EAccumulatedType.PayForDiamond;
        // The inner assignment gives the mark and the tab the same state, so they cannot disagree.
        totalTab.Toggle(openMarks[0].Active = tab == totalTab);
        diamondTab.Toggle(openMarks[1].Active = tab == diamondTab);
        Refresh();
    }

    public void Refresh()
    {
        var isTotal = shownType == EAccumulatedType.PayForAny;
        accumulatedPayText.Content = $"{ProgressOf(isTotal ? EMissionChainType.CumulatedPayAmount : EMissionChainType.CumulatedDiamondPayAmount)}";
        accumulatedPayTimeText.Content = $"{ProgressOf(isTotal ? EMissionChainType.CumulatedPayTime : EMissionChainType.CumulatedDiamondPayTime)}";
        descriptionText.Content = Localizer.GetLocalization(Category, isTotal ? "BoughtDesText" : "DiamondPay");
        // A hint appears only on the tab that is not shown, pointing the player to rewards waiting
        // there.
        totalTab.UpdateRedHint(!isTotal && Table.HasRewardToReceive(EAccumulatedType.PayForAny, Player));
        diamondTab.UpdateRedHint(isTotal && Table.HasRewardToReceive(EAccumulatedType.PayForDiamond, Player));
        // A row is hidden until the row named by its reachShowID is reached; if that id has no
        // row, it is shown at once. With a predecessor requiring 100, it is missing at 99 and
        // appears at 100.
        ShowRows(Table.GetListByPayType(shownType)?.FindAll(static row => Table.GetDataByID(row.reachShowID) is not { } before || IsReached(before)) ?? []);
    }

    public void Onclick_ClosePop() => this.CloseAndRun(null);

    public void OnClick_AccumulatedPay() =>
        ShopPanel.Explain(AccumulatedPay, Localizer.GetLocalization("UIResourceBar", "RestoreNumDesc"), EShowDirection.Vertical);

    /// <summary>
    /// A chain the player has not begun counts as 0.
    /// </summary>
    private static int ProgressOf(EMissionChainType chain) => Player.missionChain?.GetValueOrDefault(chain)?.NowProgress ?? 0;

    /// <summary>
    /// Progress is read from the row's own counting chain, and meeting the requirement exactly is
    /// enough.
    /// </summary>
    private static bool IsReached(AccumulatePayExcelEntity row) => ProgressOf(row.CountingChain) >= row.RequireProgress;

    private static bool IsClaimed(AccumulatePayExcelEntity row) => Player.playerReceiveAccumulatePayRecord?.ContainsKey(row.id) == true;

    /// <summary>Begins at the first row that can be claimed, else at the first one still to reach.</summary>
    private void ShowRows(List<AccumulatePayExcelEntity> rows)
    {
        itemPool.Fill(singleItem, rows, (item, row) => item.Init(row, IsClaimed(row), IsReached(row), OnClaimed));
        var claimable = rows.FindIndex(static row => IsReached(row) && !IsClaimed(row));
        // The index found in rows is used in itemPool, so the pool must keep the order of the
        // rows. With a claimed, a reached and an unreached row, index 1 is shown; once that is
        // claimed, index 2. If all are claimed, FindIndex gives -1 and ShowRow receives null.
        scroll.ShowRow(itemPool.ElementAtOrDefault(claimable >= 0 ? claimable : rows.FindIndex(static row => !IsClaimed(row))));
    }

    private void OnClaimed()
    {
        // The answer to a claim may arrive after the popup is gone. Its rows are then left alone,
        // but the opener's red hint is still updated.
        if (this != null) Refresh();
        updateRedHintCallBack?.Invoke();
    }
}
