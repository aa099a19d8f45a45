/*
 * Leads from the lobby into a fair fight: it holds the event, the chosen deck and the start
 * button. SetData only stores the event, so it must come before the panel is shown; Refresh then
 * rebuilds everything from the event and the player. The clock calls RefreshButtons when the
 * event's state changes while the panel is open. Starting checks the same rules as the button
 * does, and then asks for matchmaking with the deck and the promoted card.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The way into a fair fight: the player's round, and the chosen deck at the event's levels.</summary>
public partial class PvPFairMatchMakingPanel : UIPanelBase
{
    public const string LocalizeCateForPanel = "PvPFairFightMatchMakingPanel";

    [Part] public MM_FullSlide rightSlide = null!;
    [Part] private FairFightClock clock = null!;
    [Part] private ButtonAnimationComponent startButton = null!;
    [Part] private Text violationText = null!;
    [Part] private Text homelandText = null!;
    [Part] private SceneObject testArea = null!;

    /// <summary>
    /// A key without a deck, such as -1, makes ChosenDeck null, which shows the part for a missing
    /// deck and greys the start button.
    /// </summary>
    [NotCopied] public int currentDeckKey = -1;

    /// <summary>Off while the way back from a battle still waits for the event's record.</summary>
    [NotCopied] public bool runAnimThisTime = true;
    [NotCopied] private PvPFairFightEventMainDBEntity? nowEvent;

    /// <summary>The event is set while the panel is hidden, and must survive until it is shown.</summary>
    public override bool isImportant => true;

    private PvPFairFightDetailExcelEntity? Rules => nowEvent?.GetDetailExcel();
    private DeckDBEntity? ChosenDeck => Player.playerDeck?.GetValueOrDefault(currentDeckKey);
    private string EntryFlag => $"EnterFairFight_{nowEvent?.key}";

    public void SetData(PvPFairFightEventMainDBEntity? occurrence) => nowEvent = occurrence;

    public override void OnShow()
    {
        base.OnShow();
        Refresh();
    }

    /// <summary>Also runs without <see cref="OnShow"/> when a battle returns here.</summary>
    public override void OnShowOver()
    {
        base.OnShowOver();
        if (Player.playerDBEntity is null) return;
        Refresh();
        // While this is off the stored battle isn't consumed, so the counters keep showing the
        // values from before it.
        if (runAnimThisTime) RunAnimation();
        // Refresh has run before the flag is set, so on a first visit it has held the promoted
        // card back for the popup below.
        if (nowEvent is null || Player.HasFlag(EntryFlag)) return;

        // Sent even if no card is promoted, so the visit counts either way.
        new SetPlayerFlagRequestAndResponseHandler(EntryFlag, "true").Send();
        if (additionalDeckCardData is not null && Screens.PopupDirectly<PvPFairHasPromoteCardPopup>() is { } popup) popup.Init(Rules);
    }

    public override void OnPress_SmartphonePrev()
    {
        // The first press closes an open slide; only with none open does it leave the panel.
        if (!rightSlide.CloseOpenSlide()) Onclick_BackToMain();
    }

    public void SetFightButtonState()
    {
        var start = new StartPvPFairBattleGOP(currentDeckKey, fullyCheck: true, additionalDeckCardData);
        // A missing deck yields null, not true, and so ends as NotEnoughCardError without running
        // the start check.
        var result = ChosenDeck?.CheckCardCountValid(Player) == true ? start.check(Player) : GameOPResultCode.NotEnoughCardError;
        startButton.SetInteractableAndGrey(result.IsGeneralSuccsess());
        // These two reasons are spelled out, with the result's name as the text's id. Other
        // failures only grey the button.
        violationText.Content = result is GameOPResultCode.PvPFairFight_SVIPNotAllow or GameOPResultCode.PvPFairFight_LoseTimeReachLimit
            ? TextOf($"{result}", start.allowLoseTime)
            : "";
    }

    public void OnClick_StartBattle()
    {
        DoubleNewMatchMakingPanel.RefreshBattleEventIfStale();
        Screens.ClearAllUIWithNotImportant();
        // Checked again because the leaderboard popup also gets this method, and so can call it
        // without the start button.
        if (!new StartPvPFairBattleGOP(currentDeckKey, fullyCheck: true, additionalDeckCardData).check(Player).IsGeneralSuccsess()) return;

        // The server gets id, level, type and place in this order, or null if no card is promoted.
        List<string>? promoted = additionalDeckCardData is { } card ? [$"{card.cardID}", $"{card.cardLv}", $"{card.cardType}", $"{card.orderIndeck}"] : null;
        new StartMatchmakingRequestAndResponseHandler(currentDeckKey, EGameMode.PvPFairFight, promoted).Send();
    }

    public void Onclick_Rank()
    {
        if (nowEvent is not null) FairFight_LeaderBoardPopup.Open(OnClick_StartBattle);
    }

    public void Onclick_InfoBtn()
    {
        if (nowEvent is not null && Screens.PopupDirectly<FairFightInformationDetailPopup>() is { } popup) popup.Init(nowEvent);
    }

    public void OnClick_EditDeck() => rightSlide.deckSlide.OnClick_Edit(clickFromOtherButton: true);

    public void Onclick_BackToMain() => Screens.ShowPanel<MainPanel>();

    public void OnClick_TestBattle(bool isWin) => new Test_BattleRequestAndResonseHandler(currentDeckKey, isWin).Send();

    /// <summary>
    /// Lets the buttons follow the opening hours without the panel being shown again.
    /// </summary>
    protected override void OnCreated() => clock.StateChanged = RefreshButtons;

    private void Refresh()
    {
        testArea.Active = GameDefinitions.Instance.AI_TEST_IS_ON;
        homelandText.Content = EGameMode.PvPFairFight.GetExcel() is { useHomeland: true } ? DoubleNewMatchMakingPanel.HomelandLine() : "";
        Screens.HideAllUIBase<UIBarBase>();
        Screens.CloseAllBattleRelatedUI();
        // The order matters from here: the slide settles the deck, the deck's size limits the
        // promoted card's place, and the preview needs that card.
        rightSlide.Prepare(LastDeckType.FairFightBattle, EDeckType.Normal, Rules?.randomMapIDList ?? [], SelectDeck);
        currentDeckKey = rightSlide.deckSlide.currentDeckKey;
        PreparePromotedCard();
        RefreshSelectedDeck(holdPromotedCardBack: !Player.HasFlag(EntryFlag));
        RefreshEventRelatedData();
        // Must come before RefreshButtons, which reads the clock's IsOpen, since Show doesn't
        // raise StateChanged.
        clock.Show(nowEvent);
        RefreshButtons();
    }

    private void RefreshButtons()
    {
        SetFightButtonState();
        // The price is ignored here, so a player short of diamonds still sees the button; the
        // question it opens greys the confirmation.
        resetButton.Active = clock.IsOpen && new ResetPvPFairDataThisRoundGOP(ignoreDiamondCheck: true).check(Player).IsGeneralSuccsess();
    }

    private static string TextOf(string id, params object[] values) => Localizer.GetTextOrName(LocalizeCateForPanel, id, values);
}
