/*
 * Runs the scripted battles and fight popups that belong to tutorial types before the newest one,
 * together with some screens that the newest type shows around its fights. A test first changes
 * the stored account (type, flags, chests), then lets the lobby or the battle bridge react, and
 * finally compares the client with what the server has stored. StartBattle brings an account into
 * a scripted battle. WinAndLeave ends such a battle by a queued game-over action and backs out to
 * the lobby, so tests about rewards need not play to the end.
 */
using SkiaSharp;

namespace ZarnGame;

/// <summary>What only accounts of the earlier tutorial types meet.</summary>
public sealed class EarlierTutorialTests : IDisposable
{
    private readonly TestGame game = new(configure: static options => options with { ForDevelopers = true });

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(0, "", "_Vundo", 6000)]
    [InlineData(1, "", "_Quib", 2300)]
    [InlineData(2, "", "_NewQuib_Battle_1", 4300)]
    [InlineData(2, "FirstBattle", "_NewQuib_Battle_2", 3300)]
    [InlineData(6, "", "_MixAllVersion", 2000)]
    [InlineData(3, "FirstBattle", "_NewQuib_Battle_AI", 6000)]
    public void TheTutorialTypeAndItsFlagsChooseTheBattle(int type, string flag, string variant, int rivalLife)
    {
        var ann = StartBattle(type, flag);
        // The bridge picks the controller class from the type and the flags, so the name of the
        // running class tells which battle was chosen.
        var battle = ann.Read(static () => ClientBattleControllerBase.Instance!);

        Assert.EndsWith(variant, battle.GetType().Name);
        // The rival is whoever does not have Ann's key. Single also fails if the setting holds
        // more than one such player.
        Assert.Equal(rivalLife, battle.battleSetting.playerInfoList.Single(info => info.playerAccountId != ann.Key).forceMaxLife);
    }

    [Fact]
    public void AScriptedBattleAllowsOnlyTheStepsInputThrowsItsPresetAndShowsAChestForAWin()
    {
        var ann = StartBattle(type: 3, flag: "");
        var (pupil, battle) = (new Pupil(ann), ann.Read(static () => ClientTutorialFakeBattleController.SpecificInstance!));
        ann.Host.WaitUntil(() => pupil.Leaf == "ScriptedThrow", "the first step is shown", mostFrames: 2400);
        // The step on the screen asks for a throw, so a concession has to be refused with the code
        // for a wrong action.
        Assert.Equal(GameOPResultCode.BattleTutorial_WrongAction, ann.Read(() => battle.CheckForcePIAction(new ConcedePIAction { playerIndex = 0 })));

        var own = ann.Read(battle.GetSelfPlayerBase)!;
        // The place is noted before the throw, as the distance walked is measured from it below.
        var start = own.Place;
        // While display actions are suspended, the pupil can finish the step but the turn must not
        // pass on. Player 0 is therefore still the current one after the wait, and only resuming
        // lets player 1 have the turn.
        ann.Run(new TutorialActionData { actionType = ETutorialActionType.SuspendDAHandler }.ExecuteAction);
        pupil.FollowUntil(() => pupil.Leaf == null);
        ann.Host.Wait(8);
        Assert.Equal(0, battle.runtimeModel.currentPlayerIndex);
        ann.Run(new TutorialActionData { actionType = ETutorialActionType.ResumeDAHandler }.ExecuteAction);
        pupil.FollowUntil(() => battle.runtimeModel.currentPlayerIndex == 1);
        // The preset throw moves the player by one tile. Both differences are added, so a walk
        // from (3, 4) to (3, 5) gives 0 + 1 = 1, while a diagonal move would give 2 and fail.
        Assert.Equal(1, Math.Abs(own.Place.x - start.x) + Math.Abs(own.Place.y - start.y));

        // A queued game-over action that names the own race as the winner replaces the rest of the
        // fight. The result popup appears only after the actions queued before it, hence the
        // generous frame limit.
        ann.Run(() => battle.EnqueueDisplayAction(new GameOverDA(own.info.belongRace, false, false, false)));
        ann.Host.WaitUntil(static () => OverlapUIManager.Instance.currentPopup is BattleResultPopup, "the result is shown", mostFrames: 2400);
        Assert.Equal("first", battle.finishBattleEvent.Item<BattleConclusion_Chest>()!.chestList.Single().ChestTypeID);
        ann.Host.WaitUntil(() => ann.Data.HasFlag(PlayerData.FirstBattle), "the win is recorded");
    }

    [Fact]
    public void AFoundBombIsDraggedIntoTheRivalsWayAndTheWinIsPaidInTheLobby()
    {
        var ann = StartBattle(type: 1, flag: "");
        var (pupil, battle) = (new Pupil(ann), ann.Read(static () => ClientTutorialFakeBattleController.SpecificInstance!));
        // In this battle the player sits at index 1 and the rival at index 0, the other way round
        // from the battle of type 3 above.
        var (own, rival) = (battle.dataModel.players[1], battle.dataModel.players[0]);
        pupil.FollowUntil(() => pupil.Leaf == "ScriptedFreePlay");
        ann.Host.Wait(1);
        ann.Host.Click("GotIt");
        pupil.FollowUntil(() => pupil.Leaf == "ScriptedStep3");
        ann.Host.Wait(1);
        // The rival's life is read before the drag, so that the loop below ends at the first loss
        // of life that the bomb causes.
        var life = rival.currentLife;
        // The start and end of the drag come from the guide on the screen, so the test follows the
        // arrow that a player would see and needs no coordinates of its own.
        var way = ann.Read(static () => TutorialRuntimeManager.instance!.currentLeaf!.Object.GetComponentInChildren<Tutorial_DragGuide>()!.Way!.Value);
        ann.Host.Drag(way.From, way.To);
        pupil.FollowUntil(() => rival.currentLife < life);

        WinAndLeave(ann);
        // StartBattle has emptied the chests, so a count of one can only come from this win.
        ann.Host.WaitUntil(() => ann.Data is { GO_TO_TUTORIAL_BATTLE: false, playerChest.Count: 1 }, "the lobby has the chest");
    }

    [Theory]
    [InlineData(2, "SecondBattle")]
    [InlineData(3, "ThirdBattle")]
    public void ALaterBattleGivesTheChestThatItsResultShows(int type, string earned)
    {
        var ann = StartBattle(type, flag: "FirstBattle");
        ann.Host.Wait(3);
        // The helper returns the type that the result popup promised. The checks below compare the
        // same type with what the server has stored, so the promise and the payment cannot differ
        // unnoticed.
        Assert.Equal("free_special", WinAndLeave(ann));

        ann.Host.WaitUntil(() => ann.Data is { playerChest.Count: 1 }, "the lobby has the chest");
        Assert.True(ann.Data.HasFlag(earned));
        Assert.Equal("free_special", ann.Stored.playerChest!.Values.Single().ChestTypeID);
    }

    [Fact]
    public void TheFightsOfTypeFourCoverTheLobbyUntilTheirRewardIsTaken()
    {
        var ann = game.Launch(AccountStage.WeekOld);
        // Without any chest at the start, the single chest awaited at the end has to be the reward
        // of the fights.
        ann.Change(static player =>
        {
            player.playerDBEntity!.tutorialType = TutorialFightsPopup.TutorialType;
            player.playerChest = [];
        });
        // The lobby decides what to put in front of the player when its opening is over. Calling
        // that step again makes it look at the changed account.
        ann.Do(static () => MainPanel.Loaded!.OnShowOver());
        var popup = ann.WaitFor<TutorialFightsPopup>();
        ann.Do(popup.OnClick_CheatButton);
        // The cheat with the number 4 stands in for playing the fights, after which the popup
        // offers its reward behind the button pressed below.
        ann.Do(static () => OverlapUIManager.Instance.GetPopup<TutorialCheatPopup>().OnClick_SendCheat(4));
        ann.Host.Wait(1);
        ann.Host.Click("Go");

        // Both conditions are awaited together: the popup has to close, and the chest has to be in
        // the client's data.
        ann.Host.WaitUntil(() => !popup.IsOpen && ann.Data.playerChest is { Count: 1 }, "the lobby has the chest");
    }

    [Fact]
    public void ThePlayerOfTypeFourWhoChoosesANameGetsTheFirstFight()
    {
        var ann = game.Launch(AccountStage.WeekOld);
        ann.Change(static player =>
        {
            player.playerDBEntity!.tutorialType = TutorialFightsPopup.TutorialType;
            // With this flag cleared the account counts as one that has not chosen a name yet,
            // which is what makes the lobby ask for one.
            player.ClearFlag(GameDefinitions.Instance.FIRST_CHANGE_NAME_FLAG);
            // The prepared account has had its free name.
            player.playerDBEntity.AccountDiamond = GameDefinitions.Instance.PLAYER_EDIT_NAME_COST_DIAMOND;
        });
        ann.Do(static () => MainPanel.Loaded!.OnShowOver());
        var naming = ann.WaitFor<NewPlayerEnterNamePanel>();
        ann.Do(() =>
        {
            naming.NamePanel.inputField.Value = "Newton";
            naming.Onclick_YesButton();
        });
        ann.Host.WaitUntil(static () => ClientBattleControllerBase.Instance is not null, "the fight begins", mostFrames: 2400);
        // The campaign of the running battle shows that choosing the name led straight into the
        // first fight.
        Assert.Equal("MixTutorial_half_1", ann.Read(static () => ClientBattleControllerBase.Instance!.battleSetting.targetCampaignId));
    }

    [Fact]
    public void TheHeroWalksPastAFightThatWasJustWonAndCheersOnlyOnce()
    {
        var ann = game.LogIn();
        ann.Change(static player =>
        {
            player.playerDBEntity!.tutorialType = GameDefinitions.NewestTutorial;
            // The win is already in the data when the popup is told of it, just as after a real
            // fight.
            player.SetCampaignCleared("MixTutorial_half_1", isCleared: true);
        });
        ann.Do(static () => TutorialFightsV2Popup.UpdateTutorialMode(justWon: "MixTutorial_half_1"));
        var bar = ann.Read(static () => OverlapUIManager.Instance.GetPopup<TutorialFightsV2Popup>().tutorialProgress);
        // Although the fight is won, the hero has to start at the old stop and walk from there.
        // Standing at stop 1 at once would mean that the walk was left out.
        Assert.True(StandsAt(0));
        ann.Host.WaitUntil(() => StandsAt(1), "the hero has walked on");

        ann.Run(() => bar.PlayerWinAnimAndChangeState(1));
        ann.Host.Wait(0.6);
        // Shortly after the second win the hero must still be on the way, with the animator at its
        // normal speed of 1. Only later does he reach stop 2.
        Assert.Equal((1, false), (bar.progressChar.charGO!.animator!.Speed, StandsAt(2)));
        ann.Host.WaitUntil(() => StandsAt(2), "the hero has walked on after the cheer");

        // Positions are floating-point numbers, so a stop counts as reached when the hero is less
        // than one unit away from it.
        bool StandsAt(int stop) => Math.Abs(bar.progressChar.Object.Rect.AnchoredPosition.X - bar.levelList[stop].Object.Rect.AnchoredPosition.X) < 1;
    }

    [Fact]
    public void TheRowOfFightsShowsTheLobbyBehindItAlsoWhileThatBeginsToOpen()
    {
        var ann = game.LogIn();
        ann.Change(static player => player.playerDBEntity!.tutorialType = GameDefinitions.NewestTutorial);
        // Both calls run in one go, so the popup takes its picture of the lobby while the lobby is
        // still beginning to open.
        ann.Do(static () =>
        {
            OverlapUIManager.Instance.ShowPanel<MainPanel>();
            TutorialFightsV2Popup.UpdateTutorialMode();
        });

        var popup = ann.WaitFor<TutorialFightsV2Popup>();
        using var picture = ann.Read(() => SKBitmap.FromImage(popup.backdrop.screenShotTex!.Image));
        // Night, if nothing but the dimming was there.
        Assert.True(picture.Pixels.Average(static pixel => pixel.Blue) > 100);
    }

    [Theory]
    [InlineData("FinishChangeName", nameof(SingleRewardPopup))]
    [InlineData("Tutorial_Battle_3", nameof(ArenaLevelUpAlertPanelNew))]
    [InlineData("GetAllItems", nameof(GetRewardEventPopup))]
    public void AStepShowsWhatItGaveAndTheClientEndsWithTheServersData(string code, string screen)
    {
        var ann = game.LogIn();
        ann.Change(static player => player.playerDBEntity!.tutorialType = TutorialFightsPopup.TutorialType);
        ann.Do(() => new TutorialCheatRequestAndResponseHandler(code, skipFlag: true).Send());
        ann.Host.Wait(1);

        Assert.Equal(screen, ann.Read(static () => OverlapUIManager.Instance.GetTopUI()));
        // Only the first row goes on. There the single reward is left with the back key, and the
        // reward panel that follows has to be open and to close as well.
        if (screen != nameof(SingleRewardPopup)) return;
        ann.Host.PressBack();
        ann.Run(ann.WaitFor<GetRewardPanel>().Close);
        ann.Host.Wait(1);
    }

    /// <returns>The type of the chest that the result shows.</returns>
    private static string WinAndLeave(TestPlayer ann)
    {
        var battle = ann.Read(static () => ClientBattleControllerBase.Instance!);
        ann.Run(() => battle.EnqueueDisplayAction(new GameOverDA(battle.GetSelfPlayerBase()!.info.belongRace, false, false, false)));
        ann.Host.WaitUntil(static () => OverlapUIManager.Instance.currentPopup is BattleResultPopup, "the result is shown", mostFrames: 2400);
        var chest = battle.finishBattleEvent.Item<BattleConclusion_Chest>()!.chestList.Single().ChestTypeID;
        // Backing out takes several presses, as more than one screen can follow the result. The
        // loop stops once no battle is left, or after twelve presses, and in the second case the
        // caller's wait for the lobby has to notice the failure.
        for (var presses = 0; presses < 12 && ann.Read(static () => ClientBattleControllerBase.Instance is not null); presses++)
        {
            ann.Host.Wait(1);
            ann.Host.PressBack();
        }
        return chest;
    }

    /// <summary>
    /// Puts a prepared account into the state that a row describes and starts its scripted battle
    /// with the deck of the lowest key.
    /// </summary>
    private TestPlayer StartBattle(int type, string flag)
    {
        var ann = game.Launch(AccountStage.WeekOld);
        ann.Change(player =>
        {
            player.playerDBEntity!.tutorialType = type;
            // Only the empty string does something here: it clears the flag of the first battle.
            // Any other value leaves the flags as the prepared account has them.
            if (flag == "") player.ClearFlag(PlayerData.FirstBattle);
            player.playerDBEntity.ELO = 0;
            player.playerDBEntity.HighestELO = 0;
            // Tests count the chests afterwards, so the account must begin with none.
            player.playerChest = [];
        });
        ann.Do(() => BattleBridgeController.Instance.StartTutorialFakeBattle(ann.Data.playerDeck!.Keys.Min()));
        return ann;
    }
}
