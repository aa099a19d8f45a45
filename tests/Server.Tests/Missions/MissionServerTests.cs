/*
 * Follows missions from progress to reward by acting as a client of a test server that is new for
 * each test. A test logs in an account of a chosen stage, brings its missions into a known state
 * with Change, sends claims or moves the date, and reads the account's data again. Of and
 * Achievement find the missions, and Replacement plants one with a known rule under an existing
 * key. Days pass through MoveDate, so the order of moving the date, asking for the new day and
 * claiming is part of what is tested.
 */
using static ZarnGame.GameOPResultCode;

namespace ZarnGame;

public sealed class MissionServerTests : IDisposable
{
    private readonly TestServer server = new();

    public void Dispose() => server.Dispose();

    [Fact]
    public void ABattleMovesDailyMissionsTheCrownAndAchievements()
    {
        var ann = server.LogIn(AccountStage.WeekOld);
        // The crown mission takes its heroes as one text joined by colons. With the hero of every
        // deck in it, the damage counts whichever deck goes into the battle.
        var heroes = string.Join(':', ann.Data.playerDeck!.Values.Select(static deck => deck.CharacterCardId));
        ann.Change(data =>
        {
            // Zip pairs the daily missions with the three ids by position, and the expected
            // progress below relies on that same order.
            foreach (var (mission, id) in Of(data, EMissionType.DailyNormal).Zip(["Play", "Damage", "WinFriend"]))
                data.missionController!.UpdateAchieveMission([Replacement(mission, id)]);
            Of(data, EMissionType.CrownChest)[0].param1 = heroes;
            Of(data, EMissionType.CrownChest)[0].progress = 0;
        });

        using var fighter = new TestFighter(server, ann).Search();
        fighter.PlayUntil(() => fighter.Room != null);
        server.PlayBattleOf(ann.Key);
        var conclusion = fighter.PlayToEnd();

        var (daily, isWon) = (Of(ann.Data, EMissionType.DailyNormal), conclusion.Find<BattleConclusion_NormalWinLose>()!.normalWinLose == EBattleResult.Win);
        // Single also fails if the conclusion reports caused damage twice or not at all.
        var damage = conclusion.Find<BattleConclusion_Mission>()!.attendProgress.Single(static count => count.item1 == EMissionRuleType.CauseDamage).item2;
        // One battle played, the damage as reported, and no win against a friend, however the
        // battle ends.
        Assert.Equal([1, damage, 0], daily.Select(static mission => mission.progress));
        Assert.Equal(damage, Of(ann.Data, EMissionType.CrownChest)[0].progress);
        // The test doesn't fix who wins, so it accepts both outcomes: a win moves Streak3 and
        // leaves RainyDay at 0, anything else the other way round.
        Assert.Equal(isWon ? (1, 0) : (0, 1), (Achievement(ann, "Streak3").progress, Achievement(ann, "RainyDay").progress));
    }

    [Fact]
    public void ATestersWinWithoutABattleCountsLikeOne()
    {
        // The request for a battle result without a battle is answered on a server for developers;
        // an ordinary one refuses it.
        using var developers = new TestServer(static options => options with { ForDevelopers = true });
        var ann = developers.LogIn(AccountStage.WeekOld);
        ann.Change(data => data.missionController!.UpdateAchieveMission([Replacement(Of(data, EMissionType.DailyNormal)[0], "Play")]));

        var answer = ann.Ask<Test_BattleResponse>(new Test_BattleRequest(isWin: true)).Require();

        Assert.Equal([EMissionRuleType.AttendBattle_Any, EMissionRuleType.Victory_Any], answer.missions!.Select(static step => step.item1));
        Assert.Equal(1, Of(ann.Data, EMissionType.DailyNormal)[0].progress);
    }

