/*
 * Draws the union's tab of the territory war from what TerritoryController holds. RefreshData
 * starts a chain of requests: the current runs, then from UpdateContent the war, the union's
 * records, the members' scores and, outside the opening and closing times, the rewards. Draw ends
 * the chain and fills both sides. The chain goes on after a refusal, so Draw has to work with
 * missing data as well. The clock starts it again when the run's state changes.
 */
using Engine;
using static ZarnGame.Client.ActivityViews;

namespace ZarnGame.Client;

/// <summary>The union's tab of the territory war: the stages' goals, the members' points, and the way to the map or to the rewards.</summary>
public class UnionTerritoryFightSubPanel : UnionSubPanel
{
    private const EUnionActivityType Kind = EUnionActivityType.TerritoryFightEvent;
    private const int RewardSampleSize = 4;

    [Part] public SceneObject hasEvent = null!;
    [Part] public SceneObject noEvent = null!;
    [Part] public Text nextEventText = null!;
    [Part] public CountDownClockUI clock = null!;
    [Part] public SceneObject connectingImage = null!;
    [Part] public TerritoryTopScoreItemUI scoreItemPattern = null!;
    [Part] public ScrollView leaderboardScrollRect = null!;
    [Part] public TerritoryUnionRankItemUI memberPattern = null!;
    [Part] public Transform dividerTransform = null!;
    /// <summary>The right side until the points are counted.</summary>
    [Part] public SceneObject openContent = null!;
    [Part] public TerritoryLeaderboardRewardRowUI showRewardUI = null!;
    [Part] public SceneObject fightButton = null!;
    [Part] public SceneObject countingText = null!;
    /// <summary>The right side afterwards.</summary>
    [Part] public SceneObject rewardContent = null!;
    [Part] public TerritoryGetRewardItemUI rewardPattern = null!;

    [NotCopied] public readonly List<TerritoryTopScoreItemUI> scoreItems = [];
    [NotCopied] public readonly List<TerritoryGetRewardItemUI> rewardRows = [];

    [NotCopied] private readonly List<TerritoryUnionRankItemUI> memberRows = [];
    /// <summary>The run that the player has last looked at.</summary>
    [NotCopied] private int seenActivityKey;
    /// <summary>
    /// It is 0 until a war has been drawn. RefreshData then shows the connecting image; later it
    /// leaves the former content up while the requests run.
    /// </summary>
    [NotCopied] private int drawnActivityKey;

    private static TerritoryController controller => TerritoryController.Instance;

    /// <summary>
    /// Without a run this is BeforeStartTime, so OpeningTime implies that RunOf(Kind) isn't null.
    /// </summary>
    private static ESingleBattleState CurrentState => RunOf(Kind)?.GetState(TimeControl.GetNowTime()) ?? ESingleBattleState.BeforeStartTime;

    /// <summary>
    /// The keys must match, so that rewards of an earlier run light no hint in the current one.
    /// Rewards that aren't loaded give false.
    /// </summary>
    private static bool canReceiveReward => controller.ActivityKey == RunOf(Kind)?.Key
        && controller.playerStageReward?.Values.Any(static reward => reward.canReceiveBasicReward || reward.canReceiveRankReward) == true;

    public override void RefreshData()
    {
        // Set before ReUpdateRedHint, as opening the tab is what puts out its hint during the
        // opening time.
        seenActivityKey = RunOf(Kind)?.Key ?? 0;
        connectingImage.Active = drawnActivityKey == 0;
        noEvent.Active = false;
        hasEvent.Active = drawnActivityKey != 0;
        ReUpdateRedHint();
        TerritoryController.RequestTerritoryActivity(UpdateContent);
    }

    /// <summary>
    /// The switch binds tighter than &amp;&amp;, so a union key below 0 rules out a hint in any
    /// state. While the war is open the hint marks a run not yet looked at; at reward time it marks
    /// something to claim.
    /// </summary>
    public override void UpdateOwnHint(out bool ShowHint, out string stringToShowInHint, out Sprite? spriteToShow, out int priority) =>
        (ShowHint, stringToShowInHint, spriteToShow, priority) = Hint(Player.UnionKey >= 0 && CurrentState switch
        {
            ESingleBattleState.OpeningTime => seenActivityKey != RunOf(Kind)!.Key,
            ESingleBattleState.RewardTime => canReceiveReward,
            _ => false,
        });

    public void OnClick_Territory()
    {
        if (CurrentState == ESingleBattleState.OpeningTime) Screens.ShowPanel<TerritoryFightPanel>();
    }

    public void OnClick_RewardInformation() => TerritoryRewardInformationPopup.Open(null);

    public void OnClick_BasicRewardInformation()
    {
        if (Screens.PopupDirectly<TerritoryBasicRewardInformationPopup>() is { } popup) popup.SetData(controller);
    }

    public void OnClick_Replay() => TerritoryReplayPopup.Open(controller.eventData);

    private static void ReUpdateRedHint()
    {
        if (UnionPanel.Shown is { } panel) panel.UpdateSingleTabRedHint(EUnionSubType.TerritoryFight);
    }

