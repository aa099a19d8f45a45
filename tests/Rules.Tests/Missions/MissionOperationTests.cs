/*
 * Runs the operations that finish, renew and hand out missions against a PlayerData and checks the
 * result code and what was spent. Each operation is an object with execute, and some tests call
 * check separately to see whether it would be allowed. PlayerWith supplies a player with a single
 * mission under key 1, which is why the operations are created with 1. The tests change the
 * player's fields between calls to move from a refusal to a success.
 */
namespace ZarnGame;

public class MissionOperationTests
{
    public MissionOperationTests() => MissionTables.Load();

    /// <summary>
    /// The mission asks for 10, so 9 is refused. The crown operation refuses a daily mission even
    /// when its progress is complete. After the success the record can't be claimed again: the
    /// second attempt reports it as not found.
    /// </summary>
    [Fact]
    public void AFinishedMissionIsTakenOnce()
    {
        var data = PlayerWith("cards", EMissionType.DailyNormal, progress: 9);
        Assert.Equal(GameOPResultCode.MissionProgressNotReach, new FinishNormalMissionWithoutRewardGOP(1).execute(data));
        data.missionController!.GetMission(1)!.progress = 10;
        Assert.Equal(GameOPResultCode.ThisIsNotNormalMission, new FinishCrownMissionWithoutRewardGOP(1).execute(data));
        Assert.Equal(GameOPResultCode.Success, new FinishNormalMissionWithoutRewardGOP(1).execute(data));
        Assert.Equal(GameOPResultCode.MissionNotFound, new FinishNormalMissionWithoutRewardGOP(1).execute(data));
    }

    [Fact]
    public void AChestOfPointsCostsWhatTheArenaAsksFor()
    {
        var data = PlayerWith("points", EMissionType.MissionChest);
        data.playerDBEntity!.MissionPoint = 30;
        // The rating sits on the lower edge of arena 3 while the record's rewardArenaLv stays 1.
        // The price follows the rating: 5 + 2 × 5 = 15 points, where arena 1 would ask for 5.
        data.playerDBEntity.ELO = ArenaExcelManager.Instance.GetDataByLv(3, EArenaType.Standard)!.minELO;
        Assert.Equal(GameOPResultCode.Success, new FinishPointMissionWithoutRewardGOP(1).execute(data));
        Assert.Equal(30 - 15, data.playerDBEntity.MissionPoint);
    }

    /// <summary>
    /// The wait is four hours, and exactly four is enough. The clock has moved on slightly by the
    /// time the operation reads it, so that case doesn't depend on the last tick.
    /// </summary>
    [Theory]
    [InlineData(3.9, GameOPResultCode.DailyRewardCountDownNotFinishError)]
    [InlineData(4, GameOPResultCode.Success)]
    public void FreeGiftsAreHoursApart(double hours, GameOPResultCode expected)
    {
        var data = PlayerWith("free", EMissionType.DailyFree);
        data.playerDBEntity!.LatestObtainDailyFreeTime = TimeControl.GetNowTime().AddHours(-hours);
        Assert.Equal(expected, new FinishDailyFreeWithoutRewardGOP(1).execute(data));
        // The same gift is claimed again, and the refusal now names the gift as already obtained
        // and not the waiting time.
        if (expected == GameOPResultCode.Success)
            Assert.Equal(GameOPResultCode.ThisDailyFreeIsAlreadyObtain, new FinishDailyFreeWithoutRewardGOP(1).execute(data));
    }

    /// <summary>
    /// A free renewal has to be used before diamonds are accepted, and without one the unpaid
    /// request is refused. One diamond short of the price is refused too.
    /// </summary>
    [Theory]
    [InlineData(1, 0, false, GameOPResultCode.Success)]
    [InlineData(0, 0, false, GameOPResultCode.NoFreeMissionRenewTime)]
    [InlineData(1, 0, true, GameOPResultCode.UseFreeMissionRenewFirst)]
    [InlineData(0, 1, true, GameOPResultCode.NotEnoughDiamondError)]
    [InlineData(0, 0, true, GameOPResultCode.Success)]
    public void AnotherMissionIsFreeAtFirst(int free, int lacking, bool pays, GameOPResultCode expected)
    {
        // Reading the price from the definitions keeps the test valid when the price changes.
        var price = GameDefinitions.Instance.RENEW_MISSION_DIAMOND_COST;
        var data = PlayerWith("cards", EMissionType.DailyNormal);
        data.playerDBEntity!.RemainRefreshDailyMissionTime = free;
        data.playerDBEntity.AccountDiamond = price - lacking;
        Assert.Equal(expected, new RenewNormalMissionGOP(1, pays).execute(data));
        if (expected != GameOPResultCode.Success) return;
        // A free renewal uses up the one chance and leaves the diamonds alone; a paid one takes
        // the whole price.
        Assert.Equal((0, pays ? 0 : price), (data.playerDBEntity.RemainRefreshDailyMissionTime, data.playerDBEntity.AccountDiamond));
    }

    [Fact]
    public void AGiftIsTakenFromTheMissionsThatHaveArrivedSinceTheCheck()
    {
        var data = PlayerWith("free", EMissionType.DailyFree);
        var claim = new FinishDailyFreeWithoutRewardGOP(1);
        Assert.Equal(GameOPResultCode.Success, claim.check(data));
        // Replaces all missions between check and execute, as newly received data would. The
        // operation has to look the mission up again; a record remembered from check would be
        // finished in the old controller and leave this one open.
        data.missionController = PlayerWith("free", EMissionType.DailyFree).missionController;
        claim.execute(data);
        Assert.True(data.missionController!.GetMission(1)!.isFinish);
    }

