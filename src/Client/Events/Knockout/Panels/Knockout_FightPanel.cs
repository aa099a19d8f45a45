/*
 * Prepares the player for their match and sends them into matchmaking. SetData takes the match,
 * finds the opponent and works out the last moment to queue, while OnShow sets up the deck choice
 * and passes the chosen deck to SetDeckForMe. The fight button sends the deck with the search
 * parameters of the match. Every frame updates the countdown; when it has run out, the panel stays
 * for a short farewell and then goes back by itself.
 */
using Engine;
using static ZarnGame.Client.KnockoutUI;

namespace ZarnGame.Client;

/// <summary>The way into the player's own match: the opponent, the chosen deck at the tournament's levels, and the time left to queue.</summary>
public class Knockout_FightPanel : KnockoutPanel
{
    /// <summary>How long the panel says that the time is up before it leaves.</summary>
    private static readonly TimeSpan Farewell = TimeSpan.FromSeconds(3);

    [Part] private MM_FullSlide mmSlide = null!;
    [Part] private ButtonAnimationComponent startBattleButton = null!;
    [Part] private DoubleNewSelectedDeck hasDeckPart = null!;
    [Part] private SceneObject noDeckPart = null!;
    [Part] private Text txtTimer = null!;
    [Part] private SceneObject areaOtherPlayer = null!;
    [Part] private Image imgOtherProfile = null!;
    [Part] private Text txtOtherName = null!;
    [Part] private Text txtOtherGuild = null!;

    [NotCopied] private int currentDeckKey = -1;
    [NotCopied] private KnockoutFightDBEntity? currentFight;
    [NotCopied] private SmallPlayerData? otherData;
    /// <summary>
    /// Last moment to queue. Until SetData has run it holds the earliest date, which the frame
    /// check reads as long past, so SetData has to follow directly when the panel is shown.
    /// </summary>
    [NotCopied] private DateTime targetTime;

    public void SetData(KnockoutFightDBEntity fight, KnockoutForClientData data)
    {
        currentFight = fight;
        topArea.SetAllTitles(TextOf("FullTitle"), data.TitleOf(fight));
        topArea.SetButtons(hasEnded: false);

        // The opponent is the first key that is not the player's own. For a match the player is
        // not part of, or without data on the other side, the opponent's area stays hidden.
        otherData = fight.isPlayerInThisFight(OwnKey) ? data.PlayerOf(fight.GetPlayerKeys().Find(static key => key != OwnKey)) : null;
        areaOtherPlayer.Active = otherData is not null;
        if (otherData is not null) ShowPlayer(otherData, imgOtherProfile, txtOtherName, txtOtherGuild);
        var (start, windows) = data.GetFightTime(fight.tier);
        // The limit counts from the start of the match's round, not from when the panel was
        // opened.
        targetTime = start + windows.LastQueueTime;
    }

    public override void OnShow()
    {
        base.OnShow();
        var boards = Held?.seasonData!.GetExcel()?.randomMapIDList ?? [];
        // The slide reports later choices through the callback; the call below draws the deck that
        // is selected already.
        mmSlide.Prepare(LastDeckType.KnockoutBattle, EDeckType.Normal, boards, deck => SetDeckForMe(deck.Key));
        SetDeckForMe(mmSlide.deckSlide.currentDeckKey);
    }

    public override void OnPress_SmartphonePrev()
    {
        // The back key first closes a slide that is open, and leaves the panel just when there was
        // none.
        if (!mmSlide.CloseOpenSlide()) OnClick_PrevPage();
    }

    public void SetDeckForMe(int deckKey)
    {
        currentDeckKey = deckKey;
        // A key without a deck gives null, which shows the empty part and greys the fight button.
        // A deck with an invalid card count is shown but can't fight either.
        var deck = Player.playerDeck?.GetValueOrDefault(deckKey);
        hasDeckPart.Object.Active = deck is not null;
        noDeckPart.Active = deck is null;
        startBattleButton.SetInteractableAndGrey(deck?.CheckCardCountValid(Player) == true);
        // Builds new card entries with the tournament's levels, so the player's own collection
        // keeps its real ones.
        hasDeckPart.SetDeck(Player.playerDBEntity!, deck, Player.playerCard!.ToDictionary(
            static card => card.Key, static card => new CardDBEntity { CardID = card.Key, CardLevel = KnockoutCards.LevelOf(card.Key, card.Value.CardLevel) }));
        hasDeckPart.ShowPieces(false);
    }

    public void OnClick_Fight() =>
        new StartMatchmakingRequestAndResponseHandler(currentDeckKey, EGameMode.KnockoutFairFight, currentFight?.GetSearchParams()).Send();

    public void OnClick_OtherPlayer() => OpenPlayerMenu(otherData);

    public void OnClick_EditDeck() => mmSlide.deckSlide.OnClick_Edit(clickFromOtherButton: true);

    protected override void OnFrameWhileShown()
    {
        // If the limit is 13:30:00, the text says from then on that the time is up. The check
        // below holds the panel until 13:30:03, and longer if the player is no longer in the
        // lobby.
        var left = targetTime - Now;
        txtTimer.Content = left <= TimeSpan.Zero ? TextOf("BattleStartQueueOut") : TextOf("BattleStartQueueTimer",
            left.TotalHours > 1 ? TimeStringConvertor.TimeSpanToFormat_HH_mm_ss(left) : TimeStringConvertor.TimeSpanToFormat_mm_ss(left));

        // A search that began in time may still find its opponent.
        if (left > -Farewell || BattleFlow.Instance.Place != PlayerPlace.Lobby) return;
        // Looks the match up again in the held data, as the one given to SetData may be older than
        // the result. A player who has already won reads about the next round instead of being
        // told that time is up.
        if (currentFight is { } own && Held?.getFight(own.tier, own.gameIndex)?.GetWinnerKey() == OwnKey)
            Screens.ShowLifeTimeMessage(Held.TextWhenThrough(own.tier));
        else ShowMessage("BattleStartQueueOut");
        OnClick_PrevPage();
    }
}
