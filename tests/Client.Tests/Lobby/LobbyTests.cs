/*
 * Plays the lobby and the windows that open from it, and compares the screen with the client's
 * copy of the player, Data, and the server's, Stored. Each test starts its own TestGame, so none
 * depends on another. Run and Press let 0.6 seconds pass and wait for answers after an action,
 * whereas Do doesn't, which is how the tests catch a flight, a fade or a queue halfway. Tests that
 * depend on the calendar choose the starting time and then move the date.
 */
using Engine;
using Morvia.Game.Entity;
using Morvia.Game.EntityData;
using SkiaSharp;

namespace ZarnGame;

public sealed class LobbyTests
{
    /// <summary>What Gold Rush pays at most to a player of the third arena.</summary>
    private static int MostCoins
    {
        get
        {
            // The limit is a fixed part plus the arena's number times a coefficient. It is read
            // from the table, so the tests of the counter follow a change of its values.
            var row = AdditionalRewardExcelManager.Instance.GetDataByID("GoldRush")!;
            return row.constantOfLimit + 3 * row.arenaCoefOfLimit;
        }
    }

    [Fact]
    public void ProfileBackpackAndOptionsKeepTheirChangesOverARestart()
    {
        using var game = new TestGame();
        var ann = game.InLobby(AccountStage.Veteran);
        // Noted before the renaming, whose price is subtracted from it at the end.
        var diamonds = ann.Data.playerDBEntity!.AccountDiamond;

        ann.Press("Profile", "EditPortrait", "Portrait1111", "EditName");
        ann.Host.Find<ChangeNamePanel>().inputField.Value = "";
        // An empty name can't be confirmed.
        Assert.False(ann.Host.Find<ChangeNamePanel>().confirmBtn.interactable);
        ann.Run(() => ann.Host.Type("<b>Annika the Great"));
        ann.Run(() => ann.Host.PressKey(Key.Enter));
        // The field keeps 12 characters and counts the tag among them: "<b>Annika the Great"
        // becomes "<b>Annika th". The profile and the lobby's bar must both show it.
        Assert.Equal("<b>Annika th", ann.Host.Find<PlayerInfoPanel>().playerName.Content);
        Assert.Equal("<b>Annika th", ann.Host.Find<PortraitAndLevelBar>().playerName.Content);
        ann.Run(ann.Host.PressBack);

        ann.Press("Bag", "GoldBoostHour", "Use");
        // A quicker second click uses nothing.
        ann.Run(() => ann.Host.Wait(1));
        ann.Press("Use");
        Assert.Equal("x1", ann.Host.Find("GoldBoostHour").GetComponent<BackPackGrid>()!.remainCount.Content);
        ann.Run(ann.Host.PressBack);
        // Two boosts of an hour add up to one buff with 120 minutes, not to two icons.
        Assert.Equal("120", ann.Host.Find<PortraitAndLevelBar>().playerBuffIconGridParent.buffIconList.Single().remainTimeTxt.Content);

        ann.Press("Options", "upgradeWonderSwitch", "musicSlider");
        // The window closes while the options are still open.
        game.Restart();

        // Read again after the restart, so these are values that were stored and not what the
        // earlier session remembered.
        var account = ann.Data.playerDBEntity!;
        var left = diamonds - GameDefinitions.Instance.PLAYER_EDIT_NAME_COST_DIAMOND;
        Assert.Equal(("<b>Annika th", 1111, left), (account.AccountName, account.PortraitID, account.AccountDiamond));
        Assert.Equal(["GoldBoost"], ann.Data.playerBuffs.Keys);
        var settings = ann.Read(static () => ClientDataController.Instance.clientLocalData);
        // The click on the slider leaves the volume at 50. Both settings must be kept although the
        // options were never closed.
        Assert.Equal((true, 50), (settings.autoUpgradeWonder, settings.storeMusicVolume));
    }

