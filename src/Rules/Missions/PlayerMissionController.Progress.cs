/*
 * Collects progress as counts by rule type and parameter, and applies them to the missions
 * together. AddMissionProgress and the methods that call it fill storedProgress;
 * AbsorbAllMissionProgress gives each count to the missions that match it, caps them at their
 * requirement and empties the store. GetCrownChestBeforeAndAfterProgressFromStoredProgress works
 * out the crown's gain without changing anything, so it has to be called before absorbing.
 */
namespace ZarnGame;

public partial class PlayerMissionController
{
    /// <summary>Pending counts by rule and parameter, until the missions absorb them.</summary>
    private Dictionary<EMissionRuleType, Dictionary<string, int>> storedProgress = [];

    /// <summary>
    /// Returns the live dictionary. Absorbing puts a new one in its place, so a reference taken
    /// earlier keeps the old counts.
    /// </summary>
    public Dictionary<EMissionRuleType, Dictionary<string, int>> GetFullMissionProgress() => storedProgress;

    /// <param name="secondParam">The card, character or rarity that it was done with, or "None".</param>
    public void AddMissionProgress(EMissionRuleType ruleType, int progress, string secondParam)
    {
        if (!storedProgress.TryGetValue(ruleType, out var counts)) storedProgress[ruleType] = counts = [];
        // Adds to what is pending: 3 and then 2 for the same parameter leaves 5.
        counts[secondParam] = counts.GetValueOrDefault(secondParam) + progress;
    }

    /// <param name="giveUpOrigin">Discards the progress stored before.</param>
    public void AddAllMissionProgress(Dictionary<EMissionRuleType, Dictionary<string, int>>? otherProgress, bool giveUpOrigin)
    {
        otherProgress ??= [];
        if (giveUpOrigin)
        {
            // Keeps the caller's dictionary itself, so later additions write into it.
            storedProgress = otherProgress;
            return;
        }
        foreach (var (rule, counts) in otherProgress)
            foreach (var (param, count) in counts) AddMissionProgress(rule, count, param);
    }

    public void AddMissionProgressFromOtherMissionController(PlayerMissionController playerMission)
    {
        // Merging a controller with itself would double its counts. The other controller keeps its
        // own, so a second call adds them again.
        if (playerMission != this) AddAllMissionProgress(playerMission.storedProgress, giveUpOrigin: false);
    }

    /// <summary>Applies the stored counts to the missions and clears them.</summary>
    /// <param name="ClientStoreMissionNotificationCallback">Receives the previous state of the missions whose progress rose, except the crown.</param>
    /// <param name="hasPrivilegeToIgnoreCrown">Every character counts for the crown.</param>
    /// <returns>The missions that progressed.</returns>
    public List<PlayerMissionDBEntity> AbsorbAllMissionProgress(
        Action<List<PlayerMissionDBEntity>>? ClientStoreMissionNotificationCallback, bool hasPrivilegeToIgnoreCrown, bool hasUnlockCrownMission)
    {
        var before = new OrderedDictionary<int, PlayerMissionDBEntity>();
        var changed = new OrderedDictionary<int, PlayerMissionDBEntity>();
        foreach (var (rule, counts) in storedProgress)
        {
            foreach (var (param, count) in counts)
            {
                foreach (var mission in generalMissionTable.Values.Where(mission => mission.excelEntity?.ruleType == rule))
                {
                    // Crown missions match by their list of characters and only once unlocked;
                    // with hasUnlockCrownMission false, their counts are still cleared below.
                    var takes = rule == EMissionRuleType.DamageWithTwoChar
                        ? hasUnlockCrownMission && CrownCounts(mission, param, hasPrivilegeToIgnoreCrown)
                        : AsksFor(mission, param);
                    if (!takes) continue;
                    // TryAdd keeps the first copy, so a mission that takes several counts is
                    // reported as it was before all of them.
                    if (rule != EMissionRuleType.DamageWithTwoChar) before.TryAdd(mission.Key, new PlayerMissionDBEntity(mission));
                    // With 8 of 10 and a count of 5, progress becomes 10, not 13.
                    mission.progress = Math.Min(mission.progress + count, mission.GetRequrieProgress());
                    // Added even when the cap left the progress unchanged, so the returned list
                    // can hold missions that were already full.
                    changed.TryAdd(mission.Key, mission);
                }
            }
        }
        storedProgress = [];
        // Each key in before is also in changed, which holds the missions themselves, so this
        // compares the first copy with the final progress.
        ClientStoreMissionNotificationCallback?.Invoke([.. before.Values.Where(copy => changed[copy.Key].progress > copy.progress)]);
        return [.. changed.Values];
    }

    /// <summary>What absorbing would do for the crown; both are -1 when it would do nothing.</summary>
    public bool GetCrownChestBeforeAndAfterProgressFromStoredProgress(
        bool hasPrivilegeToIgnoreCrown, bool hasUnlockCrownMission, out int beforeProgress, out int afterProgress)
    {
        // Set first, so that the early return below leaves both at -1.
        beforeProgress = afterProgress = -1;
        var crown = generalMissionTable.Values.FirstOrDefault(static mission => mission.excelEntity?.ruleType == EMissionRuleType.DamageWithTwoChar);
        if (crown == null || !hasUnlockCrownMission || !storedProgress.TryGetValue(EMissionRuleType.DamageWithTwoChar, out var counts)) return false;
        var characters = crown.getIntIdFromParam().ConvertAll(static id => id.ToString());
        var gain = counts.Where(count => hasPrivilegeToIgnoreCrown || characters.Contains(count.Key)).Sum(static count => count.Value);
        beforeProgress = crown.progress;
        // Capping the sum once gives what absorbing reaches step by step: 8 of 10 with gains of 1
        // and 4 ends at 10.
        afterProgress = Math.Min(crown.progress + gain, crown.GetRequrieProgress());
        // False for a crown that is already full too, though both values are then set.
        return beforeProgress < afterProgress;
    }

    /// <summary>
    /// Either match is enough: the parameter of the excel row or the mission's own param1.
    /// </summary>
    private static bool AsksFor(PlayerMissionDBEntity mission, string param) => mission.excelEntity?.secondParam == param || mission.param1 == param;

    private static bool CrownCounts(PlayerMissionDBEntity mission, string character, bool anyCharacter)
    {
        var characters = mission.getIntIdFromParam();
        // A mission that lists no characters takes nothing, even when any character would count.
        return characters.Count > 0 && (anyCharacter || characters.Exists(id => id.ToString() == character));
    }
}
