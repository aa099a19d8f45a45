/*
 * Plays the ways into a battle and back: choosing deck and dice, searching on the ladder or for a
 * party, fighting, and what the lobby shows afterwards. Each test starts its own game and brings a
 * player to the main panel through InLobby; the account stage affects which screens come next.
 * Click presses a named control and lets the screen settle. Where a battle is fought, a Fighter
 * plays it for the client, often only until IsAsked, after which the server is told who wins.
 */
using Engine;
using Morvia.Game.Entity;
using Morvia.Game.EntityData;

namespace ZarnGame;

public sealed class MatchMakingTests
{
    /// <summary>
    /// The main panel is opened by a direct call rather than through the start-up screens. The
    /// extra half second lets it settle before the first click.
    /// </summary>
    private static TestPlayer InLobby(TestGame game, AccountStage stage)
    {
        var player = game.LogIn(stage);
        player.Do(static () => OverlapUIManager.Instance.ShowPanel<MainPanel>());
        player.WaitFor<MainPanel>();
        player.Host.Wait(0.5);
        return player;
    }

    /// <summary>
    /// The wait is part of the step: a test that must see what happens right after a press calls
    /// Host.Click instead.
    /// </summary>
    private static void Click(TestPlayer player, string name)
    {
        player.Host.Click(name);
        player.Host.Wait(0.6);
    }

    /// <summary>
    /// Choosing a dice that is not owned leads to the mail that holds it. After the claim and the
    /// closing of the popups the same drawer must still be there, now with a dice that can be used.
    /// </summary>
    [Fact]
    public void DiceFetchedFromTheMailCanBeUsedInTheDrawerThatLedThere()
    {
        using var game = new TestGame();
        var ann = InLobby(game, AccountStage.Veteran);
        MailRewardDBEntity dice = new() { rewardType = RewardType.diceSkin, strParam = "Golden", rewardAmount = 1 };
        game.Server.Run(() => game.Server.Get<PostOffice>().Send(ann.Key, "EventReward", [dice]));
        Click(ann, "StartMatchButtonPanel");
        Click(ann, "Dice");
        Click(ann, "GoldenDice");
        Click(ann, "Open");
        Click(ann, "Claim");
        // The claim has to be answered first, or the second click on the dice could still find it
        // not owned.
        ann.WaitForAnswers();
        ann.Do(static () => OverlapUIManager.Instance.ClearPopUp());
        ann.Host.Wait(0.6);

        Click(ann, "GoldenDice");
        ann.WaitForAnswers();
        Assert.Equal("Golden", ann.Stored.GetNowActiveDiceModelID());
    }

    [Fact]
    public void APlayerChoosesDeckAndDiceCancelsASearchAndFights()
    {
        using var game = new TestGame();
        var ann = InLobby(game, AccountStage.Veteran);
        ann.Change(static data => (data.ownedDice ??= [])["Jade"] = new PlayerOwnedDiceDBEntity { diceID = "Jade" });
        Click(ann, "StartMatchButtonPanel");
        var panel = ann.WaitFor<DoubleNewMatchMakingPanel>();

        Click(ann, "charCard");
        Assert.NotNull(OverlapUIManager.Instance.currentPopup);
        ann.Host.PressBack();
        ann.Host.Wait(0.5);

        Click(ann, "Decks");
        var other = panel.Object.GetComponentsInChildren<DeckPanelPre>().Last();
        // A precondition: if the last deck were already the chosen one, the later check of the
        // battle's deck would prove nothing.
        Assert.NotEqual(other.deckDB!.Key, panel.currentDeckKey);
        ann.Host.Click(other.Object);
        Click(ann, "Dice");
        ann.Host.Click(panel.Object.GetComponentsInChildren<DiceSkinSelector>().ElementAt(1).Object);
        ann.Host.Wait(0.3);
        ann.Host.PressBack();
        ann.Host.Wait(0.3);

        Click(ann, "Start");
        ann.Host.PressBack();
        ann.WaitFor(static () => OverlapUIManager.Instance.currentPopup == null, "the search is cancelled");
        // Leaves time for a battle to start if the server were still searching; the closed popup
        // alone would not show that the search has ended.
        ann.Host.Wait(8);
        var fighter = new Fighter(ann);
        Assert.Null(fighter.Battle);

        Click(ann, "Start");
        ann.Host.WaitUntil(() => ann.Host.IsShown("figure"), "the rival is shown");
        // Read while the search still shows the rival, and compared later with the name at the
        // other seat of the battle.
        var rival = ann.Host.Find("info_name").GetComponent<Text>()!.Content;
        ann.Host.WaitUntil(() => fighter.Battle != null, "the battle starts");
        var seats = fighter.Battle!.battleSetting.playerInfoList;
        var own = seats.Single(seat => seat.playerAccountId == ann.Key);
        Assert.Equal((other.deckDB.CharacterCardId, "Jade"), (own.playerDeck.CharacterCardId, own.bringDiceID));
        Assert.Equal(rival, seats.Single(seat => seat != own).playerAccountName);

        Fighter.PlayUntil(() => fighter.SeesResult, fighter);
        ann.Do(() => fighter.Result!.OnClick_NextGame());
        ann.Host.WaitUntil(() => ann.Host.IsShown("Cancel"), "the next search runs");
        Click(ann, "Cancel");
        ann.Host.PressBack();
        ann.Host.Wait(4);

        // The restart makes sure that both choices come from stored data and not from the memory
        // of the running client.
        game.Restart();
        Assert.Equal((other.deckDB.Key, "Jade"), (ann.Data.playerDBEntity!.LastUsedDeckID, ann.Data.GetNowActiveDiceModelID()));
    }

