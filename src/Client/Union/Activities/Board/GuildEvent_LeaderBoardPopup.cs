/*
 * Shows the ranking of one run, a page at a time. A request notes the wanted run and page, hides
 * the content behind the waiting circle and goes through the loader, whose answer brings the list
 * of runs and the board together. Show then fills the header, the own union's row and the page.
 * The buttons for earlier and later runs step through history from nowEventID, so that field has
 * to hold a real key by then.
 */
using Engine;
using static ZarnGame.Client.ActivityViews;

namespace ZarnGame.Client;

/// <summary>The board of unions in the shopping event, page by page, for the current run or an earlier one.</summary>
public class GuildEvent_LeaderBoardPopup : LeaderBoardPopupBase
{
    [Part] public Text txtEventName = null!;
    [Part] public Text txtEventTime = null!;
    [Part] public CountDownClockUI clock = null!;
    [Part] public GuildEvent_LeaderBoardPopupItem topArea = null!;
    [Part] public GuildEvent_LeaderBoardPopupItem template = null!;
    [Part] public ScrollView scroll = null!;
    [Part] public PageButtonUI btnPageButtons = null!;
    [Part] public SceneObject waitingCircle = null!;
    [Part] public SceneObject emptyState = null!;
    [Part] public GuildEvent_LeaderBoardDetail detail = null!;

    [NotCopied] private readonly List<GuildEvent_LeaderBoardPopupItem> allItems = [];
    [NotCopied] private readonly ShoppingRunLoader loader = new();
    /// <summary>The keys of all runs, the oldest first.</summary>
    [NotCopied] private List<int> history = [];
    /// <summary>
    /// The rows of the last answer as they came. SetItemData cuts its pages from here, so its page
    /// index counts from the start of this list.
    /// </summary>
    [NotCopied] private List<ShoppingActUnionLeaderboardItem> allDatas = [];
    [NotCopied] private int myUnionKey;
    /// <summary>
    /// A request for the current run first puts the CurrentRun marker here. Show replaces it with
    /// the run's own key, which TurnToRun can find in history.
    /// </summary>
    [NotCopied] private int nowEventID;
    [NotCopied] private int nowPage;

    private static int PageSize => GameDefinitions.Instance.LEADERBOARD_COLUMN_COUNT;

    public static string PeriodOf(UnionActivityDBEntity run) => StaticTimeStringConvertor.ToSimpleSpan(run.startTime, run.EndOfOpeningTime);

    public override void OnShow()
    {
        base.OnShow();
        // The buttons count pages from 1 and nowPage from 0. With 20 rows a page, button 3 asks
        // for page 2, which starts at index 40.
        btnPageButtons.changePageCallback = page => SendGetLeaderBoardRequest(nowEventID, page - 1);
        // At the first opening history is empty, so LastOrDefault gives 0 and equals the untouched
        // nowEventID, which lets the page from SetData through. After a look at an earlier run the
        // board starts at page 0.
        SendGetLeaderBoardRequest(UnionActivityDBEntity.CurrentRun, nowEventID == history.LastOrDefault() ? nowPage : 0);
    }

    /// <summary>Makes the next showing of the current run begin on the page of the own union.</summary>
    public void SetData(ShoppingActivityLeaderboardData board) => nowPage = Math.Max(0, board.selfUnionRecord?.rank - 1 ?? 0) / PageSize;

    /// <summary>Shows a board that the caller has fetched.</summary>
    public void GetLastEventCallBack(GetUnionShopActLeaderboardResponse response) => Show(response.shoppingActivityLeaderboardData);

    /// <summary>Turns to a page without a request, for an answer that held the whole board.</summary>
    public void SetItemData(int page)
    {
        nowPage = page;
        ShowRows([.. allDatas.Skip(page * PageSize).Take(PageSize)], allDatas.Count);
    }

    public void OnClick_LastEvent() => TurnToRun(-1);

    public void OnClick_NextEvent() => TurnToRun(1);

    public void OnClick_NowEvent() => SendGetLeaderBoardRequest(UnionActivityDBEntity.CurrentRun, 0);

    public void OnClick_ClosePopup() => Screens.ClosePopupDirectly<GuildEvent_LeaderBoardPopup>();

    private void TurnToRun(int step)
    {
        // Until the board is there, it isn't known which run is next to it.
        if (waitingCircle.Active) return;
        // With the runs [3, 5, 8] and 5 on show, a step of -1 leads to 3 and a step of 1 to 8. One
        // more step from 8 gives index 3, which is out of range and brings the message.
        var index = history.IndexOf(nowEventID) + step;
        if (index >= 0 && index < history.Count) SendGetLeaderBoardRequest(history[index], 0);
        else Screens.ShowLifeTimeMessage(ShoppingText("AlreadyLastEvent"));
    }

    private void SendGetLeaderBoardRequest(int activityKey, int page)
    {
        nowEventID = activityKey;
        nowPage = page;
        waitingCircle.Active = true;
        scroll.Object.Active = false;
        topArea.Object.Active = false;
        emptyState.Active = false;
        loader.Load(activityKey, page * PageSize, (info, board) =>
        {
            history = info.historyActivtyTable?.GetValueOrDefault(EUnionActivityType.ShoppingEvent) ?? [];
            if (this != null) Show(board);
        });
    }

    private void Show(ShoppingActivityLeaderboardData? board)
    {
        allDatas = board?.unionList ?? [];
        waitingCircle.Active = false;
        emptyState.Active = allDatas.Count == 0;
        // Without a run or an own record the header isn't filled, and after a request the list and
        // the top row stay hidden.
        if (board is not { activityDBEntity: { } run, selfUnionRecord: { } myData }) return;

        nowEventID = run.Key;
        // Minus 1 stands for no union. A row without union data compares as null, so it doesn't
        // count as the own one even then.
        myUnionKey = myData.tinyUnionData?.UnionKey ?? -1;
        scroll.Object.Active = true;
        topArea.Object.Active = true;
        txtEventName.Content = ShoppingActTargetExcelManager.Instance.GetDataByID(myData.shoppingActivityTargetId)?.itemName ?? "";
        txtEventTime.Content = PeriodOf(run);
        // The clock follows the current run even while an earlier one is on show, which is used
        // only if there is no current run.
        clock.Follow(RunOf(EUnionActivityType.ShoppingEvent) ?? run);
        topArea.SetData(myData, isMe: true, detail);
        ShowRows(allDatas, board.totalTreeCount);
    }

    private void ShowRows(List<ShoppingActUnionLeaderboardItem> unions, int totalCount)
    {
        allItems.Fill(template, unions, (item, row) => item.SetData(row, IsMine(row), detail));
        // With 20 rows a page, 40 unions give 39 / 20 + 1 = 2 pages and 41 give 3. For 0 unions,
        // -1 / 20 is cut to 0, so one page remains.
        btnPageButtons.SetPage(nowPage + 1, (totalCount - 1) / PageSize + 1);
        // FindIndex gives -1 if the own union isn't on this page, and ElementAtOrDefault turns
        // that into null instead of throwing.
        scroll.ShowRow(allItems.ElementAtOrDefault(unions.FindIndex(IsMine)));

        bool IsMine(ShoppingActUnionLeaderboardItem row) => row.tinyUnionData?.UnionKey == myUnionKey;
    }
}