    [Fact]
    public void EachMissionPaysOnceAndOnlyItsOwnerWhenItIsDone()
    {
        var (ann, bob) = (server.LogIn(AccountStage.Veteran), server.LogIn(AccountStage.Veteran));
        (EMissionType Type, Func<int, RequestBase> Claim, GameOPResultCode Again)[] kinds =
        [
            (EMissionType.MissionChest, static key => new CompletePointMissionRequest(key), MissionNotFound),
            (EMissionType.DailyNormal, static key => new CompleteNormalMissionRequest(key), MissionNotFound),
            (EMissionType.CrownChest, static key => new CompleteCrownMissionRequest(key), MissionNotFound),
            (EMissionType.MedalAchieve, static key => new CompleteMedalAchieveRequest(key), MissionProgressNotReach),
        ];
        foreach (var (type, claim, again) in kinds)
        {
            // The last mission of the kind is used throughout, which is why the medal check after
            // the loop looks at the last achievement again.
            var key = Of(ann.Data, type)[^1].Key;
            Assert.Equal(MissionProgressNotReach, ann.Refusal(claim(key)));
            // Both the mission's own progress and the account's mission points are raised, so the
            // claim is ripe whichever of the two its kind is measured by.
            ann.Change(data => data.missionController!.GetMission(key)!.progress = data.playerDBEntity!.MissionPoint = 100_000);
            // The mission is already complete here, so Bob's refusal for its key can come from
            // nothing but the owner.
            Assert.All([-1, int.MaxValue, key], foreign => Assert.Equal(MissionNotFound, bob.Refusal(claim(foreign))));
            // The claims of the wrong kinds must come before the right one. Afterwards the mission
            // may be gone, and their refusal would say nothing about the kind.
            Assert.All(kinds.Where(other => other.Type != type), other => ann.Refusal(other.Claim(key)));
            Assert.Equal(ThisIsNotDailyFree, ann.Refusal(new CompleteDailyFreeMissionRequest(key)));
            ann.Do(claim(key));
            // An achievement stays after its reward and merely lacks progress for the next one,
            // while the other kinds no longer know the key.
            Assert.Equal(again, ann.Refusal(claim(key)));
        }

        Assert.Equal(["gold", "crown"], ann.Data.playerChest!.Values
            .Where(static chest => chest.ActiveStatus == EChestActiveStatus.IsOpening).Select(static chest => chest.ChestTypeID));
        Assert.Contains(Of(ann.Data, EMissionType.MedalAchieve)[^1].mission_id, ann.Data.playerMedals.Keys);
        // After its claim there is again one point chest, but no crown: that comes with a new day.
        Assert.Single(Of(ann.Data, EMissionType.MissionChest));
        Assert.Empty(Of(ann.Data, EMissionType.CrownChest));
        // One key is valid and one isn't; a single unknown key is enough to have the whole request
        // refused.
        Assert.Equal(MissionNotFound, ann.Refusal(new CancelNewMissionFlagRequest([Of(ann.Data, EMissionType.DailyFree)[0].Key, -1])));
    }

