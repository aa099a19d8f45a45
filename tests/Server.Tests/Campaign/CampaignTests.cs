/*
 * Checks campaign battles: which stages may be started, what a start costs, when a fight counts as
 * cleared and what it pays. Most tests use one account, ann, on a server of their own. Clear marks
 * earlier stages as done, Start opens a fight that waits for the test, and Finish ends it and
 * returns the campaign's record. Finish also leaves the room, so that ann can start the next
 * fight. The test of the recommended levels uses StagedFight and an account per campaign instead.
 */
namespace ZarnGame;

public sealed class CampaignTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance of the class for each test, so no progress leaks from one to the
    /// next.
    /// </summary>
    private readonly TestServer server = new();
    private readonly TestClient ann;

    public CampaignTests() => ann = server.LogIn();

    public void Dispose() => server.Dispose();

    [Fact]
    public void EveryCampaignCanBeClearedWithTheStarterDeckAtItsRecommendedLevel()
    {
        // The computer plays to win, not for the goals, so it meets some of them only by luck. Most campaigns take one try.
        const int Tries = 60;
        List<string> uncleared = [];
        foreach (var campaign in server.Run(() => CampaignExcelManager.Instance.GetList()).Where(static campaign => !campaign.IsTutorial))
        {
            // A new account for each campaign keeps cards and progress of one from helping with
            // another.
            var key = server.CreateAccount().PlayerKey;
            server.Run(() =>
            {
                var account = server.Server.Accounts[key];
                // A campaign that belongs to no story stage is tried at level 1.
                var level = PvEStoryModeStageExcelManager.Instance.GetStoryStageByCampaign(campaign.id)?.RecommendLV ?? 1;
                StagedFight.Equip(account.Data, level, campaign.CustomFightExcel!.CustomFightPlayerExcel_Self!.characterIdConstrain);
                // Any stops at the first seed that clears the campaign, so the full 60 fights are
                // only fought for one that fails. Its id is collected, and the failure names all
                // such campaigns at once.
                if (!Enumerable.Range(1, Tries).Any(seed => new StagedFight(server.Get<CampaignMode>(), account, campaign.id).Play(seed).ClearsCampaign))
                    uncleared.Add(campaign.id);
            });
        }
        Assert.Empty(uncleared);
    }

    [Fact]
    public void EachStageUnlocksInTurnAndItsHeroIsARewardOfAnEarlierOne() => server.Run(() =>
    {
        var data = server.Server.Accounts[ann.Key].Data;
        data.playerDBEntity!.HighestELO = 500;
        HashSet<int> won = [];
        foreach (var stage in PvEStoryModeStageExcelManager.Instance.GetList())
        {
            // The stages are walked in list order, and each must be open once those before it are
            // cleared. The ID serves as the message of a failure.
            Assert.True(PvESeriesDataExcelManager.Instance.GetDataByID(stage.seriesID)!.CheckUnlock(data) && stage.IsCurrentFor(data), stage.ID);
            // Below 1 means that the stage forces no hero. Otherwise the hero must already be in
            // won, which holds only rewards of earlier stages because this one's are added
            // afterwards.
            Assert.True(stage.PlayerSide!.characterIdConstrain is var hero && (hero < 1 || won.Contains(hero)), stage.ID);
            // Has to run before this stage is cleared below. After the last stage the value is
            // null, which passes too.
            Assert.NotEqual(true, PvEStoryModeStageExcelManager.Instance.GetNextStage(stage.ID)?.CheckUnclok(data));
            // A reward counts only if it brings enough pieces at once to activate the card.
            won.UnionWith(stage.CampaignExcel!.DrawReward()
                .Where(static reward => reward.rewardQuantity >= GameDefinitions.Instance.MIN_PIECE_TO_ACTIVATE_CHAR_CARD)
                .Select(static reward => reward.specificCardId));
            data.SetCampaignCleared(stage.BattleID, true);
        }
    });

    [Fact]
    public void AStageForcesItsDeckAndDiceAndPaysOnlyItsFirstWin()
    {
        var coins = ann.Player.AccountMoney;
        var fighter = Start("Story_0_1");
        var setting = fighter.Room!.battleSetting;
        Assert.Equal([1011, 1601], setting.playerInfoList.Select(static info => info.playerDeck.CharacterCardId));
        fighter.PlayUntil(() => fighter.HasTurn);
        fighter.Try(new RollDicePIAction(0));
        fighter.PlayUntil(() => fighter.Battle!.pastPIAQueue.OfType<RollDicePIAction>().Any());
        // The stage sets the roll, so the die shows 6 on any run.
        Assert.Equal([6], fighter.Battle!.pastPIAQueue.OfType<RollDicePIAction>().Single().diceList);

        Assert.False(Finish(fighter, isWon: false).isSuccess);
        Assert.Equal(coins, ann.Player.AccountMoney);
        Assert.True(Finish(Start("Story_0_1"), isWon: true).firstWin);
        // The record and the first win must survive a restart, after which ann needs a new
        // connection.
        server.Restart();
        ann.Reconnect();
        var record = Finish(Start("Story_0_1"), isWon: true);

        // One loss and two wins make 3 tries and 2 wins.
        Assert.Equal((3, 2, false, true), (record.tryCount, record.totalWinCount, record.firstWin, record.isSuccess));
        var reward = server.AmountOf(RewardType.money, static () => MissionRewardExcelManager.Instance.GetDataByID("Story_0_1")!.contentList);
        // The reward was added once for two wins, and campaign fights do not count as plays.
        Assert.Equal((coins + reward, 0), (ann.Player.AccountMoney, ann.Player.TotalPlayCount));
    }

    [Fact]
    public void TheFirstTutorialsModeHostsCampaignsToo() =>
        Assert.Equal("Story_0_1", Start("Story_0_1", EGameMode.FirstTutorial).Room!.battleSetting.targetCampaignId);

    [Fact]
    public void WinningWithoutTheGoalClearsNothing()
    {
        // Story_0_3 opens only after these two.
        Clear("Story_0_1", "Story_0_2");
        Assert.False(Finish(Start("Story_0_3"), isWon: true).isSuccess);
    }

    [Fact]
    public void AGoalEndsTheBattleAtOnceAlsoInItsReplay()
    {
        Clear("Story_0_1");
        // Random play may miss the goal, so seeds 1 to 10 are tried until one meets it. Missed
        // tries are useful too, since their replays are compared in the same way.
        for (var seed = 1; !ann.Data.hasCompleteCampaign("Story_0_2"); seed++)
        {
            Assert.True(seed <= 10, "Random play never met the goal.");
            using var fighter = new TestFighter(server, ann, seed);
            ann.Do(new StartMatchmakingRequest(0, EGameMode.BattleCampaign, ["Story_0_2"]));
            var key = fighter.PlayToEnd().Find<BattleConclusion_Replay>()!.replayRecordKey;
            // The room has to be left before the next round of the loop can start a battle.
            ann.Do(new PlayerLeaveBattleRoomRequest());

            var record = ann.Ask<GetReplayDetailResponse>(new GetReplayDetailRequest(key, needFullReplay: true)).replay!;
            using var entered = server.Server.Context.Enter();
            var replay = new FollowingBattle(record.getFullBattleSetting());
            replay.EnqueuePlayerInputActionList(record.GetPIAList());
            Assert.Equal(Lives(fighter.Battle!), Lives(replay));
            // The replay must judge the goal as the server did: false for a missed try, true for
            // the one that ends the loop.
            Assert.Equal(ann.Data.hasCompleteCampaign("Story_0_2"), replay.campaignController.IsPassCampaignQuest());
            // The opponent in seat 1 still lives, so the battle was not won by defeating them.
            Assert.True(Lives(replay)[1] > 0);
        }

        static List<int> Lives(BattleController battle) => battle.dataModel.players.ConvertAll(static player => player.currentLife);
    }

    [Theory]
    [InlineData("Nowhere", 0, GameOPResultCode.StoryMode_ExcelNotExist)]
    [InlineData(null, 0, GameOPResultCode.StoryMode_ExcelNotExist)]
    [InlineData("Story_0_5", 0, GameOPResultCode.StoryMode_StageIsLocked)]
    [InlineData("Story_2_1", 0, GameOPResultCode.StoryMode_StageIsLocked)]
    [InlineData("Campaign02", 0, GameOPResultCode.StoryMode_StageIsLocked)]
    [InlineData("Tutorial_NewVer6_13_Arena2", 0, GameOPResultCode.StoryMode_StageIsLocked)]
    [InlineData("Story_0_4", 0, GameOPResultCode.StoryMode_CharacterNotMatchStageConstrain)]
    [InlineData("Story_0_4", int.MaxValue, GameOPResultCode.EmptyDeckError)]
    [InlineData("Story_1_1", -1, GameOPResultCode.PVEStoryPermissionNotEnough)]
    public void AStartIsRefused(string? campaignId, int deckKey, GameOPResultCode expected)
    {
        // These open Story_0_4 but not Story_0_5, so the cases with Story_0_4 get past the lock
        // and fail on the hero or the deck.
        Clear("Story_0_1", "Story_0_2", "Story_0_3");
        ann.Change(static data =>
        {
            data.playerDBEntity!.PVEStoryPermissionCount = 0;
            // The inner assignment makes 1021 the hero of the first deck, and its value is also
            // the key of the new card. The account thus owns the hero, and Story_0_4 refuses it
            // only for not being the one it demands.
            data.playerCard![data.playerDeck![0].CharacterCardId = 1021] = new() { CardID = 1021, CardLevel = 2 };
        });
        // A null id stands for a request that names no campaign at all.
        Assert.Equal(expected, ann.Refusal(new StartMatchmakingRequest(deckKey, EGameMode.BattleCampaign, campaignId is null ? [] : [campaignId])));
    }

    [Fact]
    public void APermissionIsTakenOnlyWhenTheRoomOpensAndComesBackAtMidnight()
    {
        Clear("Story_0_3");
        var start = new StartMatchmakingRequest(-1, EGameMode.BattleCampaign, ["Story_1_1"]);
        // The answer already shows 4, but cancelling before a room opens leaves the account with
        // 5.
        Assert.Equal(4, ann.Ask<StartMatchmakingResponse>(start).newPVEPermission);
        ann.Do(new CancelMatchmakingRequest());
        Assert.Equal(5, ann.Player.PVEStoryPermissionCount);

        Finish(Start("Story_1_1"), isWon: false);
        // A lost fight costs its permission as well.
        Assert.Equal(4, ann.Player.PVEStoryPermissionCount);

        ann.Change(static data => data.playerDBEntity!.PVEStoryPermissionCount = 0);
        server.MoveDate(TimeSpan.FromDays(1));
        // From 0 the new day refills to 5, and this start shows one less.
        Assert.Equal(4, ann.Ask<StartMatchmakingResponse>(start).newPVEPermission);
    }

    [Fact]
    public void SparePermissionsEndAtTheDailyLimit()
    {
        static PVEStory_GainPermissionRequest Spare(int adKey) => new(EAdHandleResultType.AdIsSuccessWatched, "any", adKey, isRewarded: true);
        ann.Change(static data => data.playerDBEntity!.PVEStoryPermissionCount = 0);

        // The refusal for an unknown ad uses up none of the day's three, which still succeed
        // below.
        Assert.Equal(GameOPResultCode.ADToken_NotFound, ann.Refusal(Spare(adKey: 77)));
        Assert.Equal([1, 2, 3], Enumerable.Range(0, 3).Select(_ => ann.Ask<PVEStory_GainPermissionResponse>(Spare(AdRules.NoAdKey)).afterPermissionCount));
        Assert.Equal(GameOPResultCode.ShopItemPayment_TokenNotEnough, ann.Refusal(Spare(AdRules.NoAdKey)));
    }

    [Fact]
    public void OnlyADevelopersServerSetsFlags()
    {
        // This server was made without setting ForDevelopers, so the request must leave the flag
        // alone.
        ann.Do(new Test_FixCampaignFlagRequest(["Story_0_1"], [true]));
        Assert.False(ann.Data.hasCompleteCampaign("Story_0_1"));
    }

    [Fact]
    public void TheArenasStoryBattleIsFoughtOnceWhenItIsDueAndIsRated()
    {
        const string Id = "Tutorial_NewVer6_13_Arena2";
        var start = new StartMatchmakingRequest(0, EGameMode.BattleCampaignAsPVP, [Id]);
        Assert.Equal(GameOPResultCode.StoryMode_StageIsLocked, ann.Refusal(start));

        // The battle falls due at 3 wins. Winning it makes 4, and the same request is refused
        // again.
        ann.Change(static data => data.playerDBEntity!.WinCount = 3);
        Finish(Start(Id, EGameMode.BattleCampaignAsPVP), isWon: true);

        Assert.True(ann.Player is { ELO: > 0, WinCount: 4 });
        Assert.Contains(241, ann.Data.playerCard!.Keys);
        Assert.Equal(GameOPResultCode.StoryMode_StageIsLocked, ann.Refusal(start));
    }

    /// <summary>
    /// Sets the flags directly, without a fight, a reward or a check that the stage was open.
    /// </summary>
    private void Clear(params string[] campaignIds) => ann.Change(data => Array.ForEach(campaignIds, id => data.SetCampaignCleared(id, true)));

    private TestFighter Start(string campaignId, EGameMode mode = EGameMode.BattleCampaign)
    {
        var fighter = new TestFighter(server, ann) { Answers = false };
        ann.Do(new StartMatchmakingRequest(0, mode, [campaignId]));
        // While there is no battle the comparison with null is false, so this waits until some
        // seat has the turn.
        fighter.PlayUntil(() => fighter.Battle?.dataModel.currentPlayerIndex >= 0);
        return fighter;
    }

    /// <summary>
    /// Wins through the server or concedes as the fighter, then reads the record from the
    /// conclusion. The fighter is disposed here and must not be used afterwards.
    /// </summary>
    private PlayerCampaignDBEntity Finish(TestFighter fighter, bool isWon)
    {
        if (isWon) server.WinBattleOf(ann.Key);
        else fighter.Try(new ConcedePIAction(fighter.Seat, EConcedeAction.WantToConcede));
        var record = fighter.PlayToEnd().Find<BattleConclusion_Campaign>()!.playerCampaign!;
        ann.Do(new PlayerLeaveBattleRoomRequest());
        fighter.Dispose();
        return record;
    }
}
