/*
 * Follows a player along the story mode: choosing a stage, fighting it, collecting the outcome,
 * and finding it kept after a resume or a restart. Every test gets its own game, a week-old
 * account and a Fighter that plays the battles for it. Stages are reached either by clicking
 * through the lobby or by a direct request when the way there is not the point. Win lets the
 * server decide the battle, so no test depends on how the cards fall.
 */
using Morvia.Game.Entity;

namespace ZarnGame;

public sealed class StoryRoadTests : IDisposable
{
    private readonly TestGame game = new();
    private readonly TestPlayer ann;
    private readonly Fighter fighter;

    /// <summary>
    /// The player is assigned inside the argument because the Fighter needs it and both fields are
    /// readonly.
    /// </summary>
    public StoryRoadTests() => fighter = new Fighter(ann = game.Launch(AccountStage.WeekOld));

    public void Dispose() => game.Dispose();

    [Fact]
    public void AStageIsChosenInTheLobbyWonAndStillClearedAfterARestart()
    {
        // Read before the battle, because the reward is checked as a difference.
        var coins = ann.Data.playerDBEntity!.AccountMoney;
        OpenSecondChapter();
        Click("Stage1/Choose");

        // The rival, for whom this client thinks, has had a turn by then.
        Fighter.PlayUntil(() => fighter.Turn == 2 && fighter.IsAsked, fighter);
        // The key is kept now, as the replay is asked for after the restart, when the battle's
        // result is gone from the screen.
        var replay = Win().Item<BattleConclusion_Replay>()!.replayRecordKey;
        ann.Do(static () => ClientDataController.Instance.ChangeSettings(static settings => settings.music_on = false));
        Click("Buttons/OK");

        var page = ann.WaitFor<StoryModeCharPagePopup>();
        ann.WaitFor(static () => !ClientDataController.Instance.clientLocalData.hasJustPassedCampaign, "the stage is ticked off");
        // The mark has to stand on the second stage alone: the first has just been won, so it is
        // no longer the current one.
        Assert.Same(page.stageButtonList[1], Assert.Single(page.stageButtonList, static stage => stage.currentCircle.Active));
        // The amount is worked out from the mission's table, so changing the reward there does not
        // break the test. The number of permissions is a fixed 4.
        var reward = game.Server.AmountOf(RewardType.money, static () => MissionRewardExcelManager.Instance.GetDataByID("Story_1_1")!.contentList);
        Assert.Equal((coins + reward, 4), (ann.Data.playerDBEntity!.AccountMoney, ann.Data.playerDBEntity.PVEStoryPermissionCount));
        ann.Host.PressBack();
        ann.Host.Wait(0.3);
        ann.Host.PressBack();
        ann.WaitFor<MainPanel>();
        // Compared before the restart, so that the client's copy is judged as the play has left it
        // and not as loaded afresh.
        game.CompareCopies();

        game.Restart();
        ann.Launch();
        ann.WaitFor<MainPanel>();
        Assert.True(ann.Data.hasCompleteCampaign("Story_1_1"));
        // The flag is what makes the lobby tick a stage off. Were it still set after the restart,
        // the same win would be shown a second time.
        Assert.False(ann.Read(static () => ClientDataController.Instance.clientLocalData.hasJustPassedCampaign), "The stage is celebrated again");
        ann.Do(() => new GetReplayDetailRequestAndResponseHandler(replay).Send());
        ann.WaitFor(() => fighter.Battle is { IsSpectated: true, runtimeModel.turnCount: 1 }, "the replay runs");
    }

    [Fact]
    public void AGoalIsShownAgainAfterAResumeAndAWinWithoutItClearsNothing()
    {
        // Prepares the account so that the second stage of series 3 can be chosen, which is the
        // battle Story_3_2 asked about at the end.
        ann.Change(static data => data.SetCampaignCleared("Story_3_1", true));
        ann.Change(static data => data.SetCampaignCleared("Story_2_3", true));
        ann.Do(static () => StoryModeCharPagePopup.Open(3));
        ann.Host.Wait(0.5);
        Click("Stage2/Choose");
        ann.WaitFor(() => fighter.IsAsked, "the battle asks");
        ann.Host.FindText("Raise a wonder to level 3 (0/3)");

        // The resumed battle gets a new controller, so the goal's text has to be built again from
        // the battle's state.
        ann.CutLink();
        ann.WaitUntilOnline();
        ann.WaitFor(() => fighter.Battle is { isReconnectController: true } && fighter.IsAsked, "the battle is resumed");
        ann.Host.FindText("Raise a wonder to level 3 (0/3)");

        // The server grants the win while the wonder is still at 0 of 3. The battle is therefore
        // won with its goal unmet, and the stage must not count as cleared.
        Win();
        Click("Buttons/OK");
        var outcome = ann.WaitFor<BattleCampaignResultPopup>();
        // The goals are ticked off in an animation, and the words for a missed one are looked for
        // when it has ended.
        ann.WaitFor(() => outcome.isAnimOver, "the goals are ticked off");
        ann.Host.FindText("Not this time");
        Click("Continue");
        ann.WaitFor<StoryModeCharPagePopup>();
        Assert.False(ann.Data.hasCompleteCampaign("Story_3_2"));
    }

