/*
 * Fights or fetches battles, then opens, watches, likes and leaves their replays as a player would
 * from the lobby, a list or a shared link. Each test owns its TestGame and logs in by itself, so
 * no state is shared between them. OpenOwnList leads from the main panel to the player's own
 * replays, LikeAtTheEnd cuts a running replay short and likes it, and EntryWith builds a list
 * entry without any battle. Waits stand between the steps because screens, playback and the
 * server's answers take time.
 */
using Engine;
using Morvia.Game.EntityData;

namespace ZarnGame;

/// <summary>From the lobby to a replay and back, against the real server.</summary>
public sealed class ReplayBrowserTests
{
    /// <summary>
    /// Bounds the waits for playback, so a replay that hangs fails the test; a replay watched
    /// through to its end gets twice as many.
    /// </summary>
    private const int MostFrames = 3600;

    [Fact]
    public void AFoughtBattleIsWatchedFromTheListAndItsLikeIsKept()
    {
        using var game = new TestGame();
        var ann = game.LogIn(AccountStage.WeekOld);
        var fighter = new Fighter(ann).Search();
        // Plays on to a decision in turn 2 before conceding, so the record holds some moves and
        // not just the concession.
        Fighter.PlayUntil(() => fighter.Turn == 2 && fighter.IsAsked, fighter);
        var seat = fighter.Battle!.GetSelfPlayerBase()!.playerIndex;
        ann.Do(() => fighter.Battle!.playerInputs[seat].Concede(seat, EConcedeAction.WantToConcede));
        Fighter.PlayUntil(() => fighter.SeesResult, fighter);
        // Has to be taken before the result is left, because fighter.Battle gives the replay's
        // battle later on.
        var end = Fighter.StateOf(fighter.Battle!.runtimeModel);
        fighter.LeaveResult();

        OpenOwnList(ann).Click("Watch");
        ann.Host.WaitUntil(() => ann.Host.IsShown("Speed"), "the controls are shown", MostFrames);
        // With the controls shown, fighter.Battle is the replay. Its final state must equal that
        // of the battle fought.
        var replay = fighter.Battle!;
        ann.Host.Click("Speed");
        ann.Host.WaitUntil(() => ann.Host.IsShown("WatchAgain"), "the replay has ended", MostFrames * 2);
        Assert.Equal(end, Fighter.StateOf(replay.runtimeModel));

        ann.Host.Click("WatchAgain");
        LikeAtTheEnd(ann);
        ann.WaitFor<NewReplayListPopup>();
        Assert.Null(fighter.Battle);

        game.Restart();
        ann.Do(static () => OverlapUIManager.Instance.ShowPanel<MainPanel>());
        var entry = OpenOwnList(ann).Find<NewSingleReplayPanel>().simpleReplay;
        // The entry is read after a restart, so the like and the view were kept. Views is 1
        // although the replay was started twice, by Watch and by WatchAgain.
        Assert.Equal((true, true, 1, 1), (entry.watched, entry.liked, entry.recordBase.likes, entry.recordBase.views));
    }

    [Fact]
    public void APartyReplayGoesOnWithItsControlsAfterTheViewerHasConceded()
    {
        using var game = new TestGame();
        var ann = game.LogIn(AccountStage.WeekOld);
        ann.Do(static () => OverlapUIManager.Instance.ShowPanel<MainPanel>());
        ann.WaitFor<MainPanel>();
        ann.Host.Click("Party");
        ann.WaitFor<MultiplayerMatchMakingPanel>();
        ann.Host.Click("Start");
        var fighter = new Fighter(ann);
        Fighter.PlayUntil(() => fighter.IsAsked, fighter);
        var seat = fighter.Battle!.GetSelfPlayerBase()!.playerIndex;
        ann.Do(() => fighter.Battle!.playerInputs[seat].Concede(seat, EConcedeAction.WantToConcede));
        Fighter.PlayUntil(() => fighter.SeesResult, fighter);
        fighter.LeaveResult();
        // The other players fight on after ann has left, so the server gets time to finish the
        // battle before the list is asked for it.
        game.Server.Wait(3600);

        OpenOwnList(ann).Click("Watch");
        var panel = ann.WaitFor<ReplayInputPanel>();
        ann.Do(() => ((ClientReplayBattleController)fighter.Battle!).SetSpeed(4));
        // hasPlayedEnd is set while the concession is shown and cleared when the battle goes on,
        // so these two waits only work in this order.
        ann.Host.WaitUntil(() => panel.hasPlayedEnd, "the concession is shown", MostFrames);
        ann.Host.WaitUntil(() => !panel.hasPlayedEnd && panel.turnCount == 2, "the battle goes on", MostFrames);
        ann.Host.Click("FinishReplay");
        // The result lists all four players, though the viewer left the battle early.
        Assert.Equal(4, ann.WaitFor<ReplayResultPopup>().Object.GetComponentsInChildren<BattleResultPlayerInfo>().Count);
    }