    [Fact]
    public void TheLaddersPanelTakesWhatTheLastBattleHasBrought()
    {
        using var game = new TestGame();
        var ann = InLobby(game, AccountStage.WeekOld);
        Click(ann, "StartMatchButtonPanel");
        ann.WaitFor<DoubleNewMatchMakingPanel>();
        Click(ann, "Start");
        var fighter = new Fighter(ann);
        Fighter.PlayUntil(() => fighter.IsAsked, fighter);
        // There has to be a running battle before the server can end it, so the fighter first
        // plays until IsAsked.
        game.Server.WinBattleOf(ann.Key);
        Fighter.PlayUntil(() => fighter.SeesResult, fighter);
        // The battle's gains wait here until a screen takes them. Once the next search is
        // cancelled, the panel must leave neither a rating nor rewards behind.
        Assert.True(ann.Read(static () => PendingBattleGains.Instance.NextELO is not null));

        ann.Do(() => fighter.Result!.OnClick_NextGame());
        ann.Host.WaitUntil(() => ann.Host.IsShown("Cancel"), "the next search runs");
        Click(ann, "Cancel");
        Assert.True(ann.Read(static () => PendingBattleGains.Instance is { NextELO: null, HasRewards: false }));
    }

    [Fact]
    public void WhatABattleHasBroughtDoesNotFlyAcrossTheNextSearch()
    {
        using var game = new TestGame();
        var ann = InLobby(game, AccountStage.New);
        Click(ann, "StartMatchButtonPanel");
        var fighter = new Fighter(ann);
        Fighter.PlayUntil(() => fighter.IsAsked, fighter);
        game.Server.WinBattleOf(ann.Key);
        Fighter.PlayUntil(() => fighter.SeesResult, fighter);

        ann.Do(() => fighter.Result!.OnClick_NextGame());
        ann.Host.WaitUntil(() => ann.Host.IsShown("Cancel"), "the next search runs");
        // Looks ten times over about one second, since a flight that starts late would escape a
        // single look.
        for (var i = 0; i < 10; i++)
        {
            ann.Host.Wait(0.1);
            Assert.False(SeesFlight());
        }
        // Pressed through the host and not through the helper, whose wait of 0.6 seconds could let
        // the flight pass unseen.
        ann.Host.Click("Cancel");
        ann.Host.WaitUntil(SeesFlight, "the lobby shows what was won");
        var coins = ann.Host.Find<NewPlayerDataBarPanel>().lifeTimeAddMoney;
        ann.Host.WaitUntil(() => coins.nowState == LifeTimeScrollingNumberPanel.CountDownState.FinishAdd, "the gain is named");

        Click(ann, "StartMatchButtonPanel");
        Assert.False(SeesFlight());

        bool SeesFlight() => ann.Read(static () => DisplayerHandler.Instance.UI_Parent!.Object.GetComponentsInChildren<VundoConvergenceEffect>().Any());
    }