    [Fact]
    public void NewMissionsComeWithTheDay()
    {
        var data = PlayerWith("cards", EMissionType.DailyNormal);
        data.playerDBEntity!.AccountLevel = 1;
        // A check made today blocks another one, while a check dated yesterday allows new missions
        // and leaves one free renewal.
        data.playerDBEntity.missionCheckTime = TimeControl.GetNowTime();
        Assert.Equal(GameOPResultCode.NoNeedToGetNewNormalMissionError, new CheckAndGetNewDailyMissionGOP().execute(data));
        data.playerDBEntity.missionCheckTime = TimeControl.GetNowTime().AddDays(-1);
        var check = new CheckAndGetNewDailyMissionGOP();
        Assert.Equal(GameOPResultCode.Success, check.execute(data));
        Assert.Equal(1, data.playerDBEntity.RemainRefreshDailyMissionTime);
    }

    [Fact]
    public void AnAnswerThatArrivesOnTheNextDayLeavesThatDaysMissionsToBeAskedFor()
    {
        var data = PlayerWith("cards", EMissionType.DailyNormal);
        data.playerDBEntity!.AccountLevel = 1;
        data.playerDBEntity.missionCheckTime = TimeControl.GetNowTime().AddDays(-2);
        // DoneAt says when the answer was given. The operation must store that time and not the
        // current one, or the final check would find today's missions already fetched and refuse
        // to ask.
        var answered = new CheckAndGetNewDailyMissionGOP { DoneAt = TimeControl.GetNowTime().AddDays(-1) };
        Assert.Equal(GameOPResultCode.Success, answered.execute(data));
        Assert.Equal(GameOPResultCode.Success, new CheckAndGetNewDailyMissionGOP().check(data));
    }

    [Fact]
    public void ALadderIsClimbedStepByStep()
    {
        var data = new PlayerData();
        // Builds a fresh operation for each claim, as a new request would.
        ReceiveMissionChainRewardGOP Take(EMissionChainType type = EMissionChainType.InvitationCode) => new(type);
        Assert.Equal(GameOPResultCode.NoSuchMissionChainError, Take().execute(data));
        // Creates the chain that was missing a line earlier. 10.9 covers the step at 10 but not
        // the one at 20, although the table lists the 20 first, so steps are taken by requirement
        // and not by id.
        new IncreaseMissionChainProgressGOP(EMissionChainType.InvitationCode, 10.9f).execute(data);
        Assert.Equal(GameOPResultCode.Success, Take().execute(data));
        Assert.Equal(GameOPResultCode.NotEnoughMissionChainProgress, Take().execute(data));
        new IncreaseMissionChainProgressGOP(EMissionChainType.InvitationCode, 10).execute(data);
        Assert.Equal(GameOPResultCode.Success, Take().execute(data));
        Assert.Equal(GameOPResultCode.AlreadyReceiveAllMissionChainReward, Take().execute(data));

        // This chain is judged by the player's highest rating instead of its own progress, but it
        // still needs a record to note which steps were taken.
        data.missionChain![EMissionChainType.HighestEloReward] = new PlayerMissionChainDBEntity();
        data.playerDBEntity!.HighestELO = 299;
        Assert.Equal(GameOPResultCode.NotEnoughMissionChainProgress, Take(EMissionChainType.HighestEloReward).execute(data));
        data.playerDBEntity.HighestELO = 300;
        Assert.Equal(GameOPResultCode.Success, Take(EMissionChainType.HighestEloReward).execute(data));
    }

    [Theory]
    [InlineData(4, 59, 1)]
    [InlineData(5, 1, 12)]
    [InlineData(17, 1, 12)]
    public void RenewalsComeAtTheirTimeOfDay(int hour, int minute, int hoursAtMost)
    {
        var now = TimeControl.GetNowTime();
        // The clock can't be set here, so the timetable is moved instead. Shifting 5:00 and 17:00
        // by the same amount puts the present moment at the given hour and minute relative to
        // them: at 5:01 the next renewal is 11 hours 59 minutes away.
        var shift = now.TimeOfDay - new TimeSpan(hour, minute, 0);
        // The shifted time may be negative, and % keeps the sign in C#, so a day is added first to
        // bring it into the range of one day.
        DailyRoutineExcelEntity At(int id, double time) => new() { id = id, jobClassName = "test",
            updateTimeSpan = new TimeSpan(((TimeSpan.FromHours(time) + shift).Ticks + TimeSpan.TicksPerDay) % TimeSpan.TicksPerDay) };
        var table = new DailyRoutineExcelManager().With<DailyRoutineExcelManager, DailyRoutineExcelEntity, int>(At(1, 5), At(2, 17));
        Assert.InRange(table.GetNearestTimeSpanByClassName("test").TotalHours, hoursAtMost - 1, hoursAtMost);
        // A class without routines is given a wait of a full day.
        Assert.Equal(24, table.GetNearestTimeSpanByClassName("unknown").TotalHours, 1);
    }

    /// <summary>
    /// Player and mission carry the same PlayerKey so that they belong together. The arena of the
    /// reward is 1, the lowest demand.
    /// </summary>
    private static PlayerData PlayerWith(string mission, EMissionType type, int progress = 0)
    {
        var data = new PlayerData();
        data.playerDBEntity!.PlayerKey = "me";
        data.missionController!.AddNewMission(new PlayerMissionDBEntity { Key = 1, PlayerKey = "me", mission_id = mission,
            mission_type = type, rewardId = "reward", rewardArenaLv = 1, progress = progress });
        return data;
    }
}
