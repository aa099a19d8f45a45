/*
 * Shows one ranking board at a time, chosen by tab. A tab click, or OnShow, runs StartLoading and
 * then asks the server for the whole board; TakeAnswer checks the answer and stores its rows, and
 * ShowPage draws one page of them. On a page click, the board of top players fetches that page
 * from the server, while the others cut it out of allDatas. The isBlock flag holds off tab and
 * page clicks until the answer, and leaderBoardTarget tells which board is expected.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The boards of the current run: everybody, the union, friends, and friends on the social network.</summary>
public partial class SingleBattle_LeaderBoardPopup : LeaderBoardPopupBase
{
    /// <summary>By <see cref="ELeaderBoardTarget"/>.</summary>
    [Part] private List<TabInLeaderBoard> tabs = [];
    [Part] private SingleBattle_LeaderBoardTop top = null!;
    [Part] private SingleBattle_LeaderBoardPopupItem itemPattern = null!;
    [Part] private ScrollView scrollView = null!;
    [Part] private PageButtonUI pageButtons = null!;
    [Part] private SceneObject waitingCircle = null!;
    [Part] private SceneObject goFriendArea = null!;
    [Part] private SceneObject emptyArea = null!;

    /// <summary>The run of the last answer.</summary>
    [NotCopied] public SingleBattleMainDBEntity? battleDB;
    [NotCopied] private ELeaderBoardTarget leaderBoardTarget;
    [NotCopied] private List<LeaderBoard_ToClient_SingleData> allDatas = [];
    [NotCopied] private int totalTreeCount;

    /// <summary>A request is waiting for its answer.</summary>
    [NotCopied] private bool isBlock;
    [NotCopied] private readonly List<SingleBattle_LeaderBoardPopupItem> allItems = [];

    public int mainKey => battleDB?.key ?? -1;

    private static int PageSize => GameDefinitions.Instance.LEADERBOARD_COLUMN_COUNT;

    public void SetData(SingleBattleMainDBEntity? run) => battleDB = run;

    public override void OnShow()
    {
        base.OnShow();
        if (Player.SingleBattle_Current?.Values.FirstOrDefault() is not { } run) return;

        battleDB = run;
        // A request cut off by closing the popup may have left the flag set, and
        // OnClick_SwitchPanel would then return at once.
        isBlock = false;
        isSentSNShare = false;
        tabs[(int)ELeaderBoardTarget.Guild].Object.Active = Player.playerUnion?.unionDB is not null;
        tabs[(int)ELeaderBoardTarget.SocialNetFriends].Object.Active = HasSocialTab;
        OnClick_SwitchPanel((int)(HasSocialTab ? ELeaderBoardTarget.SocialNetFriends : ELeaderBoardTarget.TopPlayers));
        SetClock();
    }

    /// <summary>Fetches a whole board, and opens it at the player's own row.</summary>
    public void OnClick_SwitchPanel(int panelIndex)
    {
        if (isBlock) return;
        leaderBoardTarget = (ELeaderBoardTarget)panelIndex;
        ShowTabs(playSound: true);
        StartLoading();
        AskForWholeBoard(leaderBoardTarget);
    }

    /// <summary>Fetches one page of the open board.</summary>
    public void OnClick_SwitchPageGai(int page)
    {
        if (isBlock) return;
        StartLoading();
        // Pages count from 0 here and rows from 1: with a page size of 10, page 2 starts at row
        // 21. The answer replaces allDatas with just this page, so it is drawn whole and not cut
        // by ShowLocalPage.
        Ask(leaderBoardTarget, page * PageSize + 1, PageSize, response =>
        {
            if (TakeAnswer(response)) ShowPage(page, allDatas);
        });
    }

    public void OnClick_SwitchToGlobalRank() => ShowGlobalRanks(true);

    public void OnClick_SwitchToLocalRank() => ShowGlobalRanks(false);

    public void OnClick_GoFriend() => Screens.ClosePopupDirectly<SingleBattle_LeaderBoardPopup>(static () => LobbyFeatures.Open("friend"));

    public void OnClick_ClosePopup() => Screens.ClosePopupDirectly<SingleBattle_LeaderBoardPopup>();

    protected override void OnCreated()
    {
        HasSocialTab = GameDefinitions.Instance.SN_LEADERBOARD_ACTIVATED && PlatformKits.Current.SocialNet is not null;
        // The buttons count pages from 1, the methods here from 0.
        pageButtons.changePageCallback = number =>
        {
            if (leaderBoardTarget == ELeaderBoardTarget.TopPlayers) OnClick_SwitchPageGai(number - 1);
            else ShowLocalPage(number - 1);
        };
    }

    private void AskForWholeBoard(ELeaderBoardTarget target) => Ask(target, 0, battleDB?.GetLeaderboardExcel()?.LeaderboardCount ?? -1, response =>
    {
        if (!TakeAnswer(response)) return;
        if (target == ELeaderBoardTarget.SocialNetFriends) FriendsBoardCache.Store(response);

        // Integer division finds the page: with 10 rows a page, an own row at index 23 opens page
        // 2, and an index of -1, for a board without the player, still gives page 0.
        if (target == ELeaderBoardTarget.SocialNetFriends && !Player.IsConnectSNID()) SetEmptySocialNet();
        else ShowLocalPage(allDatas.FindIndex(EventBoardRow.IsOwn) / PageSize);
    });

    private void Ask(ELeaderBoardTarget target, int start, int count, Action<GetLeaderBoardResponse> onAnswer) =>
        new GetLeaderBoardRequestAndResponseHandler(ELeaderBoardType.SingleBattle, target, null, mainKey, start, count, false, onAnswer).Send();

    /// <returns>False if the answer is a refusal, or belongs to another tab.</returns>
    private bool TakeAnswer(GetLeaderBoardResponse response)
    {
        // Cleared before any check, so that a refused or outdated answer can't lock the tabs and
        // pages.
        isBlock = false;
        // A board fetched after an account binding is asked for without the block, so the tab may
        // have changed before its answer comes.
        if (this == null || response.leaderBoardTarget != leaderBoardTarget) return false;

        waitingCircle.Active = socialEmptyPage.Active = false;
        if (!response.resultCode.IsGeneralSuccsess())
        {
            Screens.ShowErrorMessage(response.resultCode);
            return false;
        }
        battleDB = response.singleBattle;
        allDatas = response.list;
        totalTreeCount = response.totalTreeCount;
        // A negative score means that the player has no entry of their own to show.
        if (response.myData.score < 0) top.SetEmpty();
        else top.SetData(battleDB!, response.myData, leaderBoardTarget);
        return true;
    }

    private void StartLoading()
    {
        isBlock = waitingCircle.Active = true;
        scrollView.Object.Active = pageButtons.Object.Active = socialEmptyPage.Active = emptyArea.Active = goFriendArea.Active = false;
        top.setLoading();
    }

    private void ShowLocalPage(int page) => ShowPage(page, [.. allDatas.Skip(page * PageSize).Take(PageSize)]);

    private void ShowPage(int page, List<LeaderBoard_ToClient_SingleData> rows)
    {
        scrollView.Object.Active = pageButtons.Object.Active = true;
        // The page count is rounded up and never below 1: with 10 rows a page, 20 rows give 2
        // pages, 21 give 3, and 0 give 1.
        pageButtons.SetPage(page + 1, (totalTreeCount - 1) / PageSize + 1);
        allItems.Fill(itemPattern, rows, (item, row) => item.SetData(row, leaderBoardTarget, nowStatus));
        var isSocial = socialRewardArea.Active = leaderBoardTarget == ELeaderBoardTarget.SocialNetFriends;
        if (isSocial) SetSNRewardTitle();
        goFriendArea.Active = leaderBoardTarget == ELeaderBoardTarget.InGameFriends && Player.friendStatus is not { Count: > 0 };
        // Reads goFriendArea, so it must come after the line that sets it; the way to the friends
        // takes the place of the empty note.
        emptyArea.Active = rows.Count == 0 && !goFriendArea.Active && !isSocial;
        // If the player isn't on this page, the index of -1 gives null instead of an exception.
        scrollView.ShowRow(allItems.ElementAtOrDefault(rows.FindIndex(EventBoardRow.IsOwn)));
    }

    private void ShowGlobalRanks(bool areGlobal)
    {
        foreach (var item in allItems.Where(static item => item.Object.Active)) item.ShowRank(areGlobal);
        top.ShowRank(areGlobal);
    }

    private void ShowTabs(bool playSound)
    {
        foreach (var (index, tab) in tabs.Index()) tab.Activate(index == (int)leaderBoardTarget, playSound && index == (int)leaderBoardTarget);
    }
}