    [Fact]
    public void OnlyADailyMissionCanBeSwappedFirstForFreeThenForDiamonds()
    {
        var ann = server.LogIn(AccountStage.WeekOld);
        // Both values are kept from before the swaps. Of builds a new list, so a later swap
        // doesn't change which missions are in this one.
        var (old, diamonds) = (Of(ann.Data, EMissionType.DailyNormal), ann.Player.AccountDiamond);
        Assert.Equal(ThisIsNotNormalMission, ann.Refusal(new RenewNormalMissionRequest(Achievement(ann, "Streak3").Key)));
        // Paying is refused as long as the free swap is unused, so nobody spends diamonds by
        // mistake.
        Assert.Equal(UseFreeMissionRenewFirst, ann.Refusal(new RenewNormalMissionRequest(old[0].Key, isUsingDiamond: true)));

        var swapped = ann.Ask<RenewNormalMissionResponse>(new RenewNormalMissionRequest(old[0].Key)).newMission!;

        Assert.DoesNotContain(swapped.mission_id, old.Select(static mission => mission.mission_id));
        Assert.Equal(NoFreeMissionRenewTime, ann.Refusal(new RenewNormalMissionRequest(swapped.Key)));
        ann.Do(new RenewNormalMissionRequest(swapped.Key, isUsingDiamond: true));
        var price = server.Run(static () => GameDefinitions.Instance.RENEW_MISSION_DIAMOND_COST);
        // Two swaps but one price: the first was free. The number of daily missions stays the same
        // because each swap replaces one.
        Assert.Equal((diamonds - price, old.Count), (ann.Player.AccountDiamond, Of(ann.Data, EMissionType.DailyNormal).Count));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheDayTurnsAtItsHourAndBringsItsGiftsOnce(bool isOnline)
    {
        var ann = server.LogIn(AccountStage.WeekOld);
        var gifts = Of(ann.Data, EMissionType.DailyFree);
        ann.Do(new CompleteNormalMissionRequest(Of(ann.Data, EMissionType.DailyNormal)[0].Key));
        ann.Do(new CompleteDailyFreeMissionRequest(gifts[0].Key));
        Assert.Equal(DailyRewardCountDownNotFinishError, ann.Refusal(new CompleteDailyFreeMissionRequest(gifts[1].Key)));
        var hour = server.Run(static () => DailyRoutineExcelManager.Instance.GetDataByID(1)!.updateTimeSpan);
        // Goes to one minute before tomorrow's turn of the day. If the hour were 05:00, a server
        // at noon would move on by 16 hours and 59 minutes, to 04:59.
        server.MoveDate(server.Now.Date.AddDays(1).Add(hour).AddMinutes(-1) - server.Now);
        Assert.Equal(NoNeedToGetNewNormalMissionError, ann.Refusal(new CheckAndGetNewDailyMissionRequest()));

        if (isOnline)
        {
            // Two minutes lead from one minute before the hour to one minute after it. The
            // connected player hears of the new gifts by event and takes one before asking for the
            // day.
            server.MoveDate(TimeSpan.FromMinutes(2));
            ann.Do(new CompleteDailyFreeMissionRequest(ann.WaitFor<UpdateNewMissionEvent>().missions[0].Key));
        }
        else
        {
            // The clock moves while the server is stopped, so the turn of the day has to be
            // noticed afterwards. Nine missed days still bring a single set of missions.
            server.Stop();
            server.Clock.MoveDate(TimeSpan.FromDays(9));
            server.Start();
            ann.Reconnect();
        }
        ann.Do(new CheckAndGetNewDailyMissionRequest());

        // The gift that the online player took after the event must still be finished: asking for
        // the day may not hand out the gifts a second time.
        Assert.Equal([isOnline, false, false], Of(ann.Data, EMissionType.DailyFree).Select(static gift => gift.isFinish));
        Assert.Equal((3, 1), (Of(ann.Data, EMissionType.DailyNormal).Count, Of(ann.Data, EMissionType.CrownChest).Count));
        Assert.Equal(NoNeedToGetNewNormalMissionError, ann.Refusal(new CheckAndGetNewDailyMissionRequest()));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void EachDayBringsACrownAlsoToThoseWhoCollectInTheMorning(bool asksForTheDayFirst)
    {
        var ann = server.LogIn(AccountStage.WeekOld);
        for (var day = 0; day < 3; day++)
        {
            server.MoveDate(TimeSpan.FromDays(1));
            if (asksForTheDayFirst) ann.Do(new CheckAndGetNewDailyMissionRequest());
            var next = Collect();
            if (!asksForTheDayFirst) ann.Do(new CheckAndGetNewDailyMissionRequest());
            var today = Assert.Single(Of(ann.Data, EMissionType.CrownChest));
            // Whoever asks first already has the day's crown waiting behind the old one and gets
            // it with the claim. Whoever collects first gets null, and the crown comes with the
            // later request. Either way exactly one is there.
            Assert.Equal(asksForTheDayFirst ? today.Key : null, next?.Key);
        }

        // The third day's crown is collected on the same day, so nothing follows it.
        Assert.Null(Collect());
        Assert.Empty(Of(ann.Data, EMissionType.CrownChest));

        PlayerMissionDBEntity? Collect()
        {
            // Raising the progress first lets the claim through. The index fails if there is no
            // crown mission, so each call needs one in place.
            ann.Change(static data => Of(data, EMissionType.CrownChest)[0].progress = 100_000);
            return ann.Ask<CompleteCrownMissionResponse>(new CompleteCrownMissionRequest(Of(ann.Data, EMissionType.CrownChest)[0].Key)).Require().renewMission;
        }
    }

    [Fact]
    public void LoginGiftsComeOneADayAndALateLastOneCostsDiamonds()
    {
        var ann = server.LogIn(AccountStage.WeekOld);
        Assert.Equal(NoSuchMissionChainError, ann.Refusal(new ReceiveMissionChainRewardRequest(EMissionChainType.LoginNthDayReward)));
        Assert.All([null, "Nothing"], name => Assert.Equal(LoginNthDay_NotTheActivityNow, ann.Refusal(new ReceiveLoginNActivityRewardRequest(name))));
        var gifts = server.Run(static () => MissionChainExcelManager.Instance.GetListOfEntityByType(EMissionChainType.LoginNthDayReward)!);
        RequestBase[] claims = [new ReceiveLoginNthDayRewardRequest(), new ReceiveLoginNActivityRewardRequest("2021Ann")];
        // Runs gifts.Count - 4 times, three times for a chain of seven, and leaves the last login
        // gift open for the claim with diamonds below. The date moves at the end of each round,
        // because a second claim on one day is refused.
        for (var day = 4; day < gifts.Count; day++)
        {
            Array.ForEach(claims, ann.Do);
            Assert.All(claims, claim => Assert.Equal(LoginNthDay_AlreadyReceiveToday, ann.Refusal(claim)));
            server.MoveDate(TimeSpan.FromDays(1));
        }

        var price = server.Run(static () => GameDefinitions.Instance.DIAMOND_REQUIRED_TO_REGET_LAST_REWARD);
        // One diamond below the price is refused and exactly the price is enough, which pins the
        // limit from both sides.
        ann.Change(data => data.playerDBEntity!.AccountDiamond = price - 1);
        Assert.Equal(LoginNthDay_NotEnoughDiamondToRegainLast, ann.Refusal(claims[0]));
        ann.Change(data => data.playerDBEntity!.AccountDiamond = price);
        var last = server.Run(() => RewardContentExcelManager.Instance.GetDataByID(gifts[^1].RewardID)!);
        // A gift without a chest gives no chest list; the fallback makes that equal to an empty
        // chest type in the table.
        Assert.Equal(last.chestType, ann.Ask<ReceiveLoginNthDayRewardResponse>(claims[0]).Require().chestRewards?.Single().ChestTypeID ?? "");
        // The account held exactly the price, so 0 remains after paying, plus the gift itself if
        // that is diamonds.
        Assert.Equal(last.rewardType == RewardType.diamond ? last.rewardQuantity : 0, ann.Player.AccountDiamond);
        Assert.Equal(AlreadyReceiveAllMissionChainReward, ann.Refusal(claims[0]));
    }

    [Fact]
    public void AnEventsRankReachesTheAchievementsOfAnOlderAccount()
    {
        var ann = server.LogIn();
        var key = Achievement(ann, "SoloTop10").Key;
        // Without this mission the account looks like one from before the achievement existed.
        // Reconnecting has to add it again, or the ranks below would have nothing to move.
        ann.Change(data => data.missionController!.RemoveMission(key));
        ann.Reconnect();

        // Rank 11 misses the top ten, the first 4 counts, and the second 4 must not raise the
        // progress to 2 or cause another event.
        foreach (var rank in (int[])[11, 4, 4])
            server.Run(() => server.Get<MissionProgress>().Achieve(server.Server.Accounts[ann.Key], EMedalRuleType.SingleBattle, rank));
        server.Step();

        var risen = Assert.Single(Assert.Single(ann.TakeEvents<UpdateMedalAchieveEvent>()).updateMissions!);
        Assert.Equal(("SoloTop10", 1), (risen.mission_id, risen.progress));
    }

    /// <summary>
    /// The list is new, but inside Change its missions are the stored ones: tests set progress
    /// through them.
    /// </summary>
    private static List<PlayerMissionDBEntity> Of(PlayerData data, EMissionType type) => [.. data.missionController!.GetMissionsByType(type).Values];

    private static PlayerMissionDBEntity Achievement(TestClient client, string id) =>
        client.Data.missionController!.GetMissionsIDByType(EMissionType.MedalAchieve)[id];

    /// <summary>
    /// Keeps the key and type of the old mission so that the new one takes its place. Progress
    /// isn't set and therefore starts at 0.
    /// </summary>
    private static PlayerMissionDBEntity Replacement(PlayerMissionDBEntity mission, string id) =>
        new() { Key = mission.Key, mission_type = mission.mission_type, mission_id = id, param1 = "None", rewardArenaLv = 10 };
}
