/*
 * Shows the wins and losses of the player's round and lets the player reset it. After a battle the
 * counters first show the values from before it, taken from the stored match data; RunAnimation
 * then clears that data and moves each changed counter to its new value. RefreshEventRelatedData
 * must therefore run before RunAnimation. A reset goes through a question and the ad step before
 * its request is sent.
 */
using Engine;

namespace ZarnGame.Client;

// The counters of the player's round, their change after a battle, and the reset.
public partial class PvPFairMatchMakingPanel
{
    /// <summary>
    /// How many marks are laid out while there are no rules to give a loss limit.
    /// </summary>
    private const int MarksWithoutEvent = 5;

    [Part] private Text winText = null!;
    [Part] private Text charWinText = null!;
    [Part] private Text bestWinText = null!;
    [Part] private Animator specialCharCounter = null!;
    [Part] private Image specialCharImage = null!;
    [Part] private Text specialCharName = null!;
    [Part] private FairFightLoseTimeObejct loseObjectPattern = null!;
    [Part] private SceneObject resetButton = null!;
    [Part] private PvPFairMatchMakingPanel_BlessArea blessArea = null!;
    [Part] private Sprite shiningCrown = null!;

    [NotCopied] private readonly List<FairFightLoseTimeObejct> instantiateLoseObjectList = [];

    /// <summary>The last battle's counters, until their change has been shown.</summary>
    private StoreDataForFairFightMatchData? LastBattle =>
        ConnectionController.Instance.storeDataForFairFightMatchData is { } stored && stored.eventKey == nowEvent?.key ? stored : null;
    /// <summary>
    /// Without an event the key is -1. Callers treat a missing round as not taken part, with no
    /// losses.
    /// </summary>
    private PvPFairFightPlayerMainDBEntity? Round => Player.GetCurrentPvPFairFightRoundData(nowEvent?.key ?? -1);

    public void OnClick_ShowInfoRegion() => bestWinText.Explain(Localizer.GetLocalization("UIResourceBar", "FairTrophyDesc"));

    public void Onclick_ResetThisRound()
    {
        var reset = new ResetPvPFairDataThisRoundGOP();
        var result = reset.check(Player);
        // Too few diamonds is let through: the question still opens and shows the price, but its
        // confirm button is greyed below. Any other failure ends here with a message.
        if (!result.IsGeneralSuccsess() && result != GameOPResultCode.PvPFairFightResetData_NotEnoughDiamond)
        {
            Screens.ShowLifeTimeMessage(result.getDisplayString());
            return;
        }
        if (Screens.PopupDirectly<TwoButtonScalablePopUpPanel>() is not { } question) return;

        question.SetText(TextOf(reset.requireDiamond < 1 ? "SureToResetFreeText" : LocalizeCateForPanel, reset.requireDiamond));
        question.btnR.SetInteractableAndGrey(result.IsGeneralSuccsess());
        question.ButtonLeftDel = null;
        question.ButtonRightDel = OnClick_WatchingAD;
    }

    /// <summary>
    /// The reset request is sent from the ad callback. It carries the ad's key, or NoAdKey without
    /// a record, and counts as rewarded only if there is a record too.
    /// </summary>
    public void OnClick_WatchingAD() => AdKitIntegrator.Instance.ExecuteADFunction(AdPlacementType.resetPVPFair, Player, (_, adRecord, isRewarded) =>
        new ResetPvPFairDataThisRoundRequestAndResponseHandler(_ =>
        {
            // The answer can arrive after the panel is gone.
            if (this == null) return;
            RefreshEventRelatedData();
            RefreshButtons();
        }, adRecord?.key ?? AdRules.NoAdKey, adRecord is not null && isRewarded).Send());

    private void RefreshEventRelatedData()
    {
        var hero = nowEvent is { HasSpecialCharacter: true } ? BaseCardExcelManager.Instance.GetDataByID(nowEvent.thisRoundSpecificCharID) : null;
        specialCharCounter.Object.Active = hero is not null;
        if (hero is not null)
        {
            specialCharImage.Sprite = StaticDataGetter.LoadRoleToken(hero.id, "");
            specialCharName.Content = TextOf("WinsWithHero", hero.cardName);
        }

        // Values from before the battle win over the round's own. If wins went from 4 to 5, this
        // shows 4, and the 5 appears when the crown lands.
        var last = LastBattle;
        // The -1 at the end of the chain makes ShowCount write the "not participated" text instead
        // of a number.
        ShowCount(winText, last?.nowWinTuple.Before ?? Round?.thisRoundWinTime ?? -1);
        ShowCount(charWinText, last?.nowCharWinTuple.Before ?? Round?.thisRoundSpecificCharWinTime ?? -1);
        ShowCount(bestWinText, last?.bestWinTuple.Before ?? Player.GetBestWinOfPvPFairFight(nowEvent?.key ?? -1));
        ShowLosses(last?.nowLoseTuple.Before ?? Round?.thisRoundLoseTime ?? 0, fadesIn: false);

        var startRule = BattleStartRuleExcelManager.Instance.GetDataByID(Rules?.battleStartId ?? "");
        // SetData returns false for a rule without blessings, which also hides the area.
        blessArea.Object.Active = blessArea.SetData(startRule, EBuyIntervalPaymentType.FairBattle, $"{nowEvent?.singleBattleId}");
    }

    private static void ShowCount(Text text, int count) => text.Content = count < 0 ? TextOf("notParticipateText") : $"{count}";

    /// <summary>
    /// Only the newest loss fades in: with 2 losses, marks 0 and 1 are crossed, and mark 1 alone
    /// fades.
    /// </summary>
    private void ShowLosses(int losses, bool fadesIn) => instantiateLoseObjectList.Fill(
        loseObjectPattern, [.. Enumerable.Range(0, Rules?.MaxLoseTime ?? MarksWithoutEvent)], (mark, i) => mark.Init(i < losses, fadesIn && i == losses - 1));

    private void RunAnimation()
    {
        var last = LastBattle;
        // Cleared even if it belongs to another event, so a change is animated once and later
        // refreshes show the round's own numbers.
        ConnectionController.Instance.storeDataForFairFightMatchData = null;
        if (last is null) return;

        if (last.nowLoseTuple.Before != last.nowLoseTuple.After) ShowLosses(last.nowLoseTuple.After, fadesIn: true);
        if (last.bestWinTuple.Before != last.bestWinTuple.After) FlyCrown(bestWinText, last.bestWinTuple.After, null);
        if (last.nowWinTuple.Before == last.nowWinTuple.After) return;

        // The hero's counter waits for the crown to land, and is updated only after a battle that
        // changed the win count.
        FlyCrown(winText, last.nowWinTuple.After, () =>
        {
            if (last.nowCharWinTuple.Before == last.nowCharWinTuple.After || !specialCharCounter.IsActiveAndEnabled) return;
            specialCharCounter.SetTrigger("Jump");
            ShowCount(charWinText, last.nowCharWinTuple.After);
        });
    }

    private void FlyCrown(Text counter, int count, Action? then)
    {
        var (from, to) = (startButton.Transform.Position, counter.Transform.Position);
        // If no effect is created, Arrive is called directly, so the counter still reaches its new
        // value and the next step still runs.
        if (DisplayerHandler.Instance.CreateConvergenceEffect2(1, from, to, FinalRewardType.CharacterSkin, Arrive, overrideSprite: shiningCrown) == null)
            Arrive();

        void Arrive()
        {
            if (this == null) return;
            ShowCount(counter, count);
            then?.Invoke();
        }
    }
}