    private void UpdateContent()
    {
        // The answer can come after the panel has been destroyed.
        if (this == null) return;
        if (RunOf(Kind) is not { } run)
        {
            connectingImage.Active = false;
            hasEvent.Active = false;
            noEvent.Active = true;
            nextEventText.Content = NextRunText(Kind);
            return;
        }

        // Set once more, as the answer may have brought a run that RefreshData didn't know yet.
        seenActivityKey = run.Key;
        clock.Follow(run);
        // Assigned, not added, so repeated refreshes leave a single handler.
        clock.stateChangeNotify = RefreshData;
        // The order matters: an answer on the war clears the records that the next two requests
        // fill. So each step waits for the callback of the one before.
        controller.RequestActivityInfo(run.Key, () => controller.RequestUnionRecord(() => controller.RequestUnionMemberScore(selfOnly: false, () =>
        {
            // Read only when the scores have come, as the state may have changed since the chain
            // began.
            if (CurrentState is ESingleBattleState.OpeningTime or ESingleBattleState.ClosingTime) Draw();
            else controller.RequestStageReward(Draw);
        })));
    }

    private void Draw()
    {
        if (this == null) return;
        drawnActivityKey = controller.ActivityKey;
        connectingImage.Active = false;
        hasEvent.Active = true;
        scoreItems.Fill(scoreItemPattern, controller.eventData?.StageKeys ?? [], static (item, stageKey) => item.SetData(controller, stageKey));
        UpdateLeftPanel();
        UpdateRightPanel();
        ReUpdateRedHint();
    }

    /// <summary>Those who have fought, by score; then, below the divider, the player and the others.</summary>
    private void UpdateLeftPanel()
    {
        var members = UnionPanel.unionData.unionMembers;
        // Players who are no longer members are left out, since members[key] below would throw for
        // them. MemberRankData holds the highest score first, and the dictionary is filled in that
        // order. ToDictionary needs one entry per player.
        var scores = controller.MemberRankData.Where(entry => members.ContainsKey(entry.playerKey))
            .ToDictionary(static entry => entry.playerKey, static entry => entry.score);
        // True sorts above false, which puts the player first among those without a score. With B
        // at 50, A at 30, and C and the player D without any, the rows are B, A, D, C.
        List<string> keys = [.. scores.Keys, .. members.Keys.Except(scores.Keys).OrderByDescending(UnionUIHelper.Instance.IsSelf)];
        // Equal scores share a place and no place is skipped: 900, 700, 700 and 400 give 1, 2, 2
        // and 3.
        List<long> places = [.. scores.Values.Distinct()];
        var boardId = RunOf(Kind)?.leaderboardId ?? "";

        memberRows.Fill(memberPattern, keys, (row, key) =>
        {
            var (member, score) = (members[key], scores.GetValueOrDefault(key));
            // A member without an entry has score 0. IndexOf then gives -1 and the place becomes
            // 0, unless a listed score is 0 too.
            row.SetData(boardId, places.IndexOf(score) + 1, score, NameOf(member), TitleOf(member), IsMe(member));
            row.UpdateScoreData(member, controller.GetTerritoryPlayerRecordByAccountName(key), controller.StageExcelEntities);
        });
        PlaceDivider(dividerTransform, memberRows, scores.Count, keys.Count);
        // If the player isn't in the list, FindIndex gives -1, which ElementAtOrDefault turns into
        // null instead of throwing.
        leaderboardScrollRect.ShowRow(memberRows.ElementAtOrDefault(keys.FindIndex(UnionUIHelper.Instance.IsSelf)));
    }

    private void UpdateRightPanel()
    {
        var state = CurrentState;
        // One side excludes the other. BeforeStartTime falls to the reward side as well.
        openContent.Active = state is ESingleBattleState.OpeningTime or ESingleBattleState.ClosingTime;
        rewardContent.Active = !openContent.Active;
        if (openContent.Active)
        {
            fightButton.Active = state == ESingleBattleState.OpeningTime;
            countingText.Active = state == ESingleBattleState.ClosingTime;
            var possible = controller.OverallPossibleReward;
            // Chosen anew at each draw. Math.Min keeps the number within the list: with 3 possible
            // rewards it asks for 3, not 4.
            showRewardUI.SetRow(RandomGenerator.GetRandomNElementsFromList(possible, Math.Min(RewardSampleSize, possible.Count)));
            return;
        }

        // The best rank comes first; stages without a record or with a rank below 1 go last. Ranks
        // 3, 0 and 1 are ordered 1, 3, 0.
        List<int> byRank = [.. controller.StageExcelEntities.Keys.OrderBy(static key =>
            controller.GetSelfUnionStageRecord(key) is { rank: >= 1 } own ? own.rank : int.MaxValue)];
        rewardRows.Fill(rewardPattern, byRank, static (row, stageKey) =>
        {
            // Works out the tab's hint again after a claim, so that it can go out with the last
            // reward.
            row.onClickReceiveRewardDelegate = ReUpdateRedHint;
            row.SetData(controller, stageKey);
        });
    }
}
