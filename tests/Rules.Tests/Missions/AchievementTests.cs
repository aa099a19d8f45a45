/*
 * Follows medal achievements from reported battle results to progress, announcement and
 * collection. A test adds a mission record whose mission_id names a row of MissionTables, reports
 * results with ModifyAchieveProgress or AddAllAchieveProgress, and then has AbosrbBattleAchieve
 * apply them to the record. AttachNornalAchieve takes a rank and updates the record in one call.
 */
namespace ZarnGame;

public class AchievementTests
{
    /// <summary>
    /// xUnit creates the class anew for each test case, so the tables are loaded before every one
    /// of them.
    /// </summary>
    public AchievementTests() => MissionTables.Load();

    [Fact]
    public void AStreakEndsWithALostBattle()
    {
        var missions = new PlayerMissionController();
        missions.AddNewMission(new PlayerMissionDBEntity { Key = 1, mission_type = EMissionType.MedalAchieve, mission_id = "streak" });
        // The row asks for three wins in a row. A loss resets 2 to 0, but once 3 is reached
        // neither a further win nor a loss moves it.
        int[] progress = [.. new[] { 1, 1, 0, 1, 1, 1, 1, 0 }.Select(isWon =>
        {
            missions.ModifyAchieveProgress(EMissionRuleType.MedalAchieveBase_ContinuousWin, isWon, "None");
            return Assert.Single(missions.AbosrbBattleAchieve(null)).progress;
        })];
        // Once reached, it stays.
        Assert.Equal([1, 2, 0, 1, 2, 3, 3, 3], progress);
        // The record was added without a reward; it now carries the one from the row's pool.
        Assert.Equal("reward", missions.GetMission(1)!.rewardId);
    }

    /// <summary>
    /// The row's second parameter is "5", the highest remaining life that still counts. A win with
    /// 6 is returned as well, with its progress left at 0.
    /// </summary>
    [Theory]
    [InlineData(5, 1)]
    [InlineData(6, 0)]
    public void ACloseWinCounts(int lifeLeft, int progress)
    {
        var missions = new PlayerMissionController();
        missions.AddNewMission(new PlayerMissionDBEntity { Key = 1, mission_type = EMissionType.MedalAchieve, mission_id = "close" });
        missions.AddAllAchieveProgress(new() { [EMissionRuleType.MedalAchieveBase_WinWithLastHP] = new() { ["None"] = lifeLeft } }, giveUpOrigin: true);
        Assert.Equal(progress, Assert.Single(missions.AbosrbBattleAchieve(null)).progress);
    }

    [Fact]
    public void BattlesCountIntoAReplacedRecordAndAnnounceOnlyWhatRose()
    {
        var missions = new PlayerMissionController();
        missions.AddNewMission(new PlayerMissionDBEntity { Key = 1, mission_type = EMissionType.MedalAchieve, mission_id = "streak" });
        missions.ModifyAchieveProgress(EMissionRuleType.MedalAchieveBase_ContinuousWin, 1, "None");
        // The player has no record of this achievement.
        missions.ModifyAchieveProgress(EMissionRuleType.MedalAchieveBase_WinWithLastHP, 1, "None");
        List<PlayerMissionDBEntity> announced = [];

        missions.AbosrbBattleAchieve(announced.AddRange);
        // The replacement is a copy with progress 2, so the next call must raise the new record to
        // 3 and not the old one. The call after that finds the requirement met and announces
        // nothing.
        missions.UpdateAchieveMission([new(missions.GetMission(1)!) { progress = 2 }]);
        missions.AbosrbBattleAchieve(announced.AddRange);
        missions.AbosrbBattleAchieve(announced.AddRange);

        Assert.Equal(3, missions.GetMission(1)!.progress);
        // Announced records show the progress before the rise, 0 and then 2, so they must be
        // separate from the record that is updated.
        Assert.Equal([(1, 0), (1, 2)], announced.Select(static mission => (mission.Key, mission.progress)));
    }

    /// <summary>
    /// The row accepts ranks 2 to 10: 11 leaves the progress at 0 and 10 completes it. Once
    /// finished, a unique achievement is no longer offered, even for a rank that fits.
    /// </summary>
    [Fact]
    public void AUniqueAchievementIsHadOnce()
    {
        var missions = new PlayerMissionController();
        missions.AddNewMission(new PlayerMissionDBEntity { Key = 1, mission_type = EMissionType.MedalAchieve, mission_id = "rank" });
        Assert.Equal(0, Assert.Single(missions.AttachNornalAchieve(EMedalRuleType.PVPFairFight, out _, 11, "")).progress);
        Assert.Equal(1, Assert.Single(missions.AttachNornalAchieve(EMedalRuleType.PVPFairFight, out var before, 10, "")).progress);
        Assert.Equal(0, Assert.Single(before).progress);
        missions.ClearAndFinishMissionProgress(1);
        Assert.Empty(missions.AttachNornalAchieve(EMedalRuleType.PVPFairFight, out _, 2, ""));
    }

    [Fact]
    public void AReachedAchievementWaitsToBeCollectedOnceItIsListed()
    {
        var missions = new PlayerMissionController();
        PlayerMissionDBEntity Add(int key, string id, int progress)
        {
            PlayerMissionDBEntity mission = new() { Key = key, mission_type = EMissionType.MedalAchieve, mission_id = id, progress = progress };
            missions.AddNewMission(mission);
            return mission;
        }
        // The second achievement has reached its 3 but is listed only after the first is passed,
        // so at first there is nothing to collect.
        var (first, _) = (Add(1, "streak", 2), Add(2, "close", 3));
        var player = new PlayerData { missionController = missions };
        Assert.True(player.IsAchievementAllReceive());
        // The controller holds this same object, so setting its progress here completes the first
        // achievement and lists the second.
        first.progress = 3;
        Assert.False(player.IsAchievementAllReceive());
    }

    /// <summary>
    /// A new MedalAchieveBase_ member of the enum needs a class of exactly that name in ZarnGame,
    /// derived from MedalAchieveBase. The name is passed as the failure message to show which one
    /// is missing.
    /// </summary>
    [Fact]
    public void EveryRuleHasAClassOfItsName() =>
        Assert.All(Enum.GetNames<EMissionRuleType>().Where(name => name.StartsWith("MedalAchieveBase_", StringComparison.Ordinal)), name =>
            Assert.True(typeof(MedalAchieveBase).Assembly.GetType($"ZarnGame.{name}")?.IsSubclassOf(typeof(MedalAchieveBase)), name));
}
