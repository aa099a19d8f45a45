/*
 * Shows one board of the payment event at a time. OnShow builds the tabs and selects
 * PayRank_Accumulate; a tab click works out the page that holds the player's rank, a page button
 * names its page, and both end in the same query. While the query runs, isBlock refuses further
 * clicks and the waiting circle replaces the list. The answer fills the rows, the page buttons and
 * the top area, and stores the player's new rank, from which the next click on that tab finds its
 * page.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>The boards of the payment event: a tab for each, opened at the page of the player's own rank.</summary>
public class PayRank_LeaderBoardPopup : LeaderBoardPopupBase
{
    private const string BoardTexts = "UISingleBattleLeaderBoard";

    /// <summary>Sent with every query and replay request.</summary>
    public int mainKey;
    [Part] private Image titleImage = null!;
    [Part] private TabInLeaderBoard tabPattern = null!;
    [Part] private Text countdownText = null!;
    [Part] private ScrollView list = null!;
    [Part] private PayRank_LeaderBoardPopupItem rowPattern = null!;
    [Part] private SceneObject waitingCircle = null!;
    [Part] private PageButtonUI pageButtons = null!;
    [Part] private PayRank_LeaderBoardTop topArea = null!;
    [NotCopied] private readonly List<TabInLeaderBoard> tabs = [];
    [NotCopied] private readonly List<PayRank_LeaderBoardPopupItem> allItems = [];
    /// <summary>
    /// In the order of the tabs, because the two lists are paired by position.
    /// </summary>
    [NotCopied] private List<PayRankLeaderBoardSubExcelEntity> boards = [];
    [NotCopied] private string leaderBoardTarget = "";
    /// <summary>
    /// The page last asked for, from 0. The callback numbers the page buttons with it.
    /// </summary>
    [NotCopied] private int nowPage;

    /// <summary>A query is waiting for its answer; no other is sent meanwhile.</summary>
    [NotCopied] private bool isBlock;
    /// <summary>
    /// The second for which the countdown was last written; null makes the next frame write it
    /// again.
    /// </summary>
    [NotCopied] private long? shownSeconds;

    private static int PageSize => GameDefinitions.Instance.LEADERBOARD_COLUMN_COUNT;

    public override void OnShow()
    {
        base.OnShow();
        // A popup closed during a query still has the flag set, and the first selection below
        // would be ignored.
        isBlock = false;
        PayRankTexts.Load(titleImage, GameDefinitions.Instance.PAYRANK_LEADERBOARD_TITLE);
        CreateTabs();
        OnClick_SwitchPanelGai(PayRankLeaderBoardSubExcelEntity.PayRank_Accumulate);
    }

    public void OnClick_SwitchPanelGai(string subBoardId)
    {
        var rank = 0;
        // A board missing from the rank dictionary is not opened. Without a dictionary the
        // comparison is null == false, which is false, so the board opens with rank 0.
        if (isBlock || Player.current_PayRankLeaderBoardSelfRankDic?.TryGetValue(subBoardId, out rank) == false) return;
        leaderBoardTarget = subBoardId;
        shownSeconds = null;
        foreach (var (board, tab) in boards.Zip(tabs)) tab.Activate(board.subLeaderBoardID == subBoardId, playSound: false);
        // Ranks count from 1 and pages from 0: with 10 rows a page, rank 20 gives 19 / 10 = page 1
        // and rank 21 gives page 2. Rank 0 is held at page 0.
        OnClick_SwitchPageGai(Math.Max(0, rank - 1) / PageSize);
    }

    /// <param name="page">From 0.</param>
    public void OnClick_SwitchPageGai(int page)
    {
        if (isBlock) return;
        isBlock = true;
        nowPage = page;
        waitingCircle.Active = true;
        list.Object.Active = false;
        pageButtons.Object.Active = false;
        topArea.setLoading();
        new GetLeaderBoardRequestAndResponseHandler(
            ELeaderBoardType.PayRankLeaderBoard, ELeaderBoardTarget.TopPlayers, leaderBoardTarget, mainKey, page * PageSize + 1, PageSize,
            forceContainsMe: true, GetLeaderBoardCallBackGai).Send();
    }

    /// <summary>Shows the ranks within the page, until the next answer.</summary>
    public void OnClick_SwitchToLocalRank()
    {
        allItems.ForEach(static row => row.SwitchToLocalRank());
        topArea.SwitchToLocalRank();
    }

    public void OnClick_Info() => PayRankTexts.ShowInfo(new Vector2(0.88f, 0.75f), onButton: null);

    public void OnClick_ClosePopup() => Screens.ClosePopupDirectly<PayRank_LeaderBoardPopup>();

    protected override void OnCreated() => pageButtons.changePageCallback = page => OnClick_SwitchPageGai(page - 1);

    protected override void OnFrameWhileShown()
    {
        var finishTime = Player.current_PayRankLeaderBoard?.subDataDic.GetValueOrDefault(leaderBoardTarget)?.finishTime ?? default;
        // Floor turns 0.4 seconds left into 0, but 0.4 seconds past the end into -1. There the
        // value stays, so the text for an ended board is written once. A board without data has
        // the default time, far in the past, and counts as ended.
        var seconds = Math.Max(-1, (long)Math.Floor((finishTime - TimeControl.GetNowTime()).TotalSeconds));
        if (seconds == shownSeconds) return;
        shownSeconds = seconds;
        countdownText.Content = seconds < 0
            ? Localizer.GetLocalization(BoardTexts, "OutOfDate")
            : Localizer.GetTextOrName(BoardTexts, "CountingDown", TimeControl.GetTimeFormatShort(TimeSpan.FromSeconds(seconds), showZero: true));
    }

    /// <summary>
    /// Gives -1 if the player is not among the entries; ElementAtOrDefault then makes null of it.
    /// </summary>
    private static int IndexOf(LeaderBoard_ToClient_SingleData own, List<LeaderBoard_ToClient_SingleData> entries) =>
        entries.FindIndex(entry => entry.smallPlayerData?.playerKey == own.smallPlayerData?.playerKey);

    /// <summary>Later rows come first, and boards that have ended after all others.</summary>
    private void CreateTabs()
    {
        var now = TimeControl.GetNowTime();
        var rows = PayRankLeaderBoardSubExcelManager.Instance.GetListByMainID(Player.current_PayRankLeaderBoard?.leaderBoardID ?? "");
        // OrderBy is stable and puts false before true: rows A, B (ended), C are reversed to C, B,
        // A and then become C, A, B.
        boards = [.. rows.Where(row => row.startDate < now).Reverse().OrderBy(row => row.endDate < now)];
        tabs.Fill(tabPattern, boards, (tab, board) =>
        {
            tab.SetText(board.tabName);
            tab.mButton.SetInteractable(() => OnClick_SwitchPanelGai(board.subLeaderBoardID), interactable: true, showInteractable: true);
        });
    }

    private void GetLeaderBoardCallBackGai(GetLeaderBoardResponse response)
    {
        // An answer that finds the popup closed is dropped with isBlock still set; OnShow clears
        // it.
        if (this == null || !IsOpen) return;
        isBlock = waitingCircle.Active = false;
        // After a failure the list and the page buttons stay hidden, but the tabs accept clicks
        // again.
        if (!response.resultCode.IsGeneralSuccsess())
        {
            topArea.SetEmpty();
            Screens.ShowErrorMessage(response.resultCode);
            return;
        }

        var (entries, own) = (response.list, response.myData);
        // Sorted before the rows are filled, because the index found in entries is later used on
        // allItems.
        entries.SortGlobalRankToLocalRank(own);
        list.Object.Active = pageButtons.Object.Active = true;
        allItems.Fill(rowPattern, entries, (row, entry) => row.SetData(entry, leaderBoardTarget));
        // Rounds the page count up: 45 entries at 10 a page give 44 / 10 + 1 = 5. It is never less
        // than the page being shown.
        pageButtons.SetPage(nowPage + 1, Math.Max(nowPage, (response.totalTreeCount - 1) / PageSize) + 1);
        if (own.score < 0) topArea.SetEmpty();
        else topArea.SetData(own, leaderBoardTarget);
        Player.current_PayRankLeaderBoardSelfRankDic?[leaderBoardTarget] = own.globalRank;
        list.ShowRow(allItems.ElementAtOrDefault(IndexOf(own, entries)));
    }
}