    [Fact]
    public void TheBattleButtonStartsASearchForANewPlayer()
    {
        using var game = new TestGame();
        var ann = game.InLobby(AccountStage.New);

        // Clicks a point instead of a named object, so something lying over the button would make
        // the test fail.
        ann.Run(() => ann.Host.Click(ann.Host.At(1650, 240)));

        // A positive RoomID in the server's record is the sign that the search has led to a
        // battle.
        ann.Host.WaitUntil(() => ann.Stored.playerDBEntity!.RoomID > 0, "a battle is found", 3600);
    }

    [Fact]
    public void AHeroOfWhomThePlayerHasOnlyAFewPiecesDoesntStandInTheLobbyYet()
    {
        const int Marshalan = 1601;
        using var game = new TestGame();
        var ann = game.InLobby(AccountStage.New);
        // The number of pictures on the island stands for the heroes on it. One piece must change
        // nothing and ten must, so the threshold lies above 1 and no higher than 10.
        Assert.Equal(ShownWith(pieces: 0), ShownWith(pieces: 1));
        Assert.NotEqual(ShownWith(pieces: 0), ShownWith(pieces: 10));

        int ShownWith(int pieces)
        {
            ann.Change(data => data.playerCard![Marshalan] = new CardDBEntity { CardID = Marshalan, CardLevel = 1, CardPiece = pieces });
            var island = ann.Host.Find<MainPanel>().island;
            // The island is drawn again by hand, so that the pictures counted next belong to the
            // changed card.
            ann.Do(() => island.Show(ann.Data));
            return island.Object.GetComponentsInChildren<Image>().Count();
        }
    }

    [Fact]
    public void StoredRewardsAreAppliedAtOnceAndOnlyOnceWhileTheirAnimationsWait()
    {
        using var game = new TestGame();
        var ann = game.InLobby(AccountStage.WeekOld);
        var lobby = ann.Host.Find<MainPanel>();
        var money = ann.Data.playerDBEntity!.AccountMoney;
        // The server gets the outcome of the battle at once, while the client still has it waiting
        // in the lobby. The 20 coins are the two rewards of 10 stored below, so the copies agree
        // only if each is applied exactly once.
        game.Server.Change(ann.Key, data =>
            
            {
                data.playerDBEntity!.ELO = 270;
                data.playerDBEntity.HighestELO = 270;
                data.playerDBEntity.AccountMoney = money + 20;
            });

        ann.Do(() =>
        {
            for (var i = 0; i < 2; i++) lobby.StoreFinalReward(new() { rewards = [new() { rewardType = FinalRewardType.Money, quantity = 10 }] });
            lobby.SaveNextELO(270);
            Assert.True(lobby.HasQueuedRewardsToShow());
            // The first call applies everything and returns how long the animation of the rating
            // is delayed. The second finds nothing left and returns 0.
            Assert.Equal(lobby.BattleFinish_EloAnimDelay, lobby.ApplyStoredRewards());
            Assert.Equal(0, lobby.ApplyStoredRewards());
            // Compared in the same action, before an animation can run, so the records can't
            // depend on the animations.
            game.CompareCopies();
            // Cuts the animations short.
            lobby.OnShowOver();
        });

        ann.Host.Wait(1.5);
        ann.Host.FindText($"{money + 20}");
        ann.Host.FindText("270");
    }

    [Fact]
    public void TheLobbyIsNotIdleBeforeItHasShownTheStoredRewards()
    {
        using var game = new TestGame();
        var ann = game.InLobby(AccountStage.WeekOld);
        var lobby = ann.Host.Find<MainPanel>();
        // The server's rating is raised to match the one saved in the lobby below, so that both
        // copies agree once it has been applied.
        game.Server.Change(ann.Key, static data =>
        {
            data.playerDBEntity!.ELO = 270;
            data.playerDBEntity.HighestELO = 270;
        });
        // Leaves the lobby first, because it is the return that has to show what was stored
        // meanwhile.
        ann.Run(static () => LobbyFeatures.Open("shop"));
        ann.Do(() =>
        {
            lobby.SaveNextELO(270);
            LobbyFeatures.Open("lobby");
        });

        ann.Host.WaitUntil(() => lobby.State == LobbyState.Idle, "the lobby is idle");

        // A rating still pending here would mean that the lobby called itself idle too early.
        Assert.Null(ann.Read(static () => PendingBattleGains.Instance.NextELO));
    }