    [Fact]
    public void TheBestBattlesHideTheirOutcomeAndComeInPagesAsTheListIsScrolled()
    {
        using var game = new TestGame();
        var ann = game.LogIn();
        ann.Do(static () => OverlapUIManager.Instance.Popup<NewReplayListPopup>());
        var list = ann.WaitFor<NewReplayListPopup>();
        // A page holds 5 entries; the scroll to the end below must bring the second and make it
        // 10.
        ann.Host.WaitUntil(() => list.currentReplayCount == 5, "the first page is shown");
        Assert.All(ann.Host.Find<NewSingleReplayPanel>().playerList.Shown, static player => Assert.Equal("", player.resultText.Content));

        // Opens a card and closes it again first, so the scrolling is tried on a list that has
        // been covered and uncovered.
        ann.Host.Click(ann.Host.Find<CardInReplayPanel>().Object);
        ann.WaitFor<CardInfoPanel>();
        ann.Host.PressBack();
        ann.Host.Wait(0.5);
        ann.Host.TurnWheel(HeadlessHost.MiddleOf(list.scrollRect.Object), -20);
        ann.Host.Step(2);
        Assert.Equal(10, list.currentReplayCount);

        // Negative turns go down the list and positive ones up, so this climbs back in small steps
        // and looks at the entries at each stop.
        for (var turn = 0; turn < 6; turn++)
        {
            ann.Host.TurnWheel(HeadlessHost.MiddleOf(list.scrollRect.Object), 1);
            ann.Host.Wait(0.3);
            var content = list.scrollRect.Content!;
            // The part of the content in view, measured downwards from the content's top: scrolled
            // by 300 in a window 700 high, it runs from 300 to 1000.
            var (top, bottom) = (content.AnchoredPosition.Y, content.AnchoredPosition.Y + list.scrollRect.Object.Rect.Height);
            // Entries lie below the content's top at negative offsets, hence the changed signs.
            // One with OffsetMax.Y -250 and OffsetMin.Y -450 spans 250 to 450; in a view from 300
            // to 1000 it counts, as being partly visible is enough.
            var inView = content.Object.GetComponentsInChildren<NewSingleReplayPanel>()
                .Where(entry => entry.Object.Rect is var rect && -rect.OffsetMin.Y > top && -rect.OffsetMax.Y < bottom).ToList();
            Assert.InRange(inView.Count, 3, 4);
            // An entry in view must have its contents switched on, or the player would scroll past
            // empty rows.
            Assert.All(inView, static entry => Assert.True(entry.panelWhole.Active));
        }
    }

