/*
 * Shows one of two ranked boards page by page, with the player's own row. Open stores the join
 * callback before the popup appears, because OnShow needs it for the join button; OnShow then
 * prepares the tabs and opens the wins board. Tabs and page buttons both lead to AskForPage, which
 * hides the old content and sends a numbered request, and ShowPage fills the popup from the
 * answer. Pages count from 0 here but from 1 in the page buttons.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The boards of the current fair fight: the best round, and the best round with the special hero.</summary>
public class FairFight_LeaderBoardPopup : LeaderBoardPopupBase
{
    [Part] private TabInFairFightLeaderboard winsTab = null!;
    [Part] private TabInFairFightLeaderboard heroTab = null!;
    [Part] private FairFight_LeaderBoardPopupItem ownRow = null!;
    [Part] private FairFight_LeaderBoardPopupItem itemPattern = null!;
    [Part] private SceneObject notJoinMessage = null!;
    [Part] private SceneObject emptyArea = null!;
    [Part] private SceneObject waitingCircle = null!;
    [Part] private ScrollView scrollView = null!;
    [Part] private PageButtonUI pageButtons = null!;
    [Part] private FairFightClock clock = null!;
    [Part] private ButtonAnimationComponent joinButton = null!;

    [NotCopied] private PvPFairFightEventMainDBEntity? fairFightData;
    [NotCopied] private ELeaderBoardTarget currentTab = ELeaderBoardTarget.TotalWinCount;
    [NotCopied] private Action? onClickJoinFight;
    [NotCopied] private readonly List<FairFight_LeaderBoardPopupItem> itemPrefabList = [];

    /// <summary>Counts the requests, so that only the latest one's answer is shown.</summary>
    [NotCopied] private int requests;

    private static int countInOnePage => GameDefinitions.Instance.LEADERBOARD_COLUMN_COUNT;

    /// <param name="onJoin">What the join button does; <c>null</c> hides it.</param>
    public static void Open(Action? onJoin)
    {
        Screens.GetPopup<FairFight_LeaderBoardPopup>().SetJoinFightCallback(onJoin);
        Screens.PopupDirectly<FairFight_LeaderBoardPopup>();
    }

    public void SetJoinFightCallback(Action? onJoin) => onClickJoinFight = onJoin;

    public override void OnShow()
    {
        base.OnShow();
        fairFightData = Player.currentPvPFairFightEvent;
        // With no current event the pattern fails too, which hides the tab.
        heroTab.Object.Active = fairFightData is { HasSpecialCharacter: true };
        winsTab.SetData(OpenBoard, ELeaderBoardTarget.TotalWinCount, fairFightData);
        if (heroTab.Object.Active) heroTab.SetData(OpenBoard, ELeaderBoardTarget.WinCountWithDesireHero, fairFightData);
        clock.Show(fairFightData);
        RefreshJoinButton();
        OpenBoard(winsTab);
    }

    public void OnClick_JoinFight() => Screens.ClosePopupDirectly<FairFight_LeaderBoardPopup>(onClickJoinFight);

    public void OnClick_Close() => Screens.ClosePopupDirectly<FairFight_LeaderBoardPopup>();

    protected override void OnCreated()
    {
        // The button depends on the clock, so it is refreshed when the clock's state changes while
        // the popup is open.
        clock.StateChanged = RefreshJoinButton;
        pageButtons.changePageCallback = number => AskForPage(number - 1);
    }

    private void RefreshJoinButton()
    {
        joinButton.Object.Active = onClickJoinFight is not null;
        joinButton.SetInteractableAndGrey(clock.IsOpen);
    }

    private void OpenBoard(TabInFairFightLeaderboard tab)
    {
        currentTab = tab.tabType;
        // Just one of the two calls may ask for the sound, so a switch is not heard twice.
        winsTab.Activate(tab == winsTab, playSound: IsShow);
        heroTab.Activate(tab == heroTab, playSound: false);
        AskForPage(0);
    }

    private void AskForPage(int page)
    {
        var request = ++requests;
        waitingCircle.Active = true;
        ownRow.Object.Active = notJoinMessage.Active = emptyArea.Active = scrollView.Object.Active = pageButtons.Object.Active = false;
        new GetLeaderBoardRequestAndResponseHandler(
            ELeaderBoardType.FairFight, currentTab, "", fairFightData?.key ?? -1, page * countInOnePage, countInOnePage, false, response =>
            {
                // If request 1 is answered after request 2 was sent, 1 no longer equals the
                // counter and the answer is dropped. The null check covers a popup destroyed in
                // the meantime.
                if (this != null && request == requests) ShowPage(page, response);
            }).Send();
    }

    private void ShowPage(int page, GetLeaderBoardResponse response)
    {
        // The rows need the event's data to look up their rewards, so an answer without it closes
        // the popup just as a failed one does.
        if (!response.resultCode.IsGeneralSuccsess() || response.fairfightDB is not { } occurrence)
        {
            Screens.ShowLifeTimeMessage(response.resultCode.getDisplayString());
            OnClick_Close();
            return;
        }

        waitingCircle.Active = false;
        emptyArea.Active = response.list.Count == 0;
        // A negative score marks a player who has not joined; 0 still shows the own row.
        ownRow.Object.Active = response.myData.score >= 0;
        notJoinMessage.Active = response.myData.score < 0;
        scrollView.Object.Active = pageButtons.Object.Active = true;
        ownRow.SetData(response.myData, occurrence, currentTab);
        itemPrefabList.Fill(itemPattern, response.list, (item, row) => item.SetData(row, occurrence, currentTab));
        scrollView.VerticalPosition = 1;
        // Rounds up: with 20 rows a page, 41 entries give 40 / 20 + 1 = 3 pages and 40 entries
        // give 39 / 20 + 1 = 2. An empty board gives 1, because -1 / 20 is 0 in integer division.
        pageButtons.SetPage(page + 1, (response.totalTreeCount - 1) / countInOnePage + 1);
    }
}