    [Fact]
    public void RewardsLeftBehindAtALoginNeverReachTheNewRecords()
    {
        using var game = new TestGame();
        var ann = game.InLobby(AccountStage.WeekOld);
        var lobby = ann.Host.Find<MainPanel>();
        ann.Do(() =>
        {
            // The server never hears of this 999, so applying it after the new login would make
            // the client's record wrong.
            lobby.SaveNextELO(999);
            lobby.SaveCampaignMission(new() { mission_id = "Stage" });
        });

        ann.CutLink();
        ann.WaitUntilOnline();
        // The end of the show is a moment at which leftovers could still be applied.
        ann.Run(lobby.OnShowOver);

        // 240 is the rating this account has in the server's record.
        Assert.Equal(240, ann.Data.playerDBEntity!.ELO);
        Assert.Null(ann.Read(lobby.ApplySavedCampaign));
    }

    [Fact]
    public void AnUnlockedButtonIsRecordedOnTheServerAndOneWithoutAFeatureStaysLocked()
    {
        using var game = new TestGame();
        var ann = game.InLobby(AccountStage.New);

        foreach (var (id, button) in ann.Host.Find<MainPanel>().basicButtons.Where(static entry => entry.Value.Object.Active))
        {
            // A button is open only if its feature exists and the player qualifies. The feature is
            // looked up first, so systemExcel is used only for a button that has one.
            var isOpen = ann.Read(() => LobbyFeatures.Find(id) is not null && button.systemExcel!.CheckIfPlayerQualified(ann.Data));
            // The id stands on both sides only to name the button in a failure. The button's state
            // and the flag on the server must each equal isOpen.
            Assert.Equal((id, isOpen, isOpen), (id, button.isEnable, ann.Stored.HasFlag("UnlockAnimPlay_" + id)));
        }
    }

    [Fact]
    public void LoggingOutStoresTheSettingsFirst()
    {
        using var game = new TestGame();
        var ann = game.InLobby(AccountStage.WeekOld);

        // The switch is changed and the player logs out with the options still open, answering the
        // question with its right button.
        ann.Press("Options", "upgradeWonderSwitch", "Logout", "btnR");

        Assert.False(ann.IsOnline);
        // The server knows the new setting though the player is offline, so it was sent before the
        // link closed.
        Assert.True(ann.Stored.playerSetting!.autoUpgradeWonder);
    }

    [Fact]
    public void AnotherPlayersProfileCantBeEditedAndARefusedOneCloses()
    {
        using var game = new TestGame();
        var ann = game.InLobby(AccountStage.New);
        // Ben is logged in at the server directly, and only Ann has a screen in this test.
        var ben = game.Server.LogIn(AccountStage.Veteran);

        ann.Run(() => ClickPlayerSubPanel.Open(SubPanelManager.Instance.GetButtons(ben.Data.GetSmallData(), SubMenuButtonType.Information)));
        ann.Press("Information");
        var profile = ann.Host.Find<PlayerInfoPanel>();
        Assert.Equal(ben.Player.AccountName, profile.playerName.Content);
        // Someone else's profile hides the editing of the name and offers the copying of the deck
        // instead.
        Assert.Equal((false, true), (ann.Host.IsShown("EditName"), ann.Host.IsShown("Copy")));
        ann.Run(ann.Host.PressBack);

        // No account has this key, so the request is refused, and the profile must not stay open
        // without data.
        ann.Run(static () => PlayerInfoPanel.OpenOther(new() { playerKey = "nobody" }));
        Assert.False(profile.IsShow);
    }

