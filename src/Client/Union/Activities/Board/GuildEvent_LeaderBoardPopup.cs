using Engine;
using static ZarnGame.ActivityViews;

namespace ZarnGame;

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
    [NotCopied] private int nowEventID;
    [NotCopied] private int nowPage;

    private static int PageSize => GameDefinitions.Instance.LEADERBOARD_COLUMN_COUNT;

    public static string PeriodOf(UnionActivityDBEntity run) =>
        $"{StaticTimeStringConvertor.ToSimple_MonthToMinute(run.startTime)} ~ {StaticTimeStringConvertor.ToSimple_MonthToMinute(run.EndOfOpeningTime)}";

    public override void OnShow()
    {
        base.OnShow();
        btnPageButtons.changePageCallback = page => SendGetLeaderBoardRequest(nowEventID, page - 1);
        SendGetLeaderBoardRequest(UnionActivityDBEntity.CurrentRun, nowEventID == history.LastOrDefault() ? nowPage : 0);
    }

    public void OnClick_LastEvent() => TurnToRun(-1);

    public void OnClick_NextEvent() => TurnToRun(1);

    public void OnClick_NowEvent() => SendGetLeaderBoardRequest(UnionActivityDBEntity.CurrentRun, 0);

    public void OnClick_ClosePopup() => OverlapUIManager.Instance.ClosePopupDirectly<GuildEvent_LeaderBoardPopup>();

    private void TurnToRun(int step)
    {
        int index = history.IndexOf(nowEventID) + step;
        if (index >= 0 && index < history.Count) SendGetLeaderBoardRequest(history[index], 0);
        else OverlapUIManager.Instance.ShowLifeTimeMessage(ShoppingText("AlreadyLastEvent"), 1);
    }

    private void SendGetLeaderBoardRequest(int activityKey, int page)
    {
        (nowEventID, nowPage) = (activityKey, page);
        (waitingCircle.Active, scroll.Object.Active, topArea.Object.Active, emptyState.Active) = (true, false, false, false);
        loader.Load(activityKey, page * PageSize, Show);
    }

    private void Show(GetUnionActivityInfoResponse info, ShoppingActivityLeaderboardData? board)
    {
        if (this == null) return;
        var unions = board?.unionList ?? [];
        (waitingCircle.Active, emptyState.Active) = (false, unions.Count == 0);
        if (board is not { activityDBEntity: { } run, selfUnionRecord: { } myData }) return;

        (nowEventID, history) = (run.Key, info.historyActivtyTable?.GetValueOrDefault(EUnionActivityType.ShoppingEvent) ?? []);
        (scroll.Object.Active, topArea.Object.Active) = (true, true);
        txtEventName.Content = ShoppingActTargetExcelManager.Instance.GetDataByID(myData.shoppingActivityTargetId)?.itemName ?? "";
        txtEventTime.Content = PeriodOf(run);
        clock.Follow(RunOf(EUnionActivityType.ShoppingEvent) ?? run);
        topArea.SetData(myData, isMe: true, detail);
        allItems.Fill(template, unions, (item, row) => item.SetData(row, IsMine(row), detail));
        btnPageButtons.SetPage(nowPage + 1, (board.totalTreeCount - 1) / PageSize + 1);
        scroll.ShowRow(unions.FindIndex(IsMine), unions.Count);

        bool IsMine(ShoppingActUnionLeaderboardItem row) => row.tinyUnionData?.UnionKey == myData.tinyUnionData?.UnionKey;
    }
}
