/*
 * Draws the union's tab of the shopping event from a single answer of the loader. RefreshData
 * starts the load, and FinishAllCallback either stores the player's records and fills the header,
 * the member list and the area for the run's state, or shows the empty section with the text for
 * the next run. The clock calls RefreshData again when the run changes its state, so the whole
 * path repeats while the tab stays open.
 */
using Engine;
using static ZarnGame.Client.ActivityViews;

namespace ZarnGame.Client;

/// <summary>The union's tab of the shopping event: its rank, what the members have brought, and the way to the bosses or the final tally.</summary>
public partial class UnionShoppingEventSubPanel : UnionSubPanel
{
    private const EUnionActivityType Kind = EUnionActivityType.ShoppingEvent;
    private const string FamilyActivity = "UnionActivity_Family";

    [Part] public SceneObject hasDataOB = null!;
    [Part] public SceneObject emptyDataOB = null!;
    [Part] public Text nextEventText = null!;
    [Part] public SceneObject loadingOB = null!;
    [Part] public Text txtGuildName = null!;
    [Part] public Image guildIcon = null!;
    [Part] public Text topDesc = null!;
    [Part] public Image rankBG = null!;
    [Part] public Text rankTxt = null!;
    [Part] public Text txtScore = null!;
    [Part] public RankRewardsView rewardIconOB = null!;
    [Part] public CountDownClockUI clock = null!;
    [Part] public SceneObject replayButton = null!;
    [Part] public RectTransform showInfoTargetRect = null!;
    [Part] public GuildEvent_ShopEventSubPanelItem template = null!;
    [Part] public Transform divider = null!;

    [NotCopied] private readonly List<GuildEvent_ShopEventSubPanelItem> allItems = [];
    [NotCopied] private readonly ShoppingRunLoader loader = new();

    /// <summary>
    /// Without a shopping record of the player this is 0, which also keeps the tab's hint off.
    /// </summary>
    private static int EntriesLeft => Player.unionShoppingActivity is { } shopping ? Player.GetPlayActivityRemainTime(shopping.key) : 0;

    /// <summary>What was drawn before stays until the answers are there.</summary>
    public override void RefreshData()
    {
        // The loading sign appears only when no data is drawn yet; a refresh over a filled tab
        // works silently.
        loadingOB.Active = !hasDataOB.Active;
        emptyDataOB.Active = false;
        loader.Load(UnionActivityDBEntity.CurrentRun, 0, FinishAllCallback);
    }

    public override void UpdateOwnHint(out bool ShowHint, out string stringToShowInHint, out Sprite? spriteToShow, out int priority) =>
        (ShowHint, stringToShowInHint, spriteToShow, priority) = Hint(Player.UnionKey >= 0 && Player.IsUnionActivityOpen(Kind) && EntriesLeft > 0);

    public void OnClick_History() => Screens.PopupDirectly<GuildEvent_ReplayPopup>();

    public void OnClick_LeaderBoard() => Screens.PopupDirectly<GuildEvent_LeaderBoardPopup>();

    public void OnClick_ShowInfoRegion() => showInfoTargetRect.Explain(Localizer.GetLocalization("UIResourceBar", "ShopBattlePointDesc"));

    private void FinishAllCallback(GetUnionActivityInfoResponse info, ShoppingActivityLeaderboardData? board)
    {
        // The answer comes through a callback, so the panel may be gone by then. Leaving here also
        // skips the writes to the player's records.
        if (this == null) return;
        loadingOB.Active = false;
        // The run, the shopping entry and the union's own row must all be present; if one is
        // missing, the answer counts as no data.
        if (board is { activityDBEntity: { } run, shoppingActvityDBEntity: { } shopping, selfUnionRecord: { } row })
        {
            hasDataOB.Active = true;
            // The stored fights are replaced even when the list is missing, so those of an earlier
            // answer don't linger.
            Player.myPlayRecordList = board.selfRawRecord ?? [];
            ClientDataController.Instance.fromServerData.shoppingActUnionRecord = row;
            SetTop(run, row);
            SetMemberList(board.memberList ?? [], shopping.shoppingActivityTargetId);
            SetRightBottonArea(run.GetState(TimeControl.GetNowTime()), shopping, row);
            RecheckEntry();
        }
        else
        {
            hasDataOB.Active = false;
            emptyDataOB.Active = true;
            nextEventText.Content = NextRunText(Kind);
        }

        // Runs after both outcomes, because the hint lies on the union panel's tab and not on this
        // one.
        if (UnionPanel.Shown is { } panel) panel.UpdateSingleTabRedHint(EUnionSubType.ShoppingEvent);
    }

    private void SetTop(UnionActivityDBEntity run, ShoppingActUnionLeaderboardItem row)
    {
        // The range found from the leaderboard and the rank picks both the rank picture and the
        // rewards, so the two agree.
        var (union, range) = (row.tinyUnionData ?? new(), RangeOf(run.leaderboardId, row.rank));
        txtGuildName.Content = UnionTexts.Read(union.Name);
        guildIcon.Sprite = UnionUIHelper.Instance.GetUnionIcon(union);
        topDesc.Content = ShoppingText(row.unionActivityExcelId == FamilyActivity ? "TopDescFamily" : "TopDesc");
        rankTxt.Content = RankText(row.rank);
        rankBG.Sprite = BoardStyles.RankIconOf(range);
        txtScore.Content = ScoreText(row.score);
        rewardIconOB.Show(range);
        clock.Follow(run);
        // Assigned, not added, so repeated answers leave a single handler on the clock.
        clock.stateChangeNotify = RefreshData;
        replayButton.Active = GameDefinitions.Instance.UNION_ACTIVITY_OPEN_REPLAY_FUNCTION;
    }

    /// <summary>Those who have fought, by rank; then, below the divider, the others.</summary>
    private void SetMemberList(List<ShoppingActMemberLeaderboardItem> joinMembers, string targetId)
    {
        var members = UnionPanel.unionData.unionMembers;
        // Rows of players who have left the union are dropped, since the lookup of members by key
        // below needs each row's member to exist.
        var joined = joinMembers.Where(row => members.ContainsKey(row.MemberKey)).OrderBy(static row => row.rank).ToList();
        // With 5 members and 3 rows, one of them from a player who left, 2 have joined and 3 get
        // an empty record, and the divider is placed with 2 and 5.
        var waiting = members.Keys.Except(joined.Select(static row => row.MemberKey))
            .Select(key => ShoppingActMemberLeaderboardItem.GetEmptyRecord(key, "", targetId));
        allItems.Fill(template, [.. joined, .. waiting], (item, row) => item.SetData(row, members[row.MemberKey]));
        PlaceDivider(divider, allItems, joined.Count, members.Count);
    }
}
