/*
 * Decides which list the browser shows and what is asked for it. Shows and outside wishes pass
 * through MoveToTarget, while tab clicks and arena arrows go straight to OpenTab, which sets the
 * toggles, bar and captions and calls Ask. OfferKnockoutTab has to run before the knockout tab is
 * opened, because OpenTab reads a tier from the list it fills.
 */
using Engine;

namespace ZarnGame.Client;

// Which list is shown.
public partial class NewReplayListPopup
{
    private const int OwnLimit = 30;
    private const int TopLimit = 10;
    private const int KnockoutLimit = 20;

    /// <summary>By tab index.</summary>
    [Part] public List<Toggle> tabs = [];
    [Part] public SceneObject changeArenaBar = null!;
    [Part] public Text arenaStyleName = null!;
    [Part] public Text arenaName = null!;
    [Part] public Text roundName = null!;
    /// <summary>The list's heights below the arena bar and without it.</summary>
    public float HEIGHT_WITH_BAR = 730;
    public float HEIGHT_WITHOUT_BAR = 820;

    [NotCopied] private int currentTab = -1;
    /// <summary>
    /// The tab wished for, kept until it can be opened; -1 if there is none.
    /// </summary>
    [NotCopied] private int goToTargetIndex = -1;
    [NotCopied] private int currentArenaLevel = -1;
    [NotCopied] private List<int> knockoutTierList = [];
    [NotCopied] private int currentTierIndex;

    /// <summary>The name of a round of the current knockout season; empty if there is none.</summary>
    public static string KnockoutTitle(KnockoutForClientData? knockout, int tier) =>
        KnockoutSeasonExcelManager.Instance.GetDataByID(knockout?.seasonData?.seasonId ?? "") is { } season
            ? KnockoutTimeExcelManager.Instance.GetData(season.RuleId, EKnockoutFunction.Fight, tier)?.GetTitle() ?? ""
            : "";

    public override void OnShow()
    {
        base.OnShow();
        // Only the first show takes the player's own arena, at least 1; later shows keep the level
        // chosen with the arrows.
        if (currentArenaLevel < 0) currentArenaLevel = Math.Max(1, Player.playerDBEntity?.ArenaLV ?? 1);
        OfferKnockoutTab();
        MoveToTarget();

        // Before the draw there is nothing to fetch.
        if (knockoutTierList.Count > 0 || KnockoutUI.Held?.GetCurOrNextTimeRule(TimeControl.GetNowTime()) is not { FunctionRule: not EKnockoutFunction.SignUp })
            return;
        // Reached only while no fights are held and the season's current or next phase is
        // something other than the sign-up.
        KnockoutUI.Reload(_ =>
        {
            if (this == null || !IsOpen) return;
            OfferKnockoutTab();
            // Moves only for a wish still waiting, so a late answer doesn't pull the player off
            // the tab they are on.
            if (goToTargetIndex >= 0) MoveToTarget();
        });
    }

    /// <summary>Asks for a tab, now or at the next show.</summary>
    public void GoToTargetIndex(int tab)
    {
        goToTargetIndex = tab;
        if (IsOpen) MoveToTarget();
    }

    public void OnClick_Tab(int tab)
    {
        var isChosen = tabs[tab].IsOn;
        // A click on the open tab would switch its toggle off, so it is switched on again.
        if (tab != currentTab && isChosen) OpenTab(tab, ReplayQuery.START_LOADING_TIME);
        else if (tab == currentTab && !isChosen) tabs[tab].IsOn = true;
    }

    public void OnClick_ArenaLeft() => OnChangeArenaLevel(-1);

    public void OnClick_ArenaRight() => OnChangeArenaLevel(1);

    private void OfferKnockoutTab()
    {
        knockoutTierList = KnockoutUI.Held is { } knockout ? [.. knockout.fightTable.Keys] : [];
        // The list is new, and the old index could lie beyond its end.
        currentTierIndex = 0;
        tabs[REPLAY_TAB_KNOCKOUT].Object.Active = knockoutTierList.Count > 0;
    }

    private void MoveToTarget()
    {
        var isOffered = goToTargetIndex >= 0 && tabs[goToTargetIndex].Object.Active;
        // If the wished tab is hidden, the top list opens and the wish stays for the answer to
        // Reload.
        OpenTab(isOffered ? goToTargetIndex : REPLAY_TAB_TOP, ReplayQuery.START_LOADING_TIME);
        if (isOffered) goToTargetIndex = -1;
    }

    private void OnChangeArenaLevel(int offset)
    {
        // Wraps at both ends: with 3 rounds, left from 0 gives (0 - 1 + 3) % 3 = 2, and right from
        // 2 gives 0. The list can't be empty here, as the tab is offered only with rounds.
        if (currentTab == REPLAY_TAB_KNOCKOUT) currentTierIndex = (currentTierIndex + offset + knockoutTierList.Count) % knockoutTierList.Count;
        else currentArenaLevel = ReplayQuery.StepArenaLevel(currentArenaLevel, offset);
        OpenTab(currentTab, ReplayQuery.NORMAL_LOADING_TIME);
    }

    private void OpenTab(int tab, float delay)
    {
        // Set before the toggles, so that an OnClick_Tab they set off sees the tab as open already
        // and doesn't open it twice.
        currentTab = tab;
        foreach (var (index, toggle) in tabs.Index()) toggle.IsOn = index == tab;
        changeArenaBar.Active = tab != REPLAY_TAB_SELF;
        // OnReceiveResponse sets the height again, since its note may need the bar's place.
        scrollRect.Object.Rect.Height = changeArenaBar.Active ? HEIGHT_WITH_BAR : HEIGHT_WITHOUT_BAR;
        if (tab == REPLAY_TAB_KNOCKOUT)
        {
            var tier = knockoutTierList[currentTierIndex];
            roundName.Content = KnockoutTitle(Player.knockoutData, tier);
            arenaStyleName.Content = arenaName.Content = "";
            Ask(new(KnockoutLimit, EReplayListType.Knockout, EGameMode.KnockoutFairFight, tier, otherParam: Player.knockoutData!.seasonData!.key), delay);
            return;
        }
        roundName.Content = "";
        arenaStyleName.Content = ArenaSettingExcelManager.Instance.GetMapFileNameByArenaLv(currentArenaLevel, EArenaType.Standard)?.arenaStyleName ?? "";
        arenaName.Content = ReplayTexts.Get("ArenaLvText", currentArenaLevel);
        // The player's own list doesn't follow the chosen arena and sends level 1; the top list
        // sends the chosen level.
        Ask(tab == REPLAY_TAB_SELF ? new(OwnLimit, EReplayListType.Self, arenaLv: 1) : new(TopLimit, EReplayListType.Top, arenaLv: currentArenaLevel), delay);
    }
}