    [Fact]
    public void TheProfilesDeckIsSharedAsALink()
    {
        using var game = new TestGame();
        var ann = game.InLobby(AccountStage.WeekOld);

        ann.Press("Profile", "Share", "ShareDeckToLink", "btnR");

        var deck = ann.Data.playerLastBattleDeck!;
        // A link that can't be read gives an empty list, so the comparison below fails and shows
        // it.
        var shared = ann.Read(() => UrlBuildAndParse.ResolveDeckURL(ann.Device.Clipboard, out var cards, out _) ? cards : []);
        // The order counts too: the hero's card comes first, then the cards as the deck lists
        // them.
        Assert.Equal([deck.CharacterCardId, .. deck.GetCardsList().Select(static card => card.CardId)], shared.Select(static card => card.cardID));
    }

    [Fact]
    public void AnotherPlayersDeckIsCopiedIntoTheEditor()
    {
        using var game = new TestGame();
        var ann = game.InLobby(AccountStage.WeekOld);
        var ben = game.Server.LogIn(AccountStage.WeekOld);
        // Ben is given Ann's own last deck, so what she copies is a deck she has played herself.
        ben.Change(data => data.playerLastBattleDeck = ann.Data.playerLastBattleDeck);

        ann.Run(() => PlayerInfoPanel.OpenOther(ben.Data.GetSmallData()));
        ann.Press("Copy", "btnR");

        // Copying leads on to the editor, and the profile must not stay open over it.
        Assert.Equal((true, false), (ann.Host.Find<NewCardDeckPanel>().IsShow, ann.Host.Find<PlayerInfoPanel>().IsShow));
        Assert.True(ann.Host.Find<NewPlayerDataBarPanel>().IsShow);
    }

    [Fact]
    public void TheWeekendEventIsTeasedAnnouncedCountedAndClosed()
    {
        // A Friday, one minute before the event starts at 18:00, when only the teaser may be seen.
        using var game = new TestGame(startedAt: new(2026, 1, 2, 17, 59, 0));
        var ann = game.InLobby(AccountStage.WeekOld);
        var counter = ann.Host.Find<BattleEventCounter>();
        Assert.True(counter.wholeTeaserObject.ActiveInHierarchy);

        game.MoveDate(TimeSpan.FromMinutes(2));
        // An empty action still gives the client 0.6 seconds and the waiting answers, enough to
        // notice the new time.
        ann.Run(static () => { });
        Assert.Equal((true, $"0/{MostCoins}"), (counter.wholeInEventObject.ActiveInHierarchy, counter.rewardCounter.Content));
        Assert.StartsWith("Gold Rush is on", ann.Host.Find<MovingTextTest>().movingText.Content);

        ann.CutLink();
        ann.WaitUntilOnline();
        // The new login brings the announcement again, and it must not be listed twice.
        Assert.Single(ann.Data.currentAnnouncement!);

        // Monday at 18:01, after the weekend, so the whole plate must be hidden.
        game.MoveDate(TimeSpan.FromDays(3));
        ann.Run(static () => { });
        Assert.False(counter.plate.Active);
    }

    [Fact]
    public void AnEventThatBeganWhileTheLinkWasDownIsCountedAnnouncedAndPays()
    {
        // From Wednesday, when nothing teases it yet, to Saturday.
        using var game = new TestGame(startedAt: new(2026, 1, 7, 12, 0, 0));
        var ann = game.InLobby(AccountStage.WeekOld);
        var counter = ann.Host.Find<BattleEventCounter>();
        Assert.False(counter.plate.Active);

        // Set before the link is cut, since the client could otherwise log in again before the
        // date has moved and would see the event begin while online.
        ann.Links.IsOffline = true;
        ann.CutLink();
        game.MoveDate(TimeSpan.FromDays(3));
        ann.Links.IsOffline = false;
        ann.WaitUntilOnline();
        ann.Run(static () => { });

        Assert.Equal((true, $"0/{MostCoins}"), (counter.wholeInEventObject.ActiveInHierarchy, counter.rewardCounter.Content));
        Assert.StartsWith("Gold Rush is on", ann.Host.Find<MovingTextTest>().movingText.Content);
        // The server has begun to keep count for this player, so battles can pay.
        Assert.NotNull(ann.Stored.battleEventData);
    }