    [Fact]
    public void AfterTheThirdWinPlayAgainAsksBecauseABattleIsDueThatComesOnce()
    {
        using var game = new TestGame();
        var ann = InLobby(game, AccountStage.New);
        // Two wins are set, so the battle won below is the third.
        ann.Change(static data => data.playerDBEntity!.WinCount = 2);
        Click(ann, "StartMatchButtonPanel");
        var fighter = new Fighter(ann);
        Fighter.PlayUntil(() => fighter.IsAsked, fighter);
        game.Server.WinBattleOf(ann.Key);
        Fighter.PlayUntil(() => fighter.SeesResult, fighter);

        ann.Do(() => fighter.Result!.OnClick_NextGame());
        Assert.EndsWith("Are you ready?", ann.WaitFor<TwoButtonPopUpPanel>().showText.Content);
        // Going back declines. The lobby's button then opens the match-making panel, where a new
        // player with one deck would otherwise go straight into a search.
        ann.Host.PressBack();
        ann.Host.Wait(0.6);
        Click(ann, "StartMatchButtonPanel");
        ann.WaitFor<DoubleNewMatchMakingPanel>();
    }

    [Fact]
    public void PlayAgainSearchesAlsoIfTheGameWasRestartedDuringTheBattle()
    {
        using var game = new TestGame();
        var ann = InLobby(game, AccountStage.WeekOld);
        var fighter = new Fighter(ann).Search();
        Fighter.PlayUntil(() => fighter.IsAsked, fighter);
        // Only the client restarts; the server keeps the battle, and the fighter picks it up again
        // after the login. The result must then be able to start a search although this client did
        // not start the battle itself.
        ann.Restart();
        fighter.ResumeAfterLogin();
        Fighter.PlayUntil(() => fighter.IsAsked, fighter);
        game.Server.WinBattleOf(ann.Key);
        Fighter.PlayUntil(() => fighter.SeesResult, fighter);

        ann.Do(() => fighter.Result!.OnClick_NextGame());
        ann.Host.WaitUntil(() => ann.Host.IsShown("Cancel"), "the next search runs");
    }

    [Fact]
    public void TheNextPartySeasonBeginsWhileTheLobbyIsOpen()
    {
        using var game = new TestGame();
        var ann = InLobby(game, AccountStage.WeekOld);
        var season = ann.Data.ffaMainData!.key;
        // Only the date moves: the client has to learn of the new season without a click or a new
        // login.
        game.MoveDate(TimeSpan.FromDays(30));
        ann.WaitFor(() => ann.Data.ffaMainData!.key > season, "the next season");
    }

    [Fact]
    public void ANewPlayerSearchesStraightFromTheLobby()
    {
        using var game = new TestGame();
        var ann = InLobby(game, AccountStage.New);
        Click(ann, "StartMatchButtonPanel");
        // The search is a popup over the main panel, and no match-making panel comes between, as
        // this player has no second deck to choose.
        Assert.True(ann.Read(static () => OverlapUIManager.Instance is { currentPanel: MainPanel, currentPopup: MatchIsMakingPanel }));
        Click(ann, "Cancel");
    }

    [Fact]
    public void ANewPlayerWithASecondDeckChoosesOneFirst()
    {
        using var game = new TestGame();
        var ann = InLobby(game, AccountStage.New);
        // A copy of the first deck under its own key, 2: having a second deck is what counts, not
        // how the two differ.
        ann.Change(static data => data.playerDeck![2] = new(data.GetFirstDeckByType(EDeckType.Normal)) { Key = 2 });
        Click(ann, "StartMatchButtonPanel");
        ann.WaitFor<DoubleNewMatchMakingPanel>();
    }

