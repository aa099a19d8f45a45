/*
 * Fetches the first page of the currently listed boards each time the panel is shown, and lets the
 * player go from category to tab to board. The answer is stripped of boards without an excel row,
 * categories with nothing to show are left out, and the rest is stored in the board view before
 * the first category is opened. From there control runs in one line: OnClick_Category fills the
 * tabs from periods and picks one, and OnClickTag shows that board with its dates.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The general boards that are shown now: a button for each category, a tab for each of its boards, and the chosen board with its clock.</summary>
public class GeneralLeaderboardPanel : UIPanelBase
{
    private const string Category = "LeaderboardDisplay";

    [Part] private SceneObject content = null!;
    [Part] private SceneObject noContent = null!;
    [Part] private SceneObject waiting = null!;
    [Part] private CategoryButtonUI categoryPattern = null!;
    [Part] private TabButtonInUnion tabPattern = null!;
    [Part] private GeneralBoardView board = null!;
    [Part] private CountDownClockUI clockUI = null!;
    [Part] private PointerDonwAndPointerUp infoButton = null!;
    [Part] private SceneObject descriptionRegion = null!;
    [Part] private Text displayTimeText = null!;
    [Part] private Text workTimeText = null!;
    [NotCopied] private readonly List<CategoryButtonUI> categoryButtons = [];
    [NotCopied] private readonly List<TabButtonInUnion> tabs = [];

    /// <summary>The periods of the boards that the server has answered with, by board id.</summary>
    [NotCopied] private Dictionary<string, LeaderBoardGeneral_MainDBEntity> periods = [];

    public override void OnShow()
    {
        base.OnShow();
        Screens.HideAllUIBase<UIBarBase>();
        RequestBoards();
    }

    public override void OnPress_SmartphonePrev() => OnClick_Close();

    public void OnClick_Close() => Screens.ShowPanel<MainPanel>();

    public void OnClick_Info() => GeneralLeaderboardInfoPopup.Open(board.currentLeaderboard);

    protected override void OnCreated() => infoButton.InitCallBacks(() => descriptionRegion.Active = true, () => descriptionRegion.Active = false);

    private void RequestBoards()
    {
        waiting.Active = true;
        content.Active = false;
        noContent.Active = false;
        descriptionRegion.Active = false;
        var ids = LeaderboardDisplayExcelManager.Instance.GetCurrentListLeaderboardID(TimeControl.GetNowTime());
        new GeneralLeaderboardRequestHandler(ids, OnShowLeaderboardResponseCallback, [0], [GeneralBoardView.PageSize]).Send();
    }

    private void OnShowLeaderboardResponseCallback(GeneralLeaderboardResponse response)
    {
        if (this == null) return;
        // Later steps read excel without a null check, so boards lacking it must go here.
        var boards = (response.leaderboardData ?? []).Where(static entry => entry.Value.mainDBEntity?.excel is not null).ToDictionary();
        periods = boards.ToDictionary(static entry => entry.Key, static entry => entry.Value.mainDBEntity!);
        // A category stays if at least one of its boards was answered and, for the HasRecord type,
        // that same board holds an own row. With board A lacking an own row and board B having
        // one, it stays because of B.
        var categories = LeaderboardDisplayExcelManager.Instance.GetList().FindAll(category => category.leaderboardIDs.Exists(id =>
            boards.TryGetValue(id, out var data) && (category.viewerType != EGeneralLeaderBoardViewerType.HasRecord || data.myItem is not null)));
        waiting.Active = false;
        content.Active = categories.Count > 0;
        noContent.Active = categories.Count == 0;
        if (categories.Count == 0) return;

        // Must precede the first click, so that the view finds page 0 in its cache and need not
        // ask a second time.
        board.Store(boards);
        categoryButtons.Fill(categoryPattern, categories, (button, category) =>
            button.Init(() => OnClick_Category(button, category), category.GetLocalization(), category.buttonUI_ID));
        OnClick_Category(categoryButtons[0], categories[0]);
    }

    /// <summary>Opens the category's first board that counts now, or else its first.</summary>
    private void OnClick_Category(CategoryButtonUI chosen, LeaderboardDisplayExcelEntity category)
    {
        categoryButtons.ForEach(button => button.Toggle(button == chosen));
        // Keeps the category's order. It cannot be empty, because a category is listed only if one
        // of its boards is in periods.
        var shown = category.leaderboardIDs.FindAll(periods.ContainsKey).ConvertAll(id => periods[id]);
        tabs.Fill(tabPattern, shown, (tab, period) => tab.Init(_ => OnClickTag(tab, period), period.excel!.GetLocalization(), period.excel.tabIconImage));
        // FindIndex gives -1 when no board is in its work time, and Max turns that into tab 0.
        var first = Math.Max(0, shown.FindIndex(static period => period.IsInWorkTime(TimeControl.GetNowTime())));
        // Tabs are filled one for one from shown, so one index serves both.
        OnClickTag(tabs[first], shown[first]);
    }

    private void OnClickTag(TabButtonInUnion chosen, LeaderBoardGeneral_MainDBEntity period)
    {
        tabs.ForEach(tab => tab.Toggle(tab == chosen));
        board.ShowLeaderboardOnPage(period.excelId, 0);
        clockUI.SetActivity(period);
        displayTimeText.Content = Localizer.GetLocalization(Category, "DisplayDate") + period.display_finish_time.GetFormatedTime();
        workTimeText.Content =
            $"{Localizer.GetLocalization(Category, "WorkDate")}{period.work_start_time.GetFormatedTime()} ~ {period.work_finish_time.GetFormatedTime()}";
    }
}
