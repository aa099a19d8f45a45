/*
 * Checks when the lobby, its screens and a battle show their prompts and tips, and that a tip
 * stays away once the player has dealt with it. A test changes the flags or counters of an
 * account, lets the running game or an explicit recheck find the matching prompt, and then looks
 * at the screen and at the flag stored on the server. Clearing the flag SkipFirstVisits turns on
 * the tips for first visits on a prepared account. Stored flags are read after waiting for the
 * answers, because the client sends them to the server first.
 */
using Engine;

namespace ZarnGame;

public sealed class LobbyPromptTests : IDisposable
{
    private readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void TheLobbySetsItsFlagAndCelebratesTheFirstWinOnce()
    {
        var ann = game.Launch();
        ann.WaitFor(() => ann.Stored.HasFlag("MentionFreeBattle"), "the flag is stored");

        ann.Change(static player => player.playerDBEntity!.WinCount = 1);
        ann.WaitFor<FirstVictoryPopup>();
        ann.WaitFor(() => ann.Read(static () => MainPanel.Loaded!.State) == LobbyState.Idle, "the popup has closed itself");
        // Being idle once is not enough. The extra wait gives a second celebration the time to
        // appear, and the main panel must still be on top after it.
        ann.Host.Wait(1.5);

        Assert.Equal(nameof(MainPanel), ann.Read(static () => OverlapUIManager.Instance.GetTopUI()));
    }

    [Fact]
    public void APromptWaitsUntilTheToastBeforeItIsGone()
    {
        var ann = game.Launch();
        ann.WaitFor(() => ann.Read(static () => MainPanel.Loaded!.State) == LobbyState.Idle, "the lobby is idle");
        // The toast lives for 4 seconds and the check comes after 3, so at that moment the toast
        // is still up and the prompt has to be waiting.
        ann.Do(static () => OverlapUIManager.Instance.ShowLifeTimeMessage("You came 31st", 4));

        ann.Change(static player => player.playerDBEntity!.WinCount = 1);
        ann.Host.Wait(3);
        Assert.Equal((true, nameof(MainPanel)), ann.Read(static () => (OverlapUIManager.Instance.IsShowingMessage, OverlapUIManager.Instance.GetTopUI())));
        ann.WaitFor<FirstVictoryPopup>();
        // The popup may come only when the toast is gone, so none may be showing at the moment the
        // popup is found.
        Assert.False(ann.Read(static () => OverlapUIManager.Instance.IsShowingMessage));
    }

    [Fact]
    public void APromptComesThoughTheMouseNeverRestsButNotInPlaceOfAClickThatIsUnderWay()
    {
        var ann = game.Launch();
        ann.WaitFor(() => ann.Read(static () => MainPanel.Loaded!.State) == LobbyState.Idle, "the lobby is idle");
        var button = HeadlessHost.MiddleOf(ann.Host.Find("CardsTab"));
        // The button is held down and not released, so a click is under way during the whole wait
        // in which the prompt becomes due.
        ann.Host.Press(button);
        ann.Change(static player => player.playerDBEntity!.WinCount = 1);
        ann.Host.Wait(2);
        ann.Host.Release();
        // Releasing the button has to finish the click and open the cards. Had the prompt come in
        // between, it would have swallowed the click.
        ann.WaitFor<NewCardDeckPanel>();
        // The missing flag shows that the celebration was only put off, so it can still follow in
        // the lobby.
        Assert.False(ann.Stored.HasFlag("MentionFirstWin"));

        ann.Press("LobbyTab");
        var frame = 0;
        ann.WaitFor(
            () =>
            {
                // The pointer moves a little at each check, from 900 to 999 and back to 900, so it
                // never rests while the prompt is awaited.
                ann.Host.World.Input.Move(ann.Host.At(900 + frame++ % 100, 700));
                return ann.Read(static () => OverlapUIManager.Instance.currentPopup) is FirstVictoryPopup;
            },
            "the first win is celebrated");
    }