    [Fact]
    public void ADeckChosenForThePartyIsRememberedAtOnceAndTheLadderKeepsItsOwn()
    {
        const int Second = 50;
        using var game = new TestGame();
        var ann = InLobby(game, AccountStage.WeekOld);
        // The party shows decks of the Night type, so a second one is added for the player to
        // choose. The ladder's deck is held in LastUsedDeckID and must not follow that choice.
        ann.Change(static data => data.playerDeck![Second] = new(data.GetFirstDeckByType(EDeckType.Night)) { Key = Second });
        var ladder = ann.Data.playerDBEntity!.LastUsedDeckID;
        var first = ann.Data.GetFirstDeckByType(EDeckType.Night).Key;
        Assert.Equal(first, Shown());
        Click(ann, "Decks");
        var decks = ann.Host.Find<MultiplayerMatchMakingPanel>().Object.GetComponentsInChildren<DeckPanelPre>();
        ann.Host.Click(decks.Single(static deck => deck.deckDB!.Key == Second).Object);

        game.Restart();
        ann.Do(static () => OverlapUIManager.Instance.ShowPanel<MainPanel>());
        ann.WaitFor<MainPanel>();
        Assert.Equal((Second, ladder), (Shown(), ann.Data.playerDBEntity!.LastUsedDeckID));

        // The next account on this device has its own choice.
        ann.Host.PressBack();
        ann.WaitFor<MainPanel>();
        // With the account's choices emptied, deck 50 could only come from something kept on the
        // device, so the first deck has to be shown again.
        ann.Change(static data => data.playerDBEntity!.LastUsedDecks = []);
        Assert.Equal(first, Shown());

        // Opens the party panel and leaves it open. The caller has to return to the lobby before
        // using this again, because it clicks the lobby's button.
        int Shown()
        {
            Click(ann, "Party");
            return ann.WaitFor<MultiplayerMatchMakingPanel>().rightSlide.deckSlide.currentDeckKey;
        }
    }