    [Fact]
    public void TheListKeepsItsPlaceWhileOneOfItsReplaysIsWatched()
    {
        using var game = new TestGame();
        var ann = game.LogIn();
        ann.Do(static () => OverlapUIManager.Instance.ShowPanel<MainPanel>());
        ann.Do(static () => OverlapUIManager.Instance.Popup<NewReplayListPopup>());
        var list = ann.WaitFor<NewReplayListPopup>();
        ann.Host.WaitUntil(() => list.currentReplayCount == 5, "the first page is shown");
        ann.Host.TurnWheel(HeadlessHost.MiddleOf(list.scrollRect.Object), -20);
        ann.Host.Wait(1);
        var place = list.scrollRect.Content!.AnchoredPosition.Y;
        // Index 5 is the sixth entry, which exists only once the second page has come.
        var watched = list.scrollRect.Content.Object.GetComponentsInChildren<NewSingleReplayPanel>()[5];

        ann.Do(watched.OnClick_Watch);
        LikeAtTheEnd(ann);
        ann.WaitFor<NewReplayListPopup>();
        ann.Host.Wait(1);
        ann.WaitForAnswers();
        // list and watched were taken before the replay, so this holds only if the popup kept its
        // entries and didn't build new ones. The place must match exactly.
        Assert.Equal((true, 10, place), (watched.watchedObj.Active, list.currentReplayCount, list.scrollRect.Content.AnchoredPosition.Y));
    }

    [Fact]
    public void ALinkOffersItsReplayAndADeadOneSaysSo()
    {
        using var game = new TestGame();
        var ann = game.LogIn();
        SimpleBattleReplay? best = null;
        // best stays null until the answer runs the callback; it is first used after Offer has
        // waited for a popup.
        ann.Do(() => new GetListReplayRequestAndResponseHandler(new(1, EReplayListType.Top, arenaLv: 1), answer => best = answer.replayList![0]).Send());

        // A key without a replay: the popup has to stop loading and show its empty state.
        var offer = Offer(new() { key = 999_999 });
        Assert.Equal((true, false), (offer.emptyState.Active, offer.loadingImage.Active));
        // The result is not assigned, since offer already refers to the popup that is shown again
        // here.
        Offer(best!.recordBase);
        ann.Host.FindText("Look wants to show you a battle!");
        Assert.True(offer.replayPanel.newObj.Active);
        // Noted before the like, so that the text can be compared with one more: from 3 likes to
        // "4".
        var likes = best.recordBase.likes;
        ann.Host.Click("Watch");
        LikeAtTheEnd(ann);
        ann.WaitFor<CheckToWatchReplayPopup>();
        ann.WaitForAnswers();
        Assert.Equal((false, true, $"{likes + 1}"),
            (offer.replayPanel.newObj.Active, offer.replayPanel.watchedObj.Active, offer.replayPanel.reactions.likeCountText.Content));

        // Builds the link and hands it to Init, so that writing a link and reading it are tried
        // together.
        CheckToWatchReplayPopup Offer(BattleRecordDBEntity header)
        {
            ann.Do(() => OverlapUIManager.Instance.PopupDirectly<CheckToWatchReplayPopup>()!
                .Init(UrlBuildAndParse.GenerateShareReplayURL(header, EReplayListType.Top, "Look")));
            return ann.WaitFor<CheckToWatchReplayPopup>();
        }
    }

    [Fact]
    public void ADeckIsCopiedFromAReplayIntoTheEditor()
    {
        using var game = new TestGame();
        var ann = game.LogIn(AccountStage.WeekOld);
        ann.Do(static () => OverlapUIManager.Instance.ShowPanel<MainPanel>());
        var own = ann.Data.GetFirstDeckByType(EDeckType.Normal);
        // The entry carries the player's own deck, so the copy consists of cards this account has
        // a deck of.
        ann.Do(() => OverlapUIManager.Instance.PopupDirectly<ReplayResultOutsidePopup>()!.Init(EntryWith(own)));
        ann.WaitFor<ReplayResultOutsidePopup>();

        ann.Host.Click("CopyDeck");
        ann.WaitFor<TwoButtonPopUpPanel>();
        ann.Host.Click("btnR");
        var editor = ann.WaitFor<NewCardDeckPanel>();
        ann.Host.Wait(1);
        Assert.Equal(CardDeckPanelState.EditDeck, editor.panelState);
        // No popup may be left over the editor, neither the question nor the replay's result.
        ann.Do(static () => Assert.Null(OverlapUIManager.Instance.currentPopup));
    }