    [Fact]
    public void TheDiamondsThatComeWithTheFirstChestFlyToTheResourceBar()
    {
        var ann = game.Launch();
        var bar = ann.Host.Find<NewPlayerDataBarPanel>();
        var before = ann.Data.playerDBEntity!.AccountDiamond;
        // The cheat that finishes the battle tutorial stands in for the fights and brings the
        // chest with its diamonds.
        ann.Do(static () => new TutorialCheatRequestAndResponseHandler(Tutorial_FinishBattle_CheatGOP.FLAG_NAME, skipFlag: true).Send());
        ann.WaitForAnswers();

        // The answer has arrived, but the bar must still show the old amount, because the diamonds
        // have yet to fly there.
        Assert.Equal($"{before}", Shown());
        ann.Host.WaitUntil(() => bar.lifeTimeAddDiamond.nowState == LifeTimeScrollingNumberPanel.CountDownState.FinishAdd, "the gain is named");
        ann.Host.WaitUntilQuiet();
        // The gain is 20, so an account with 50 diamonds ends with 70, both in the bar and in the
        // data.
        Assert.Equal(($"{before + 20}", before + 20), (Shown(), ann.Data.playerDBEntity!.AccountDiamond));

        string Shown() => bar.diamondScroll.GetComponent<Text>()!.Content;
    }

    [Fact]
    public void EachScreenOfTheLobbyHasATipThatSetsItsFlag()
    {
        var ann = game.Launch(AccountStage.Veteran);
        // These tips count as seen already, so that none of them comes up in place of the tip that
        // a visit is meant to show.
        string[] met = ["MentionFreeBattle", "Economic_Chest", "Economic_Chest_Done", "Arena2_ExplainCrown", "MentionSinglebattle", "MentionChallenge"];
        ann.Change(player =>
        {
            player.ClearFlag(PlayerData.SkipFirstVisits);
            foreach (var flag in met) player.SetFlag(flag, "true");
        });
        (string Button, string Flag)[] visits =
        [
            ("friend", "MentionFriend"), ("mail", "MentionMail"), ("announcement", "MentionAnnouncement"), ("crown", "MentionCrownChest"),
            ("replay", "MentionReplay"), ("quest", "MentionMainQuest"), ("backpack", "MentionBackpack"), ("shop", "MentionShop"),
        ];
        foreach (var (button, flag) in visits)
        {
            // The screen of the previous visit is closed first, so each button is used from the
            // plain lobby.
            ann.Do(() => OverlapUIManager.Instance.ClearPopUp());
            ann.Do(() => LobbyFeatures.Open(button));
            Dismiss(flag);
        }
        // No button leads to the tip for the luxury package. It becomes due by the date, so the
        // clock is moved and the tutorial is asked to check again.
        game.MoveDate(TimeSpan.FromHours(2));
        ann.Run(TutorialRuntimeManager.StaticRecheckTutorial);
        Dismiss("MentionLuxuryPackage");

        void Dismiss(string flag)
        {
            ann.Host.WaitUntil(() => ann.Host.IsShown("imgDialogBubble"), $"the tip of {flag} is shown");
            ann.Host.PressBack();
            ann.WaitForAnswers();
            // The flag's name is given as the message, so a failure tells which of the visits went
            // wrong.
            Assert.True(ann.Stored.HasFlag(flag), flag);
        }
    }