    [Fact]
    public void TheArenasArePagedFromThePlayersOwnAndExplainTheirSlots()
    {
        using var game = new TestGame();
        var ann = InLobby(game, AccountStage.New);
        Click(ann, "MiniMap/MainPanelMiniMap/Arena");
        var panel = ann.WaitFor<ArenaInfoPanel>();
        Assert.False(ann.Host.IsShown("Previous"));
        Assert.False(ann.Host.IsShown("Lock"));

        Click(ann, "Next");
        Assert.Equal(2, panel.showArenaLevel);
        // A turn of -1 over the panel pages from arena 2 to 3, and a turn of 1 over arenaLV_text
        // goes back to 2, so both directions and two places under the pointer are covered.
        foreach (var (over, turns, level) in new[] { (panel.Object, -1, 3), (ann.Host.Find("arenaLV_text"), 1, 2) })
        {
            ann.Host.TurnWheel(HeadlessHost.MiddleOf(over), turns);
            ann.Host.Wait(0.5);
            Assert.Equal(level, panel.showArenaLevel);
        }
        Assert.True(ann.Host.IsShown("Lock"));
        Assert.Equal("FinancialCenter", panel.Object.GetComponentInChildren<CardInUnlockCardPanelPrefab>()!.GetWonderData()!.id);

        Click(ann, "Chests");
        Assert.IsType<ChestDetailInfoPanel>(OverlapUIManager.Instance.currentPopup);
        ann.Host.PressBack();

        ann.Host.Wait(1);
        var board = ClientBattleControllerBase.Instance!;
        var slots = board.runtimeModel.mapData.GetAllSlots();
        var picture = ann.Host.Find("Board").Rect;
        Explains(slots.First(static slot => slot.slotEffect is MapSlotEffect_GainMissile), "GainMissile", "Backyard Missile Shop");
        // Nobody knows yet what the battle will draw for it.
        Explains(slots.First(static slot => slot.slotEffect is MapSlotEffect_PreEffect), "PreEffect", "It shows its face when the battle starts.");

        ann.Host.PressBack();
        ann.WaitFor<MainPanel>();
        // The controller behind the picture of the board has to be gone once the panel is closed.
        Assert.Null(ClientBattleControllerBase.Instance);

        void Explains(MapGridSlot slot, string face, string text)
        {
            var view = board.GetDisplaySlot(slot.x, slot.y)!;
            Assert.Same(StaticDataGetter.LoadSlotTexture(face), view.rendererSlotFace!.OwnMaterial.MainTexture);
            var inPicture = board.battleCamera.WorldToScreen(view.Transform.Position);
            // Goes from the picture's middle to its corner and from there to the slot. A picture
            // of 200 by 100 with its middle at (400, 300) and a slot at (50, 20) inside it give
            // (400 + 50 - 100, 300 + 20 - 50), which is (350, 270).
            ann.Host.Press(HeadlessHost.MiddleOf(picture.Object) + new System.Numerics.Vector2(inPicture.X, inPicture.Y) - picture.Size / 2);
            ann.Host.Wait(0.5);
            Assert.Contains(ann.Host.Find<BattleSlotInfoPanel>().Object.GetComponentsInChildren<Text>(), shown => shown.Content == text);
            ann.Host.Release();
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AWinIntoTheNextArenaShowsWhatItUnlocksAndLeadsToTheLobby(bool isSkippedWithEscape)
    {
        using var game = new TestGame();
        var ann = InLobby(game, AccountStage.New);
        // From 95 a single win is enough to reach arena 2, which ArenaLV confirms below. The
        // highest rating is set as well, so the two agree before the battle.
        ann.Change(static data => data.playerDBEntity!.ELO = data.playerDBEntity.HighestELO = 95);
        var loser = new TestFighter(game.Server, game.Server.LogIn());
        loser.Client.Change(static data => data.playerDBEntity!.ELO = 95);
        Click(ann, "StartMatchButtonPanel");
        loser.Search();
        var fighter = new Fighter(ann);
        // Otherwise the room may wait for the other client, which stands still while the loser gives up.
        Fighter.PlayUntil(() => fighter.IsAsked || loser.HasTurn, fighter);
        loser.Try(new ConcedePIAction(loser.Seat, EConcedeAction.WantToConcede));
        Fighter.PlayUntil(() => fighter.SeesResult, fighter);

        ann.Host.PressBack();
        ann.WaitFor<ArenaLevelUpAlertPanelNew>();
        ann.Host.WaitUntil(() => ann.Host.IsShown("Onward"), "the maps have changed");
        // Both ways have to end at the same info panel: one press of Onward, or two presses of
        // back half a second apart.
        if (isSkippedWithEscape)
        {
            ann.Host.PressBack();
            ann.Host.Wait(0.5);
            ann.Host.PressBack();
        }
        else Click(ann, "Onward");
        var info = ann.WaitFor<ArenaLevelUpInfoPanel>();
        Assert.NotEmpty(info.Object.GetComponentsInChildren<TutorialMapPrefab>());
        ann.Host.WaitUntil(() => ann.Host.IsShown("ArenaLevelUpInfoPanel/container/OK"), "the new cards are unlocked");
        Assert.NotNull(ann.Host.FindText("Arena 2: Cake Island"));
        Assert.False(ann.Host.IsShown("Lock"));
        Click(ann, "ToOffer");
        ann.WaitFor<ShopPanel>();
        Assert.Equal(2, ann.Data.playerDBEntity!.ArenaLV);
        // Back from the shop leads to the info panel again and not to the lobby, and the player
        // data bar must not stay visible there.
        ann.Host.PressBack();
        ann.WaitFor<ArenaLevelUpInfoPanel>();
        Assert.False(ann.Host.Find<NewPlayerDataBarPanel>().IsShow);
        Assert.False(ann.Host.IsShown("Lock"));
        Click(ann, "ArenaLevelUpInfoPanel/container/OK");

        var miniMap = ann.WaitFor<MainPanel>().Object.GetComponentInChildren<MainPanelMiniMap>()!;
        ann.Host.WaitUntil(() => miniMap.CurrentArenaLV == 2, "the mini-map has rolled into arena 2");
        Assert.True(ann.Stored.HasFlag("Unlock_Arena"));
    }

    [Fact]
    public void APartyOfFourIsPlayedFromTheLobbyAndItsTicketsAreKept()
    {
        using var game = new TestGame();
        var ann = InLobby(game, AccountStage.WeekOld);
        var ticket = GameDefinitions.Instance.MULTI_PVP_REWARD_ITEM;
        // A player without tickets may have no entry, which counts as 0.
        var before = ann.Data.playerItems.GetValueOrDefault(ticket)?.itemNum ?? 0;
        Click(ann, "Party");
        ann.WaitFor<MultiplayerMatchMakingPanel>();
        Click(ann, "Start");

        var fighter = new Fighter(ann);
        Fighter.PlayUntil(() => fighter.IsAsked, fighter);
        game.Server.WinBattleOf(ann.Key);
        Fighter.PlayUntil(() => fighter.SeesResult, fighter);
        Assert.Equal(4, Assert.IsType<MultiPlayerBattleResultPopup>(fighter.Result).onePlayerPanels.Count(static plate => plate.Object.Active));
        fighter.LeaveResult();
        Click(ann, "Party");
        ann.Host.Wait(4);
        // Taken before the restart, because this is what the running client showed. With 2 tickets
        // before and a reward of 3 it has to read 5, and the number loaded after the restart has
        // to be 5 as well.
        var shown = ann.Host.Find("gachaText").GetComponent<Text>()!.Content;

        game.Restart();
        var tickets = ann.Data.playerItems[ticket].itemNum;
        Assert.Equal(FFAArenaRewardExcelManager.Instance.GetDataByLvRank(1, 1)!.ticketQuantity, tickets - before);
        Assert.Equal($"{tickets}", shown);
    }

    [Fact]
    public void ASearchThatEndsBehindAnotherScreenDoesNotComeBackWithTheLobby()
    {
        using var game = new TestGame();
        var ann = InLobby(game, AccountStage.WeekOld);
        ann.Do(() => new StartMatchmakingRequestAndResponseHandler(ann.Data.playerDeck!.Keys.First(), EGameMode.PvP).Send());
        ann.WaitFor<MatchIsMakingPanel>();
        ann.Do(static () => OverlapUIManager.Instance.SaveComebackUIPanel());
        // The lost link ends the search while its popup is put away with the saved screen.
        // Restoring that screen must bring back the main panel alone.
        ann.CutLink();
        ann.WaitUntilOnline();
        ann.Do(static () => OverlapUIManager.Instance.LoadComebackUIPanel());
        ann.Host.Wait(1);
        Assert.Equal(nameof(MainPanel), ann.Read(OverlapUIManager.Instance.GetTopUI));
    }

    [Fact]
    public void TheWondersShownBeforeAPartyAreThoseOfThePartyArena()
    {
        using var game = new TestGame();
        var ann = InLobby(game, AccountStage.WeekOld);
        // The ladder rating is put at 0, so the three wonders have to come from the party's arena
        // and not from the ladder's.
        ann.Change(static data => data.playerDBEntity!.ELO = 0);
        Click(ann, "Party");
        Click(ann, "Wonders");
        Assert.Equal(3, ann.WaitFor<MultiplayerMatchMakingPanel>().rightSlide.Object.GetComponentsInChildren<WonderSkinSelector>().Count);
    }

    [Fact]
    public void ThePartysArenasCountItsMedals()
    {
        using var game = new TestGame();
        var ann = InLobby(game, AccountStage.WeekOld);
        Click(ann, "Party");
        Click(ann, "Map");
        ann.WaitFor<ArenaInfoPanel>();
        Assert.Equal((true, false), (ann.Host.IsShown("heading/rating/icon/medal"), ann.Host.IsShown("heading/rating/icon/cup")));
    }

    [Fact]
    public void ThePartyClosesWhileItsPanelIsOpenAndThenNamesItsHours()
    {
        // This is ten seconds before the party closes. The wait of 11 seconds below passes
        // 02:00:00 with the panel open, so Start, which is usable at first, then leads to the
        // hours instead of a search.
        using var game = new TestGame(startedAt: new DateTime(2026, 1, 2, 1, 59, 50));
        var ann = InLobby(game, AccountStage.WeekOld);
        Click(ann, "Party");
        var start = ann.Host.Find("Start").GetComponent<ButtonAnimationComponent>()!;
        Assert.True(start.interactable);
        ann.Host.Wait(11);
        Click(ann, "Start");
        ann.WaitFor<MultiplayerEventInfoPopup>();
        Assert.NotNull(ann.Host.FindText("Next battles: 10:00"));
    }
}