    /// <summary>The client's clock lacks the time that the login's answer took.</summary>
    [Fact]
    public void ANoticeIsShownAtItsStartThoughTheClientsClockIsALittleBehind()
    {
        using var game = new TestGame(startedAt: new(2026, 1, 2, 17, 59, 59));
        var ann = game.InLobby(AccountStage.WeekOld);
        // The client is 1.5 seconds behind: when the notice is due at 18:00:00 its clock shows
        // 17:59:58.5. A strict comparison with the start would hold the text back.
        ann.Do(() => TimeControl.SetServerDatetime(game.Server.Now.AddSeconds(-1.5)));
        ann.WaitFor(() => ann.Data.currentAnnouncement is { Count: > 0 }, "the notice arrives");
        ann.Host.Wait(5);
        Assert.StartsWith("Gold Rush is on", ann.Host.Find<MovingTextTest>().movingText.Content);
    }

    [Fact]
    public void MidnightRenewsShopsAndEventsForAPlayerWhoStaysInTheLobby()
    {
        // From Sunday to Monday.
        using var game = new TestGame(startedAt: new(2026, 1, 25, 23, 59, 0));
        var ann = game.InLobby(AccountStage.WeekOld);
        // Kept from before midnight, so that the change of week can be recognised by another key.
        var lastWeek = ann.Data.currentPvPFairFightEvent!.key;

        game.MoveDate(TimeSpan.FromMinutes(2));
        // The player neither logs in again nor leaves the lobby, so the client must learn of the
        // new week by itself.
        ann.Host.WaitUntil(() => ann.Data.currentPvPFairFightEvent!.key != lastWeek, "the new week's fair fight is known");
        Assert.True(ann.Read(() => ann.Data.shopRefreshTable!["Daily01"].isInShowedTime));
    }

    [Fact]
    public void TheRunningTextShowsEveryAnnouncementInTurn()
    {
        using var game = new TestGame();
        // Logs in without opening the lobby, because the announcements have to be in place before
        // the running text first reads them.
        var ann = game.LogIn();
        // The middle one ended yesterday and must be passed over, so the order is A, B and then A
        // again.
        ann.Change(data => data.currentAnnouncement = [Announce("A"), Announce("Over", days: -1), Announce("B")]);
        ann.Run(static () => OverlapUIManager.Instance.ShowPanel<MainPanel>());
        var scroller = ann.Host.Find<MovingTextTest>();

        foreach (var text in new[] { "A", "B", "A" })
        {
            ann.Host.WaitUntil(() => scroller.nowState == MovingTextTest.NowMovingState.Running, "a text runs", 900);
            Assert.Equal(text, scroller.movingText.Content);
            // Waits until the text has gone; otherwise the next turn of the loop would read the
            // same run again.
            ann.Host.WaitUntil(() => scroller.nowState != MovingTextTest.NowMovingState.Running, "it has left the strip");
        }

        AnnouncementDBEntity Announce(string text, int days = 1) => new() { contentEn = text, endTime = game.Server.Now.AddDays(days) };
    }

