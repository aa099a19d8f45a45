/*
 * Shows the party event and starts its battles with the deck chosen in the right slide. Refresh
 * redraws everything from the player's data, and OnFrame repeats only the clock part, about once a
 * second while the panel is open. When the panel has finished showing, pending battle gains are
 * booked, displayed values are refreshed and the gains are animated, in that order. The buttons
 * depend on both deck and time, so deck changes and clock updates both end in RefreshButtons.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>The party event: its hours, the player's party rating and tickets, the chosen party deck, and the starts of a battle of four.</summary>
public partial class MultiplayerMatchMakingPanel : UIPanelBase, IStartsNextGame
{
    private const string Category = "MultiplayerMatchMaking";

    [Part] public MM_FullSlide rightSlide = null!;
    [Part] private Text dateText = null!;
    [Part] private Text noteText = null!;
    [Part] private DeckPreviewUI deckPreviewUI = null!;
    [Part] private Text deckName = null!;
    [Part] private Text hpText = null!;
    [Part] private Text manaText = null!;
    [Part] private SceneObject hasDeckObject = null!;
    [Part] private SceneObject noDeckObject = null!;
    [Part] private ButtonAnimationComponent fightButton = null!;
    [Part] private ButtonAnimationComponent trainButton = null!;
    [Part] private Text fightButtonText = null!;
    [Part] private SceneObject leaderboardButton = null!;
    [NotCopied] private float sinceClockUpdate;
    /// <summary>
    /// Key of the ended season for which the player was last reloaded. It stops the chain of
    /// Refresh, UpdateClock, reload and Refresh from going round again for the same season.
    /// </summary>
    [NotCopied] private int reloadedAfter;
    /// <summary>
    /// Whether battles were open when the buttons were last refreshed. Null equals neither true nor
    /// false, so the first refresh always sets the fight button.
    /// </summary>
    [NotCopied] private bool? looksOpen;

    /// <summary>It remembers the rating and tickets that it showed last, to animate what a battle has added.</summary>
    public override bool isImportant => true;

    private int DeckKey => rightSlide.deckSlide.currentDeckKey;

    public override void OnShow()
    {
        base.OnShow();
        Refresh();
    }

    /// <summary>Also runs without <see cref="OnShow"/> when a battle returns here.</summary>
    public override void OnShowOver()
    {
        // ApplyAll must come first, or ShowGains would find no difference to animate. Refresh
        // still shows the old, lower numbers, because RefreshStanding doesn't raise them.
        base.OnShowOver();
        if (Player.playerDBEntity is null) return;
        PendingBattleGains.Instance.ApplyAll();
        Refresh();
        ShowGains();
    }

    public override void OnPress_SmartphonePrev()
    {
        // The press is used up if a slide was open; only otherwise does it leave the panel.
        if (!rightSlide.CloseOpenSlide()) OnClick_Back();
    }

    public void Refresh()
    {
        Screens.HideAllUIBase<UIBarBase>();
        const EArenaType Ladder = EArenaType.FFA;
        // The slide is prepared before its CurrentChosenDeck is read below. It also gets
        // RefreshDeck as a callback for the deck.
        rightSlide.Prepare(LastDeckType.PartyBattle, EDeckType.Night, Ladder.RowOf(Ladder.PlayerLevel()).mapIds, RefreshDeck, ladder: Ladder);
        leaderboardButton.Active = PartyLeaderboardPopup.Period is not null;
        RefreshStanding();
        RefreshDeck(rightSlide.deckSlide.CurrentChosenDeck);
        UpdateClock();
    }

    public void OnClick_Fight()
    {
        if (Player.ffaMainData is not { } season || !Player.CheckDeckIsViable(DeckKey).IsGeneralSuccsess()) return;
        // The hours are checked at the click, as the button stays clickable outside them while the
        // deck is valid. The info popup then opens in place of a request.
        if (!season.EventIsFightable(TimeControl.GetNowTime())) OnClick_Info();
        else new StartMatchmakingRequestAndResponseHandler(DeckKey, EGameMode.MultiPlayer_FFA_Connect, [$"{season.key}"]).Send();
    }

    public void OnClick_Fight_Train()
    {
        // Training needs a viable deck, but neither a season nor opening hours.
        if (Player.CheckDeckIsViable(DeckKey).IsGeneralSuccsess()) new StartMatchmakingRequestAndResponseHandler(DeckKey, EGameMode.MultiPlayerTest).Send();
    }

    public void DirectlyToNextGame()
    {
        runningCoroutines.Add(StartRoutine(Waiting()));

        IEnumerator Waiting()
        {
            yield return Wait.Seconds(IStartsNextGame.Delay);
            // Goes through the same checks as a click, made after the delay, so a battle window
            // that closed meanwhile leads to the info popup.
            OnClick_Fight();
        }
    }

    public void OnClick_Back() => Screens.ShowPanel<MainPanel>();

    public void OnClick_Info() => Screens.PopupDirectly<MultiplayerEventInfoPopup>();

    public void OnClick_Leaderboard() => Screens.PopupDirectly<PartyLeaderboardPopup>();

    public void OnClick_EditDeck() => rightSlide.deckSlide.OnClick_Edit(clickFromOtherButton: true);

    protected override void OnFrame()
    {
        // Time adds up only while the panel is open, since the first condition cuts off the
        // addition. UpdateClock sets the sum back to 0.
        if (IsOpen && (sinceClockUpdate += Clock.FrameTime) >= 1) UpdateClock();
    }

    private void RefreshDeck(DeckDBEntity? deck)
    {
        hasDeckObject.Active = deck is not null;
        noDeckObject.Active = deck is null;
        // Runs before the early return, so that a missing deck also disables both buttons.
        RefreshButtons();
        if (deck is null) return;
        deckPreviewUI.RefreshDeckUI(deck);
        deckName.Content = DeckNames.Shown(deck.DeckName);
        hpText.Content = $"{deckPreviewUI.TotalHP}";
        manaText.Content = $"{deckPreviewUI.TotalMana}";
    }

    private void RefreshButtons()
    {
        var (season, now) = (Player.ffaMainData, TimeControl.GetNowTime());
        var isValid = rightSlide.deckSlide.CurrentChosenDeck is { } deck && deck.GetDeckType() == EDeckType.Night && deck.CheckCardCountValid(Player);
        var isOpen = season?.EventIsFightable(now) == true;
        // Outside the hours the button is grey, but a click still shows when they are.
        if ((fightButton.interactable, looksOpen) != (isValid, isOpen)) fightButton.SetInteractable(isValid, showInteractable: isValid && isOpen);
        // Remembered separately because interactable follows the deck alone. When the hours end
        // under a valid deck it stays true, and only this value reveals that the look must change.
        looksOpen = isOpen;
        if (trainButton.interactable != isValid) trainButton.SetInteractableAndGrey(isValid);
        // Between two windows the label stays the normal one. A missing season gives that label as
        // well, because a comparison with null is false.
        fightButtonText.Content = Localizer.GetLocalization(Category, now > season?.finishBattleTime ? "BattleFinishButton" : "FightButton");
    }

    private void UpdateClock()
    {
        sinceClockUpdate = 0;
        if (Player.ffaMainData is not { } season) return;
        // The reload may finish after the player has left the panel, hence the check of IsOpen in
        // the callback.
        MultiplayerUIManager.LeaveEndedSeason(ref reloadedAfter, () =>
        {
            if (IsOpen) Refresh();
        });
        dateText.Content = DatesOf(season);
        noteText.Content = NoteFor(season, TimeControl.GetNowTime());
        RefreshButtons();
    }

    private static string DatesOf(MultiFFA_MainDBEntity season)
    {
        // The year appears on both dates only if the season crosses into another one, as from 28
        // December to 3 January.
        var format = season.startTime.IsSameYear(season.finishEventTime) ? DateTimeExtension.DAY_FORMAT : DateTimeExtension.YEAR_DAY_FORMAT;
        return $"{season.startTime.GetFormatedTime(format)} ~ {season.finishEventTime.GetFormatedTime(format)}";
    }

    /// <summary>A countdown, but a date for an opening that is still hours away.</summary>
    private static string NoteFor(MultiFFA_MainDBEntity season, DateTime now)
    {
        const string Times = "MultiplayerActivityTime";
        if (season.EventIsFightable(now)) return MultiplayerUIManager.GetCurrentEventString(season, now, timeOnly: false);
        if (season.GetNextSchedule(now) is not { } next) return Localizer.GetLocalization(Times, "BattleFinish");
        // TotalHours includes whole days. If the limit were 24, an opening 30 hours away would
        // show its date, and one exactly 24 hours away a countdown.
        return (next.Start - now).TotalHours > GameDefinitions.Instance.SHOW_DETAIL_TEXT_HOUR
            ? Localizer.GetTextOrName(Times, "NextSchedule", next.Start.GetTrimmedFormatedTime(now))
            : MultiplayerUIManager.GetCurrentEventString(season, now, timeOnly: false);
    }
}
