/*
 * Chooses the missions that fit a player. Available filters the rows by type, player level and
 * arena; getAvalibleRandomMission draws one of them, and GetAllMissionWithType returns them all by
 * id. Init has to drop the disabled rows first, because Available doesn't check isEnable.
 */
namespace Morvia.Game.Entity;

public sealed class MissionExcelManager : ExcelManager<MissionExcelManager, MissionExcelEntity, string>
{
    /// <summary>Disabled missions are dropped as the table loads.</summary>
    public override bool Init(bool forceInit = false)
    {
        // Filtering here also hides disabled missions from lookups by id, so a stored mission
        // whose row is disabled later has no row.
        if (!base.Init(forceInit)) return false;
        KeepRows(static mission => mission.isEnable);
        return true;
    }

    /// <summary>Draws a random mission. If none fits, the excluded missions and then all groups are allowed too.</summary>
    public MissionExcelEntity? getAvalibleRandomMission(EMissionType type, int playerLevel, int arenaLevel, List<string>? excluded, string group)
    {
        var candidates = Available(type, playerLevel, arenaLevel)
            .Where(row => excluded?.Contains(row.id) != true && (group == "" || row.missionGroup == group))
            .ToList();
        // Each candidate enters the draw with its row's chance as its weight.
        if (candidates.Count > 0)
            return new RandomListGenerator<MissionExcelEntity?>(candidates.Select(static row => ((MissionExcelEntity?)row, row.chance))).getRandomOne(null);
        // Each retry lifts one limit, so there are at most three passes. If the group "Battle"
        // holds only an excluded mission, the second pass returns that one rather than a mission
        // of another group.
        if (excluded is { Count: > 0 }) return getAvalibleRandomMission(type, playerLevel, arenaLevel, null, group);
        return group == "" ? null : getAvalibleRandomMission(type, playerLevel, arenaLevel, null, "");
    }

    /// <summary>By id. There are no achievements while the game has no medals.</summary>
    public Dictionary<string, MissionExcelEntity> GetAllMissionWithType(EMissionType type, int playerLevel, int arenaLevel) =>
        type == EMissionType.MedalAchieve && !SystemConstraintExcelManager.Instance.IsSystemAvalible(SystemConstraintExcelManager.MedalSystemConstraintID)
            ? []
            : Available(type, playerLevel, arenaLevel).DistinctBy(static row => row.id).ToDictionary(static row => row.id);

    /// <summary>
    /// Both ends of the ranges count: a range from 3 to 5 accepts 3 and 5. The filter is lazy and
    /// runs when the caller enumerates it.
    /// </summary>
    private IEnumerable<MissionExcelEntity> Available(EMissionType type, int playerLevel, int arenaLevel) => GetList().Where(row =>
        row.missionType == type
        && row.requirePlayerLevel.IsInRange(playerLevel, containsStart: true, containsEnd: true)
        && row.requireArenaLevel.IsInRange(arenaLevel, containsStart: true, containsEnd: true));
}