    [Fact]
    public void AnAnnouncementOpensItsPageWithTheNameEscapedOrTheMatchMaking()
    {
        using var game = new TestGame();
        var ann = game.InLobby(AccountStage.New);
        // The name holds characters that mean something in an address. Unescaped, the & would
        // begin another parameter and the # would cut off the rest.
        ann.Change(static data => data.playerDBEntity!.AccountName = "a&b=/#c");
        ann.Press("News");

        ann.Run(() => ann.Host.Find<AnnouncementPopup>().DisplayExcels(
        [
            new()
            {
                id = "Page", tabImage = "Welcome", tabxImage = "Welcome", bannerImage = "WelcomeBanner", buttonFunctionType = EButtonFunctionType.OpenURL,
                buttonFunctionParam = "https://example.org/?name={AccountName}",
            },
            new() { id = "Fight", tabImage = "Welcome", tabxImage = "Welcome", bannerImage = "WelcomeBanner", buttonFunctionType = EButtonFunctionType.Battle },
        ]));
        // No tab has been chosen yet, so this follows the link of the first page.
        ann.Press("Link");

        Assert.Equal("?name=a%26b%3D%2F%23c", ann.Device.OpenedAddress!.Query);

        // The second page has no address; its link opens the search for a battle instead.
        ann.Press("Fight", "Link");
        Assert.True(ann.Host.Find<DoubleNewMatchMakingPanel>().IsShow);
    }

    [Fact]
    public void DonationsAreMergedWhileTheyWaitAndAnInterruptedNoticeDoesntBlockTheNext()
    {
        using var game = new TestGame();
        var ann = game.InLobby(AccountStage.New);
        var bar = ann.Read(static () => TopNotificationBar.Instance);

        ann.Do(() =>
        {
            // The first donation is shown at once. The three from donor 2 arrive while it is on
            // screen and become one waiting notice for 3 cards, followed by the one from donor 3.
            foreach (var donor in new[] { "1", "2", "2", "2", "3" }) bar.StoreReceiveDonateCard(new(new() { playerKey = donor }, new() { CardID = 1011 }));
            // A donation without a card must be taken without an error.
            bar.StoreReceiveDonateCard(new(new() { playerKey = "without a card" }));
        });
        Assert.Equal(1, bar.nowShowingNotification!.receiveCardNum);
        // Breaks the first notice off. The next one must follow at once, as the count of 3 shows.
        ann.Do(bar.ClearShowing);

        Assert.Equal(3, bar.nowShowingNotification!.receiveCardNum);
        // The search covers the place of the notice for donor 2, so that notice must go, and the
        // one for donor 3 has to wait until the search ends.
        ann.Do(static () => OverlapUIManager.Instance.PopupDirectly<MatchIsMakingPanel>());
        ann.Host.Wait(0.5);
        Assert.False(bar.isShowing, "the notice covers the heading of the search");

        ann.Do(static () => MatchSearch.End());
        ann.Host.WaitUntil(() => bar.isShowing, "the next notice follows the search");
        ann.Host.WaitUntil(() => !bar.isShowing, "the notice is over");
        // Nothing may be left over, including the donation without a card.
        Assert.Empty(bar.noticeQueue);
    }

    [Fact]
    public void ASharedPictureHasTheSizeOfItsRectangleLessTheMargins()
    {
        using var game = new TestGame();
        var ann = game.InLobby(AccountStage.New);

        ann.Run(() =>
        {
            // The sharing component is added by hand and pointed at the battle button, whose
            // rectangle sets the part of the screen that is cut out.
            var share = ann.Host.Find<MainPanel>().Object.AddComponent<ScreenShotAndShare>();
            share.targetRectTransform = ann.Host.Find("BattleButton").Rect;
            share.Onclick_Share();
        });

        var file = Path.Combine(ann.Device.DataFolder, ScreenShotAndShare.FileName);
        using var picture = SKBitmap.Decode(file);
        Assert.Equal((459, 177), (picture.Width, picture.Height));
        // The size alone would also fit an empty picture. This pixel, at half the width and 27
        // rows above the lower edge, must have the colour of the button.
        Assert.True(picture.GetPixel(230, 150) is { Red: > 200, Blue: < 120 }, "the battle button's gold");
        // The clipboard names the file, so the player can find the picture.
        Assert.Contains(file, ann.Device.Clipboard);
    }

