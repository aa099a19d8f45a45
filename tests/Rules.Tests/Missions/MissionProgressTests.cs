/*
 * Covers how reported events are stored and later absorbed into daily and crown missions.
 * AddMissionProgress only collects amounts by rule and parameter; AbsorbAllMissionProgress moves
 * them into the matching records, returns the changed ones and passes their earlier state to a
 * callback. Missions provides the daily mission under key 1 and the crown chest under key 2.
 */
namespace ZarnGame;

public class MissionProgressTests
{
    public MissionProgressTests() => MissionTables.Load();

    [Fact]
    public void MissionsTakeWhatTheyAskFor()
    {
        var missions = Missions();
        missions.AddMissionProgress(EMissionRuleType.UseCard_Any, 5, "None");
        missions.AddMissionProgress(EMissionRuleType.UseCard_Any, 3, "None");
        missions.AddMissionProgress(EMissionRuleType.Victory_Any, 1, "None");
        List<PlayerMissionDBEntity> before = [];
        var changed = missions.AbsorbAllMissionProgress(before.AddRange, hasPrivilegeToIgnoreCrown: false, hasUnlockCrownMission: true);

        // 5 + 3 is summed to 8, and the earlier record must still read 0, so it can't be the
        // object that was updated.
        Assert.Equal((1, 8), (Assert.Single(changed).Key, missions.GetMission(1)!.progress));
        Assert.Equal((1, 0), (Assert.Single(before).Key, before[0].progress));
        // The victory matched no mission, yet it is dropped along with the rest and doesn't wait
        // for a later one.
        Assert.Empty(missions.GetFullMissionProgress());

        missions.AddMissionProgress(EMissionRuleType.UseCard_Any, 5, "None");
        Assert.Single(missions.AbsorbAllMissionProgress(null, false, false));
        // 8 + 5 would be 13, but progress stops at the required 10. After that the full mission
        // takes nothing more, and the callback may receive only an empty list.
        Assert.Equal(10, missions.GetMission(1)!.progress);

        missions.AddMissionProgress(EMissionRuleType.UseCard_Any, 5, "None");
        missions.AbsorbAllMissionProgress(Assert.Empty, false, false);
    }

    /// <summary>
    /// The chest names 1601 and 1603, which gives 10 + 20 = 30. The privilege adds the 7 of 1602 as
    /// well, and a closed chest takes nothing.
    /// </summary>
    [Theory]
    [InlineData(false, true, 30)]
    [InlineData(true, true, 37)]
    [InlineData(false, false, 0)]
    public void TheCrownCountsItsOwnCharacters(bool anyCharacter, bool isOpen, int progress)
    {
        var missions = Missions();
        missions.AddMissionProgress(EMissionRuleType.DamageWithTwoChar, 10, "1601");
        missions.AddMissionProgress(EMissionRuleType.DamageWithTwoChar, 7, "1602");
        missions.AddMissionProgress(EMissionRuleType.DamageWithTwoChar, 20, "1603");
        // This preview must leave the stored amounts in place, since the absorb below still has to
        // find them. For a closed chest it returns false and sets both values to -1.
        Assert.Equal(isOpen, missions.GetCrownChestBeforeAndAfterProgressFromStoredProgress(anyCharacter, isOpen, out int before, out int after));
        Assert.Equal(isOpen ? (0, progress) : (-1, -1), (before, after));
        missions.AbsorbAllMissionProgress(null, anyCharacter, isOpen);
        Assert.Equal(progress, missions.GetMission(2)!.progress);
    }

    /// <summary>
    /// The crown grows by a factor per arena: 100 × 1.5³ = 337.5, rounded to 338 in arena 4. A
    /// growth of 0 keeps the requirement flat.
    /// </summary>
    [Theory]
    [InlineData("crown", 1, 100)]
    [InlineData("crown", 4, 338)]
    [InlineData("cards", 9, 10)]
    public void DemandsGrowWithTheArena(string mission, int arena, int required) =>
        Assert.Equal(required, new PlayerMissionDBEntity { mission_id = mission, rewardArenaLv = arena }.GetRequrieProgress());

    [Fact]
    public void MissionsAreKeptByTheirKey()
    {
        var missions = Missions();
        // The dictionary is fetched once and has to follow later additions and removals, so
        // callers may hold on to it.
        var daily = missions.GetMissionsByType(EMissionType.DailyNormal);
        Assert.Equal([1], daily.Keys);
        Assert.True(missions.AddNewMission(new PlayerMissionDBEntity { Key = 9, mission_type = EMissionType.DailyNormal, mission_id = "cards" }));
        // A key already in use is refused.
        Assert.False(missions.AddNewMission(new PlayerMissionDBEntity { Key = 9 }));
        Assert.Equal([1, 9], daily.Keys);
        missions.RemoveMission(1);
        Assert.Equal([9], daily.Keys);
        missions.ClearAndFinishMissionProgress(9);
        Assert.True(new PlayerData { missionController = missions }.HasAlreadyFinishedTheseMission(["cards"]));
        // Every id in the list must be finished; a single unknown one makes the answer false.
        Assert.False(new PlayerData { missionController = missions }.HasAlreadyFinishedTheseMission(["cards", "unknown"]));
    }

    private static PlayerMissionController Missions()
    {
        var missions = new PlayerMissionController();
        missions.AddNewMissions(
        [
            new() { Key = 1, mission_type = EMissionType.DailyNormal, mission_id = "cards", rewardArenaLv = 1, param1 = "None" },
            new() { Key = 2, mission_type = EMissionType.CrownChest, mission_id = "crown", rewardArenaLv = 1, param1 = "1601:1603" },
        ]);
        return missions;
    }
}