    [Fact]
    public void AReplaysOpponentWithoutAccountHasAProfileAndBecomesAFriend()
    {
        using var game = new TestGame();
        var ann = game.LogIn();
        ann.Do(static () => OverlapUIManager.Instance.ShowPanel<MainPanel>());
        var entry = EntryWith(ann.Data.GetFirstDeckByType(EDeckType.Normal));
        // Turns the entry's only player into one without an account; the name set here has to
        // reach both the profile and the friend list.
        entry.players[0].isAI = true;
        entry.players[0].playerAccountId = "AI_Pe00011";
        entry.players[0].playerName = "Acorn";
        ann.Do(() => OverlapUIManager.Instance.PopupDirectly<ReplayResultOutsidePopup>()!.Init(entry));
        ann.WaitFor<ReplayResultOutsidePopup>();

        Choose(SubMenuButtonType.Information);
        var profile = ann.WaitFor<PlayerInfoPanel>();
        ann.WaitForAnswers();
        Assert.Equal((true, "Acorn"), (profile.contentPanel.Active, profile.playerName.Content));
        ann.Host.PressBack();
        ann.Host.Wait(1);
        Choose(SubMenuButtonType.AddFriend);
        // The friend appears only after the server's answer, so the list is polled instead of read
        // once.
        ann.Host.WaitUntil(() => ann.Data.GetFriends().Exists(static friend => friend.tinyData?.playerName == "Acorn"), "Acorn is a friend");

        // Opens the menu from the player's face each time, since the profile visited in between
        // has covered it.
        void Choose(SubMenuButtonType type)
        {
            ann.Host.Click("Face");
            var menu = ann.WaitFor<ClickPlayerSubPanel>();
            ann.Host.Wait(0.5);
            ann.Host.Click(menu.GetButtonObject(type)!);
        }
    }

    /// <summary>
    /// Expects a replay that has just been started. The first Back ends it early, which brings the
    /// end controls with Like; the second leaves it, and the caller then waits for the screen it
    /// came from.
    /// </summary>
    private static void LikeAtTheEnd(TestPlayer player)
    {
        player.Host.WaitUntil(() => player.Host.IsShown("Speed"), "the controls are shown", MostFrames);
        player.Host.Wait(0.3);
        player.Host.PressBack();
        player.Host.WaitUntil(() => player.Host.IsShown("WatchAgain"), "the replay has been ended", MostFrames);
        player.Host.Click("Like");
        player.Host.Wait(0.5);
        player.Host.PressBack();
    }

    /// <summary>
    /// Gives one player at index 0 with a hero card and the deck's cards, all at level 1. Index()
    /// numbers the cards from 0, so the third gets cardIndex 2.
    /// </summary>
    private static SimpleBattleReplay EntryWith(DeckDBEntity deck)
    {
        var entry = new SimpleBattleReplay { players = new() { [0] = new() { playerAccountId = "somebody", characterCardId = deck.CharacterCardId } } };
        entry.cards.Add(new() { recordType = EBattleRecordCardType.Character, cardId = deck.CharacterCardId, cardLevel = 1 });
        entry.cards.AddRange(deck.GetCardsList().Index().Select(static slot =>
            new BattleRecordCardDBEntity { recordType = EBattleRecordCardType.Deck, cardIndex = slot.Index, cardId = slot.Item.CardId, cardLevel = 1 }));
        return entry;
    }

    /// <summary>
    /// Needs the main panel to be open or on its way. Waits for the server's answers at the end,
    /// because the entries come with them, and returns the host so that a caller can go straight on
    /// with a click.
    /// </summary>
    private static HeadlessHost OpenOwnList(TestPlayer player)
    {
        player.WaitFor<MainPanel>();
        player.Host.Wait(3);
        player.Host.Click("Replays");
        player.WaitFor<NewReplayListPopup>();
        player.Host.Click("Own");
        player.Host.Wait(0.5);
        player.WaitForAnswers();
        return player.Host;
    }
}