    [Fact]
    public void ABorrowedBarStaysUntilItsLastFlightHasLanded()
    {
        using var game = new TestGame();
        var ann = game.InLobby(AccountStage.WeekOld);

        Gain(ann, FinalRewardType.PlayerItem, "MasterKey");
        ann.Host.Wait(1);
        // The second gain comes while the bar is still borrowed for the first, and must lengthen
        // its stay instead of letting it close on the first one's schedule.
        Gain(ann, FinalRewardType.DiceSkin, "Ocean");
        ann.Host.Wait(1);
        var bar = ann.Host.Find<BackPackBar>();
        // Two seconds after the first gain the bar is fully visible, with the buttons for both
        // kinds of gain.
        Assert.Equal((true, true, 1f), (bar.backpackBtn.ActiveInHierarchy, bar.heroBtn.ActiveInHierarchy, bar.canvas.Alpha));

        // By now three seconds have passed since the second gain, so the bar must have gone.
        ann.Host.Wait(2);
        Assert.False(bar.IsShow);
    }

    /// <summary>The board on the arena's screen clears the stage, where the icons fly.</summary>
    [Fact]
    public void CoinsThatStillFlyWhenTheArenaIsOpenedAreCountedAndTheirBarGoesBack()
    {
        using var game = new TestGame();
        var ann = game.InLobby(AccountStage.WeekOld);
        // The popup lies over the lobby, so the money bar has to be raised above it for the coins.
        ann.Do(static () => OverlapUIManager.Instance.PopupDirectly<OneButtonPopUpPanel>());
        ann.Host.Wait(0.5);
        Gain(ann, FinalRewardType.Money, "");
        // After 0.3 seconds the coins are still on their way, and the arena's screen interrupts
        // them.
        ann.Host.Wait(0.3);
        ann.Do(static () => ArenaInfoPanel.Open(EArenaType.Standard));
        ann.Host.Wait(1);
        ann.Host.PressBack();
        ann.WaitFor<MainPanel>();

        // The same gain once more, this time without interruption. It comes out right only if the
        // broken flight left no borrowed state behind.
        ann.Do(static () => OverlapUIManager.Instance.PopupDirectly<OneButtonPopUpPanel>());
        ann.Host.Wait(0.5);
        Gain(ann, FinalRewardType.Money, "");
        ann.Host.Wait(3);

        var bar = ann.Host.Find<NewPlayerDataBarPanel>();
        Assert.Equal((true, true), (bar.addMoneyBtn.Object.Active, bar.canvas.BlocksHits));
        // The popup is still open, so a bar ordered below it has been put back from its raised
        // place.
        Assert.True(bar.getNowCanvasOrder() < ann.Read(static () => OverlapUIManager.Instance.nowTopPopupOrder));
    }

    [Fact]
    public void ABarThatFadesOutAsItsOwnScreenOpensTakesClicksThere()
    {
        using var game = new TestGame();
        var ann = game.InLobby(AccountStage.WeekOld);
        ann.Press("CardsTab");
        ann.Do(static () => OverlapUIManager.Instance.PopupDirectly<OneButtonPopUpPanel>());
        Gain(ann, FinalRewardType.Experience, "");
        var bar = ann.Host.Find<PortraitAndLevelBar>();
        // The bar gets a second to appear, because its alpha could also be below 1 while it fades
        // in.
        ann.Host.Wait(1);
        ann.Host.WaitUntil(() => bar.canvas.Alpha < 1, "the bar fades out");

        // The lobby is opened in the middle of the fade, and it needs this same bar for itself.
        ann.Do(static () => OverlapUIManager.Instance.ShowPanel<MainPanel>());
        ann.Host.Wait(2);

        Assert.Equal((true, true), (bar.IsShow, bar.canvas.BlocksHits));
        // The bar is back at the order it had before it was lent, and no longer raised for the
        // flight.
        Assert.Equal(bar.getPresaveCanvasOrder(), bar.getNowCanvasOrder());
    }