    [Fact]
    public void TheFirstArenaBattleTellsWhatTheRightButtonExplainsWhileTheRivalsTimeRuns()
    {
        var fighter = new Fighter(game.Launch(AccountStage.Veteran)).Search();
        var ann = fighter.Player;
        // The tips are turned on only in the player's own turn, so that the silence checked next
        // belongs to that turn.
        ann.WaitFor(() => fighter.IsAsked, "the own turn");
        ann.Change(static player => player.ClearFlag(PlayerData.SkipFirstVisits));
        ann.Run(TutorialRuntimeManager.StaticRecheckTutorial);
        ann.Host.Wait(1);
        // The player is being asked for a move, and a tip would be in the way.
        Assert.False(ann.Host.IsShown("imgDialogBubble"));

        Fighter.PlayUntil(() => ann.Host.IsShown("imgDialogBubble"), fighter);
        // The tip has appeared, and nobody is waiting for a move of this player at that moment.
        Assert.False(fighter.IsAsked);
        ann.Host.PressBack();
        ann.WaitForAnswers();
        Assert.True(ann.Stored.HasFlag("MentionCommand"));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheTipInBattleIsForThoseWhoHaveLookedNothingUpAndComesOnce(bool hasLookedUp)
    {
        var fighter = new Fighter(game.Launch(AccountStage.Veteran)).Search();
        var ann = fighter.Player;
        ann.WaitFor(() => fighter.IsAsked, "the own turn");
        ann.Change(static player => player.ClearFlag(PlayerData.SkipFirstVisits));
        if (hasLookedUp)
        {
            // Any card will do, so the first one in the hand is taken.
            var card = ann.Read(static () => ClientBattleControllerBase.Instance!.GetInputPanel()!.handPanelV3.currentHandCards.Values[0].Object);
            // A right click explains the card, which is just what the tip would teach.
            ann.Run(() => ann.Host.RightClick(HeadlessHost.MiddleOf(card)));
            ann.Host.WaitUntil(() => ann.Host.Find<BattlePopupInfoPanel>().AnyPanelActivated, "the card is explained");
            ann.Run(ann.Host.PressBack);
        }

        var wasShown = false;
        // The loop ends when the tip has been seen and the own turn has come round again, or when
        // the flag is stored. && binds before ||, and |= keeps a tip in memory that has closed in
        // the meantime.
        Fighter.PlayUntil(() => (wasShown |= ann.Host.IsShown("imgDialogBubble")) && fighter.IsAsked || ann.Stored.HasFlag("MentionCommand"), fighter);
        ann.WaitForAnswers();
        // The flag is set in both rows. Whoever has looked something up gets it without seeing the
        // tip, so the tip does not come later either.
        Assert.Equal((!hasLookedUp, true), (wasShown, ann.Stored.HasFlag("MentionCommand")));
    }

    [Fact]
    public void ALeafTurnsTheShopToItsPageAndEndsWhenTheSlotsHaveFlashed()
    {
        var ann = game.Launch(AccountStage.WeekOld);
        ann.Do(static () => LobbyFeatures.Open("shop"));
        ann.WaitFor<ShopPanel>();
        var runtime = ann.Read(static () => TutorialRuntimeManager.instance!);
        // The leaf does nothing but run three functions in a row: it turns to the page, fills the
        // slots and lets them flash.
        var leaf = TutorialFixture.Leaf("Shop", start: "RunSubFunction @ShopPage; RunSubFunction @FakeSlots; RunSubFunction @Flash");
        leaf.template = "TutorialSample";
        ann.Do(() => runtime.RunLeafFunction(runtime.GetLeafObject(leaf)!));
        Assert.NotNull(runtime.currentLeaf);

        // The last function leaves a temporary flag, which is the sign that the whole row of
        // functions has run.
        ann.Host.WaitUntil(static () => TutorialConditionChecker.getValue(ETutorialConditionType.TempFlag, "Flashed") is not null, "the slots have flashed");
        Assert.Equal("RegularDiamond", ann.Read(static () => TutorialConditionChecker.getValue(ETutorialConditionType.ShopPanelPageType, "")));
    }

    [Fact]
    public void ATipFramesItsTargetWithTheLabelThatSticksOutOfIt()
    {
        var ann = game.Launch(AccountStage.WeekOld);
        ann.Change(static player =>
        {
            player.ClearFlag(PlayerData.SkipFirstVisits);
            // Without chests, and with the flag of the home cleared, the tip that points at the
            // home is the one that comes.
            player.playerChest!.Clear();
            player.ClearFlag("MentionHomelandOpens");
        });
        ann.Run(TutorialRuntimeManager.StaticRecheckTutorial);
        ann.Host.WaitUntil(() => ann.Host.IsShown("imgDialogBubble"), "the tip is shown");

        // The frame and the label are measured in one read, so both belong to the same state of
        // the screen.
        var (frame, label) = ann.Read(() =>
        {
            var hole = ann.Host.Find<Tutorial_Guide>().frame!.highlightArea!.Object;
            var middle = HeadlessHost.MiddleOf(hole);
            var seen = ann.Host.World.System<DrawingSystem>().ListTexts().First(static shown => shown.Text.Content == "Home");
            // The middle counts from the bottom and the area of a text from the top. With a height
            // of 1000, a middle at 100 becomes 900 before the two are compared.
            return (Rects.Around(middle.X, ann.Host.World.Screen.Height - middle.Y, hole.Rect.Width, hole.Rect.Height), seen.Area);
        });
        Assert.True(frame.Contains(label), $"{frame} cuts {label}");
    }

    [Theory]
    [InlineData("MixTutorial_half_1", "MoreLessons")]
    [InlineData("MixTutorial_4", "FirstRealBattle")]
    public void AfterTheFirstChestATipLeadsToTheLessonsThatAreLeftOrIntoBattle(string won, string tip)
    {
        var ann = game.Launch();
        ann.Change(player =>
        {
            player.playerDBEntity!.tutorialType = GameDefinitions.NewestTutorial;
            player.playerChest!.Clear();
            player.SetFlag("Economic_Chest", "true");
            player.SetFlag("FinishBattle_Skip", "true");
            player.SetCampaignCleared("MixTutorial_half_1", isCleared: true);
            // In the first row this repeats the line above, so only one lesson is won and the
            // others are left. In the second row the last lesson is won too, and the tip leads
            // into battle.
            player.SetCampaignCleared(won, isCleared: true);
        });
        ann.Run(TutorialRuntimeManager.StaticRecheckTutorial);
        ann.WaitFor<TutorialFightsV2Popup>();
        // The row of fights opens by itself and has to be closed before a tip can show.
        ann.Run(ann.Host.PressBack);
        ann.Host.WaitUntil(() => ann.Host.IsShown("imgDialogBubble"), "a tip is shown");
        Assert.EndsWith(tip, ann.Read(static () => TutorialRuntimeManager.instance!.currentLeaf!.Name));
    }

    [Fact]
    public void WhoOpensTheHomeBeforeTheCardsReadsTheHomesTip()
    {
        var ann = game.Launch(AccountStage.WeekOld);
        ann.Change(static player =>
        {
            player.ClearFlag(PlayerData.SkipFirstVisits);
            // Both flags are cleared, so the tips for the cards and for the home are due together,
            // and the page that is open has to decide between them.
            player.ClearFlag("MentionCollection");
            player.ClearFlag("MentionHomeland");
        });
        ann.Do(static () => OverlapUIManager.Instance.ShowPanel<NewCardDeckPanel>().ShowHomelandPage());
        ann.Host.WaitUntil(() => ann.Host.IsShown("imgDialogBubble"), "a tip is shown");
        Assert.EndsWith("FirstHomeland", ann.Read(static () => TutorialRuntimeManager.instance!.currentLeaf!.Name));
    }

    [Fact]
    public void ATipComesBackUntilThePlayerHasClosedItWithEscapeOrWithAClickThatStillReachesItsTarget()
    {
        var ann = game.Launch();
        ann.Press("CardsTab");
        WaitForTip("FirstCollection");
        // Leaving by a tab does not count as closing the tip, so it has to come again on the next
        // visit.
        ann.Press("LobbyTab");
        ann.Press("CardsTab");
        WaitForTip("FirstCollection");
        ann.Run(ann.Host.PressBack);
        // The first press closes only the tip and must leave the panel beneath it open.
        Assert.Equal((null, nameof(NewCardDeckPanel)), Shown());

        ann.Run(ann.Host.PressBack);
        ann.Run(static () => OverlapUIManager.Instance.ShowPanel<DoubleNewMatchMakingPanel>());
        WaitForTip("FirstMatchMaking");
        ann.Host.Wait(1);
        // The click lands on the back button while the tip is open. It has to do two things at
        // once: close the tip for good and leave the screen.
        ann.Press("Back");
        Assert.Equal((null, nameof(MainPanel)), Shown());

        // After a restart the client knows only what was stored, so a tip that stays away now was
        // really recorded as closed.
        game.Restart();
        ann.Launch();
        ann.WaitFor<MainPanel>();
        ann.Press("CardsTab");
        Assert.Equal((null, nameof(NewCardDeckPanel)), Shown());

        (string? Leaf, string Screen) Shown() =>
            ann.Read(static () => (TutorialRuntimeManager.instance!.currentLeaf is { } leaf ? leaf.Name[4..] : null, OverlapUIManager.Instance.GetTopUI()));

        void WaitForTip(string name)
        {
            // The bubble is awaited before the name is read, as the leaf appears some time after
            // the screen.
            ann.Host.WaitUntil(() => ann.Host.IsShown("imgDialogBubble"), "a tip is shown");
            Assert.Equal(name, Shown().Leaf);
        }
    }

    [Fact]
    public void TheLobbysTimersAreDueAfterTheClockWasSetBack()
    {
        ETutorialConditionType[] timers =
        [
            ETutorialConditionType.Permanent_SingleBattleTimer, ETutorialConditionType.Permanent_SNLeaderBoardChangeRankTimer,
            ETutorialConditionType.Permanent_Knockout_Timer, ETutorialConditionType.Permanent_RecheckExcelTimer,
        ];
        var ann = game.Launch();
        ann.WaitFor<MainPanel>();
        // Both readings and the change of the clock happen in one read, so no game time passes
        // between them.
        var (before, after) = ann.Read(() =>
        {
            var before = Seconds();
            TimeControl.SetServerDatetime(TimeControl.GetNowTime().AddHours(-2));
            return (before, Seconds());
        });
        Assert.All(before, static seconds => Assert.InRange(seconds, 0, 300));
        // The clock goes back by two hours, which is 7200 seconds. The timers must then report
        // more than one hour and at most two, and not a negative number.
        Assert.All(after, static seconds => Assert.InRange(seconds, 3601, 7200));

        List<int> Seconds() => [.. timers.Select(static timer => int.Parse(TutorialConditionChecker.getValue(timer, "")!))];
    }
}