    [Fact]
    public void AQuestOnTheTopBarExplainsItselfOnceAndStaysOverAResume()
    {
        ann.Do(static () => new StartMatchmakingRequestAndResponseHandler(0, EGameMode.BattleCampaign, ["Story_0_2"]).Send());
        var explanation = ann.WaitFor<MissionOneButtonPopUpPanel>();
        ann.Host.Click(explanation.btn.Object);
        ann.WaitFor(() => fighter.IsAsked, "the battle asks");
        ann.Host.FindText("Play found cards (0/3)");

        ann.CutLink();
        ann.WaitUntilOnline();
        ann.WaitFor(() => fighter.Battle is { isReconnectController: true } && fighter.IsAsked, "the battle is resumed");
        // Three seconds give the explanation time to come up again if it were going to; without
        // them the last check could pass too early.
        ann.Host.Wait(3);
        ann.Host.FindText("Play found cards (0/3)");
        Assert.False(explanation.IsOpen);
    }

    [Fact]
    public void TheBattleGoesOnWhenTheTopBarIsSwitchedOffWhileItCloses()
    {
        ann.Do(static () => new StartMatchmakingRequestAndResponseHandler(0, EGameMode.BattleCampaign, ["Story_0_1"]).Send());
        ann.WaitFor(() => fighter.IsAsked, "the battle asks");
        var bar = ann.Read(static () => OverlapUIManager.Instance.GetPanel<CampaignMissionPanel>(EUIPanelType.Bar));
        // Everything happens in one action, so the bar is switched off right after the progress
        // has set its closing going.
        ann.Do(() =>
        {
            var campaign = CampaignExcelManager.Instance.GetDataByID("Story_2_3")!;
            bar.Init(campaign);
            bar.Anim_ShowPanel();

            // Its first quest is one to avoid something, which is passed from the start.
            bar.UpdateMissionProgress(InCampaignQuestBase.QuestsOf(campaign, playerIndex: 0));
            bar.Object.Active = false;
        });

        // The index has moved past the quest that was passed from the start, though the bar went
        // off meanwhile. The next line shows that the battle is not held up: play reaches the
        // rival's turn.
        Assert.Equal(1, bar.CurrentIndex);
        Fighter.PlayUntil(() => fighter.Battle!.runtimeModel.currentPlayerIndex == 1, fighter);
    }

    [Fact]
    public void ARefusedThrowSaysWhy()
    {
        ann.Do(static () => new StartMatchmakingRequestAndResponseHandler(0, EGameMode.BattleCampaign, ["Story_0_1"]).Send());
        ann.WaitFor(() => fighter.IsAsked, "the battle asks");
        ann.Run(static () =>
        {
            var panel = OverlapUIManager.Instance.GetPanel<BattleInputPanel1>();
            // A battle that is still running its own steps takes no throw, so setting this state
            // makes the click below one that is refused.
            panel.inputExecutor!.controllerState = EBattleModelState.Running;
            panel.OnClick_RollDice();
        });
        ann.WaitFor(() => ann.Host.World.FindComponent<LifeTimeMessagePanel>() is { IsShow: true, messageText.Content: not "" }, "the reason is shown");
    }

    [Fact]
    public void WithoutAPermissionASpareOneIsOffered()
    {
        // With no permissions left, Choose leads to an offer. The right button accepts it, and the
        // panel must then count 1 of 5.
        ann.Change(static data => data.playerDBEntity!.PVEStoryPermissionCount = 0);
        OpenSecondChapter();
        Click("Stage1/Choose");
        ann.Host.Click(ann.WaitFor<TwoButtonPopUpPanel>().btnR.Object);
        ann.WaitFor(static () => PvEStoryModePanel.Loaded!.txtPermissionCount.Content == "1/5", "the spare one is counted");
    }

    /// <summary>The place is on both a stage and the button that says yes.</summary>
    [Fact]
    public void ASlowDoubleClickOnAClearedStageOnlyAsks()
    {
        // Clearing the whole series makes the stage one that was won before, for which the game
        // asks before it starts.
        ann.Change(static data =>
        {
            foreach (var stage in PvEStoryModeStageExcelManager.Instance.GetStoryStageBySeriesID(0)) data.SetCampaignCleared(stage.BattleID, true);
        });
        ann.Do(static () => StoryModeCharPagePopup.Open(0));
        ann.Host.Wait(0.5);
        // The second click lands on the button that says yes. The question must still be on top
        // afterwards, which means that this click was not taken for an answer.
        ann.Host.KeepClicking(ann.Host.At(1119, 445), 2);
        Assert.Equal(typeof(TwoButtonPopUpPanel), ann.Read(static () => OverlapUIManager.Instance.GetTopUIType()));
    }