    [Fact]
    public void TheTestToolsChangeBothCopiesAlike()
    {
        using var game = new TestGame(configure: static options => options with { ForDevelopers = true });
        var ann = game.InLobby(AccountStage.WeekOld);
        // Sets a known time, from which the effect of the hour button can be calculated.
        ann.Change(data => data.playerDBEntity!.LatestObtainDailyFreeTime = TestServer.DefaultStart);

        ann.Run(ann.Host.Find<MainPanel>().OnClick_TestPanel);
        ann.Press("Win", "Win", "Lose", "OneHour");

        var stored = ann.Stored.playerDBEntity!;
        // The account starts at 240 and a battle moves it by 30: 270, 300, then back to 270, while
        // the highest stays at 300. The hour button sets the time back by 59.5 minutes.
        Assert.Equal((270, 300, TestServer.DefaultStart.AddMinutes(-59.5)), (stored.ELO, stored.HighestELO, stored.LatestObtainDailyFreeTime));
        ann.Press("OneDay");
    }

    [Theory]
    [InlineData("ChestCatalogue", nameof(ChestDetailInfoPanel))]
    [InlineData("PartyPanel", nameof(MultiplayerMatchMakingPanel))]
    [InlineData("Leaderboards", nameof(GeneralLeaderboardPanel))]
    [InlineData("FairFightPanel", nameof(PvPFairMatchMakingPanel))]
    [InlineData("Prologue", nameof(TutorialProloguePopup))]
    public void ATestersButtonOpensItsScreen(string button, string screen)
    {
        using var game = new TestGame(configure: static options => options with { ForDevelopers = true });
        var ann = game.InLobby(AccountStage.WeekOld);
        ann.Run(ann.Host.Find<MainPanel>().OnClick_TestPanel);

        ann.Press(button);

        // The object of a screen carries the name of its class, so the name from the test data
        // finds it.
        Assert.True(ann.Host.Find(screen).GetComponent<UIBase>()!.IsShow);
    }

    /// <summary>The fixture compares the client's copy of the player with the server's at the end.</summary>
    [Theory]
    [InlineData("2", "10", 20, 20)]
    [InlineData("400", "10", 0, 0)]
    public void ASimulationPlaysItsBattlesAndOpensChests(string days, string battles, int expectedBattles, int expectedWins)
    {
        using var game = new TestGame(configure: static options => options with { ForDevelopers = true });
        var ann = game.InLobby(AccountStage.WeekOld);
        // The server's record is taken before the simulation, so that only the difference counts.
        // This needs Stored to give another object afterwards.
        var before = ann.Stored.playerDBEntity!;
        ann.Run(ann.Host.Find<MainPanel>().OnClick_TestPanel);
        ann.Press("Simulate");
        var tools = ann.Host.Find<TestComplicatedFunctionPopup>();

        ann.Run(() =>
        {
            // With a win rate of 1 each battle is won: 2 days of 10 battles make 20 played and 20
            // won. A request for 400 days is refused as a whole and plays none.
            tools.dayPassInput.Value = days;
            tools.battleCountInput.Value = battles;
            tools.winRateInput.Value = "1";
            tools.chestTimeInput.Value = "24";
            tools.OnClick_Send();
        });
        ann.WaitForAnswers();

        var after = ann.Stored.playerDBEntity!;
        Assert.Equal((expectedBattles, expectedWins), (after.TotalPlayCount - before.TotalPlayCount, after.WinCount - before.WinCount));
        // After a simulation that ran, the cycle of chests must have moved on and the text must
        // report the wins.
        Assert.Equal(expectedBattles > 0, after.ChestCycleIndex != before.ChestCycleIndex && tools.ResultText.Content.Contains($"{expectedWins} won"));
    }

    /// <summary>
    /// Reports one gain to the money bar's panel, which also passes items, skins and experience on
    /// to the bars that show them. It doesn't wait, so the caller decides how far the flight gets.
    /// </summary>
    private static void Gain(TestPlayer player, FinalRewardType type, string id) => player.Do(() => OverlapUIManager.Instance
        .GetPanel<NewPlayerDataBarPanel>(EUIPanelType.Bar).UpdatePlayerInfo(new SingleFinalRewardData { rewardType = type, stringParam = id, quantity = 1 }));
}
