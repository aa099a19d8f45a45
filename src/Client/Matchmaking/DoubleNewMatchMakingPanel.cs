/*
 * Leads into a ladder battle, a friend fight or a training fight, as matchMakingPanelMode decides.
 * Callers set the mode first, then either show the panel or call Init and TryStartBattle on it
 * while it stays hidden. Refresh reloads the last used deck, draws the arena, and hands SelectDeck
 * to the loadout strip, through which a choice in the deck drawer comes back. The deck is held
 * only as currentDeckKey, which the preview, the test area and the battle start all read.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>The screen before a ladder battle, a friend fight or a training fight: the arena, the chosen deck and the loadout.</summary>
public partial class DoubleNewMatchMakingPanel : UIPanelBase, IStartsNextGame
{
    [Part] public MM_FullSlide rightSlide = null!;
    [Part] public DoubleNewSelectedDeck selectedDeck = null!;
    [Part] private SceneObject hasDeckPart = null!;
    [Part] private SceneObject noDeckPart = null!;
    [Part] private List<ButtonAnimationComponent> buttonsInteractableWhenValidDeck = [];
    [Part] private Text txt_GoBattle = null!;
    [Part] private PlayerBuffIconGridParent playerBuffIconGridParent = null!;
    [Part] private MatchMaking_CardGrowthInfo cardGrowthInfo = null!;
    [Part] public MatchTestArea TestArea = null!;

    /// <summary>
    /// Looked up in Player.playerDeck at each use. A key without a deck, such as the initial -1,
    /// shows noDeckPart and makes TryStartBattle return false.
    /// </summary>
    [NotCopied] public int currentDeckKey = -1;
    [NotCopied] private MatchMakingPanelMode matchMakingPanelMode;

    public enum MatchMakingPanelMode
    {
        Normal,
        FriendFight,
        FairFriendFight,
        Traning,
    }

    /// <summary>Mode and friend room are set while the panel is hidden, and must survive until it is shown.</summary>
    public override bool isImportant => true;

    /// <summary>
    /// Only the button's text changes at once. Arena, buffs and card levels follow the mode at the
    /// next Refresh, so the mode must be set before the panel is shown.
    /// </summary>
    public void SetPanelMode(MatchMakingPanelMode mode)
    {
        matchMakingPanelMode = mode;
        txt_GoBattle.Content = Localizer.GetLocalization("UITextCategory", mode == MatchMakingPanelMode.Traning ? "DeckPre_Training" : "DeckPre_Battle");
    }

    /// <summary>Chooses the deck that was used last.</summary>
    public void Init()
    {
        // Replaces whatever key was held before, and needs the player's record to be loaded.
        currentDeckKey = Player.KeyOrFirstDeck(Player.playerDBEntity!.LastUsedDeckID, EDeckType.Normal);
        RefreshAllPlayerBuff();
    }

    /// <summary>Only wins on the ladder are paid, so only there buffs are shown and offered.</summary>
    public void RefreshAllPlayerBuff()
    {
        if (matchMakingPanelMode == MatchMakingPanelMode.Normal) playerBuffIconGridParent.RefreshAllBuff(EPlayerBuffIconType.InDoubleNewMatchMakingPanel);
        else playerBuffIconGridParent.Object.Active = false;
    }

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
        // Gains go first because Refresh draws the rating from the same PendingBattleGains.
        PendingBattleGains.Instance.ApplyAll();
        Refresh();
    }

    public override void OnPress_SmartphonePrev()
    {
        // The first press only closes an open drawer; the screen is left when CloseOpenSlide finds
        // none.
        if (!rightSlide.CloseOpenSlide()) Onclick_BackToMain();
    }

    public void SelectDeck(DeckDBEntity deck)
    {
        currentDeckKey = deck.Key;
        RefreshSelectedDeck();
    }

    public void RefreshSelectedDeck()
    {
        var deck = Player.playerDeck?.GetValueOrDefault(currentDeckKey);
        hasDeckPart.Active = deck is not null;
        noDeckPart.Active = deck is null;
        var isFair = matchMakingPanelMode == MatchMakingPanelMode.FairFriendFight;
        var cards = Player.playerCard ?? [];
        // Builds a separate dictionary of altered clones, so the levels in Player.playerCard stay
        // as they are.
        if (isFair) cards = cards.ToDictionary(static own => own.Key, static own => AtStandardLevel(own.Value));
        // With no deck SetDeck returns at once and keeps its old content, which hasDeckPart hides.
        selectedDeck.SetDeck(Player.playerDBEntity!, deck, cards);
        selectedDeck.ShowPieces(!isFair);
        // Comparing with true also greys the buttons when there is no deck, as null is not true.
        foreach (var button in buttonsInteractableWhenValidDeck) button.SetInteractableAndGrey(deck?.CheckCardCountValid(Player) == true);
        TestArea.Init(currentDeckKey);
    }

    public void OnClick_StartBattle() => TryStartBattle();

    /// <returns>False if the chosen deck can't fight.</returns>
    public bool TryStartBattle()
    {
        // This check comes before anything is closed or sent, so a missing or incomplete deck
        // leaves the screen as it was.
        if (Player.playerDBEntity is null || Player.playerDeck?.GetValueOrDefault(currentDeckKey)?.CheckCardCountValid(Player) != true) return false;
        RefreshBattleEventIfStale();
        Screens.ClearAllUIWithNotImportant();
        if (IsFriendFight && !ConnectionController.InFriendFightRoom) return false;
        // False means either that nothing is due or that the deck isn't viable; both fall through
        // to the check below, which stops the second case.
        if (matchMakingPanelMode == MatchMakingPanelMode.Normal && TryStartBattleThatIsDue()) return true;
        if (!Player.CheckDeckIsViable(currentDeckKey).IsGeneralSuccsess()) return false;

        if (matchMakingPanelMode == MatchMakingPanelMode.Traning) BattleBridgeController.Instance.Start1v1Battle_Local(currentDeckKey, -1);
        else if (IsFriendFight)
        {
            var mode = matchMakingPanelMode == MatchMakingPanelMode.FairFriendFight ? EGameMode.PvPFreindFairFight : EGameMode.PvPFreindFight;
            // The room id travels as the request's text parameter, so SetFriendRoomId must have
            // been called before.
            new StartMatchmakingRequestAndResponseHandler(currentDeckKey, mode, [$"{friendRoomId}"]).Send();
        }
        else new StartMatchmakingRequestAndResponseHandler(currentDeckKey, EGameMode.PvP).Send();
        return true;
    }

    /// <summary>The tutorial and the main story go before a battle on the ladder.</summary>
    private bool TryStartBattleThatIsDue()
    {
        if (Player.GO_TO_TUTORIAL_BATTLE)
        {
            BattleBridgeController.Instance.StartTutorialFakeBattle(currentDeckKey);
            return true;
        }
        // Whichever call succeeds leaves its fight id in story. A lesson wins, since the main
        // story is only asked for when there is no lesson.
        var isLesson = Player.TryGetCurrentFourCardFreeBattleCustomFightID(out var story);
        if (!isLesson && !Player.TryGetMainStoryBattle(out story)) return false;
        // Checked before the question below, so the player isn't asked about a battle that this
        // deck can't enter.
        if (!Player.CheckDeckIsViable(currentDeckKey).IsGeneralSuccsess()) return false;
        StartMatchmakingRequestAndResponseHandler start = new(currentDeckKey, EGameMode.BattleCampaignAsPVP, [story]);
        // Lessons are repeated until they are won. The story's battle comes only once, even if the player loses it.
        if (isLesson) start.Send();
        else Screens.Ask(CampaignExcelManager.Instance.GetDataByID(story)!.desc, start.Send);
        // Also true when only the question was opened, which keeps the caller from starting a
        // ladder battle beside it.
        return true;
    }

    public void DirectlyToNextGame()
    {
        StartRoutine(Waiting());

        IEnumerator Waiting()
        {
            // Mode and deck are read after the wait, so the battle starts with what is chosen by
            // then.
            yield return Wait.Seconds(IStartsNextGame.Delay);
            OnClick_StartBattle();
        }
    }

    public void Onclick_BackToMain()
    {
        // Going back gives up the room, unlike opening the deck editor, which leads back here.
        if (IsFriendFight) ConnectionController.Instance.SendLeaveWaitingRoomRequest();
        Screens.ShowPanel<MainPanel>();
    }

    public void OnClick_EditDeck() => rightSlide.deckSlide.OnClick_Edit(clickFromOtherButton: true);

    private void Refresh()
    {
        // Init must precede RefreshSelectedDeck, which draws the key it sets. Prepare can't supply
        // that key: the deck drawer picks its own on refresh and calls SelectDeck only on a click.
        Init();
        Screens.HideAllUIBase<UIBarBase>();
        Screens.CloseAllBattleRelatedUI();
        RefreshArenaRecord();
        cardGrowthInfo.SetData();
        rightSlide.Prepare(LastDeckType.NormalBattle, EDeckType.Normal, Boards, SelectDeck);
        RefreshSelectedDeck();
    }

    /// <summary>The weekend event changes a battle's rewards, and may have begun or ended since the login.</summary>
    public static void RefreshBattleEventIfStale()
    {
        var now = TimeControl.GetNowTime();
        var isKnownToRun = Player.battleEventData is { eventId: not BattleEventCounter.DefaultEventId } known && now.IsInRange(known.startTime, known.endTime);
        // Asks the server only when the stored event and the schedule disagree. If an event began
        // after the login, the first is false and the second true, so a request goes out; if both
        // are false, none does.
        if (isKnownToRun != EventScheduleExcelManager.Instance.HasRunningEvent(now)) new GetBattleEventDataRequestAndResponseHandler().Send();
    }

    private static CardDBEntity AtStandardLevel(CardDBEntity card)
    {
        var fair = card.Clone();
        fair.CardPiece = 0;
        if (card.cardExcel is { } row && CardRarityExcelManager.Instance.GetDataByRarity(row.rarityType) is { } rarity)
        {
            // The higher of the two counts: standard 5 with minimum 7 gives 7. A card without a
            // row or rarity keeps its own level.
            fair.CardLevel = Math.Max(rarity.standardLevel, rarity.minLevel);
        }
        return fair;
    }
}