    [Fact]
    public void TheBossIsFoughtWithAnOwnDeckAndItsChestOpensInTheLobby()
    {
        // The fourth stage is cleared so that the fifth, the boss, can be chosen.
        ann.Change(static data => data.SetCampaignCleared("Story_0_4", true));
        Click("ChallengeButton");
        Click("ChallengePrefab_StoryMode/Start");
        ann.Host.Click(ann.WaitFor<PvEStoryModePanel>().entries[0].Object);
        ann.Host.Wait(0.5);
        Click("Stage5/Choose");
        ann.WaitFor<StoryModeMatchMakingPanel>();
        // Leaves the deck panel once to see that it returns to the page of stages, from which the
        // boss is then chosen again.
        ann.Host.PressBack();
        ann.WaitFor<StoryModeCharPagePopup>();
        Click("Stage5/Choose");
        // Named with its full path because other buttons, such as those in the challenge list, are
        // called Start too.
        Click("StoryModeMatchMakingPanel/container/Start");
        ann.WaitFor(() => fighter.IsAsked, "the battle asks");
        Win();
        Click("Buttons/OK");
        ann.WaitFor<GetRewardPanel>();
    }

    [Fact]
    public void TheHeroThatAStageAsksForLeadsToTheDecks()
    {
        ann.Change(static data => data.SetCampaignCleared("Story_2_3", true));
        ann.Do(static () => StoryModeCharPagePopup.Open(2));
        ann.Host.Wait(0.5);
        Click("Stage4/Choose");
        var panel = ann.WaitFor<StoryModeMatchMakingPanel>();
        // The decks must be seen closed first. Otherwise the last wait could be met by a panel
        // that had not finished closing, without the click having done anything.
        ann.WaitFor(() => panel.rightSlide.deckSlide.IsClosed, "the decks are put away");
        ann.Host.Click(panel.heroIconGO);
        ann.WaitFor(() => !panel.rightSlide.deckSlide.IsClosed, "the decks are shown");
    }

    [Fact]
    public void ACampaignWhoseFirstSeatIsDrawnCountsTheGoalsOfThePlayerInEitherSeat()
    {
        // Fights until both seats have come up, at most 12 times. Were the seats equally likely,
        // 12 equal draws in a row would happen about once in 2048 runs.
        HashSet<int> seats = [];
        for (var tries = 0; seats.Count < 2; tries++)
        {
            Assert.True(tries < 12, "Only one seat was ever drawn.");
            ann.Do(static () => new StartMatchmakingRequestAndResponseHandler(0, EGameMode.BattleCampaign, ["Campaign01"]).Send());
            ann.WaitFor(() => fighter.IsAsked, "the battle asks");
            var battle = fighter.Battle!;
            var seat = battle.GetSelfPlayerBase()!.playerIndex;
            // The goals are counted for the controller's index. If it did not follow the drawn
            // seat, the rival's deeds would be counted in half of the battles.
            Assert.Equal(seat, battle.campaignController.playerIndex);
            seats.Add(seat);

            Win();
            // An immediate win leaves the first goal open and meets the second, and the result has
            // to be the same from either seat.
            Assert.Equal([false, true], battle.campaignController.subQuests.Select(static quest => quest.IsPassed));
            Click("Buttons/OK");
            var outcome = ann.WaitFor<BattleCampaignResultPopup>();
            ann.WaitFor(() => outcome.isAnimOver, "the goals are ticked off");
            Click("Continue");
            ann.WaitFor<MainPanel>();
        }
    }

    /// <summary>
    /// Goes through the lobby as a player does. Index 1 is the second entry of the map's buttons,
    /// and the method returns when its page of stages is there.
    /// </summary>
    private void OpenSecondChapter()
    {
        Click("ChallengeButton");
        Click("ChallengePrefab_StoryMode/Start");
        ann.Host.Click(ann.WaitFor<PvEStoryModePanel>().mapButtonList[1].Object);
        ann.WaitFor<StoryModeCharPagePopup>();
    }

    /// <summary>
    /// Has the server decide the battle for ann and plays on until the result is seen. The battle
    /// is held in a local first, so the event returned belongs to this battle even if the fighter
    /// moves on to another.
    /// </summary>
    private FinishBattleEvent Win()
    {
        var battle = fighter.Battle!;
        game.Server.WinBattleOf(ann.Key);
        Fighter.PlayUntil(() => fighter.SeesResult, fighter);
        return battle.finishBattleEvent!;
    }

    /// <summary>
    /// The half second after the click lets panels open or close before the next click looks for
    /// its button.
    /// </summary>
    private void Click(string name)
    {
        ann.Host.Click(name);
        ann.Host.Wait(0.5);
    }
}
