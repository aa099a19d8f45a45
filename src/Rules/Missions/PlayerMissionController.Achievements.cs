/*
 * Keeps rule objects for the recorded achievements, grouped by the kind of event that they answer
 * to and then by row id. InitAchieve builds them from the excel rows and the player's records.
 * AbosrbBattleAchieve and AttachNornalAchieve both go through Ask, which builds the rules if
 * needed, questions those of one kind and collects the records they return. Battle values are put
 * into storedAchieveProgress beforehand, and AbosrbBattleAchieve doesn't clear them itself.
 */
namespace ZarnGame;

// Achievements: each has a rule object, created on first use.
public partial class PlayerMissionController
{
    private const int AnyLevel = 1;

    private readonly Dictionary<EMedalRuleType, Dictionary<string, MedalAchieveBase>> storedMedalRule = [];

    /// <summary>What the last battle has brought.</summary>
    private Dictionary<EMissionRuleType, Dictionary<string, int>> storedAchieveProgress = [];

    public bool HasMedalInit { get; private set; }

    public Dictionary<EMissionRuleType, Dictionary<string, int>> GetFullAchieveProgress() => storedAchieveProgress;

    /// <summary>
    /// Replaces the stored value, where AddMissionProgress would add to it: 3 and then 5 leaves 5.
    /// </summary>
    public void ModifyAchieveProgress(EMissionRuleType ruleType, int progress, string secondParam)
    {
        if (!storedAchieveProgress.TryGetValue(ruleType, out var values)) storedAchieveProgress[ruleType] = values = [];
        values[secondParam] = progress;
    }

    /// <param name="giveUpOrigin">Discards the progress stored before.</param>
    public void AddAllAchieveProgress(Dictionary<EMissionRuleType, Dictionary<string, int>>? otherProgress, bool giveUpOrigin)
    {
        otherProgress ??= [];
        if (giveUpOrigin)
        {
            // Keeps the caller's dictionary itself, so later calls to ModifyAchieveProgress write
            // into it. Null has become an empty one, which clears the store.
            storedAchieveProgress = otherProgress;
            return;
        }
        foreach (var (rule, values) in otherProgress)
            foreach (var (param, value) in values) ModifyAchieveProgress(rule, value, param);
    }

    /// <summary>Creates the rules of the achievements that the player has a record of.</summary>
    public void InitAchieve()
    {
        // Starting empty keeps a repeated call from leaving rules for achievements that no longer
        // have a record.
        storedMedalRule.Clear();
        var records = GetMissionsIDByType(EMissionType.MedalAchieve);
        foreach (var row in MissionExcelManager.Instance.GetAllMissionWithType(EMissionType.MedalAchieve, AnyLevel, AnyLevel).Values)
        {
            if (!records.TryGetValue(row.id, out var record)) continue;
            // Comes before the rule is made, so a record whose rule type has no class still gets
            // its reward id.
            if (MissionRewardExcelManager.Instance.GetRandomReward(row.rewardPoolId) is { } reward) record.rewardId = reward.id;

            if (MakeRule(row.ruleType) is not { } rule) continue;
            rule.SetData(row, record);
            if (!storedMedalRule.TryGetValue(rule.mRuleType, out var rules)) storedMedalRule[rule.mRuleType] = rules = [];
            rules[row.id] = rule;
        }
        HasMedalInit = true;
    }

    /// <summary>Applies the last battle to the achievements.</summary>
    /// <param name="ClientStoreMissionNotificationCallback">Receives the previous state of those whose progress rose.</param>
    public List<PlayerMissionDBEntity> AbosrbBattleAchieve(Action<List<PlayerMissionDBEntity>>? ClientStoreMissionNotificationCallback)
    {
        var changed = Ask(EMedalRuleType.BattleWinRelated, rule => rule.HandleAchieveWithBattle(storedAchieveProgress), out var before);
        // Called even when no progress rose, with an empty list.
        ClientStoreMissionNotificationCallback?.Invoke(before);
        return changed;
    }

    /// <summary>Applies an account event to the achievements.</summary>
    public List<PlayerMissionDBEntity> AttachNornalAchieve(EMedalRuleType ruleType,
        out List<PlayerMissionDBEntity> beforeMission, int intParam, string strParam) =>
        Ask(ruleType, rule => rule.HandleAchieve(intParam, strParam), out beforeMission);

    private List<PlayerMissionDBEntity> Ask(EMedalRuleType type, Func<MedalAchieveBase, PlayerMissionDBEntity?> question,
        out List<PlayerMissionDBEntity> before)
    {
        // Once HasMedalInit is set, nothing is rebuilt here: a record added later gets its rule
        // when InitAchieve runs again.
        if (!HasMedalInit) InitAchieve();
        before = [];
        var changed = new List<PlayerMissionDBEntity>();
        foreach (var rule in storedMedalRule.GetValueOrDefault(type, []).Values)
        {
            // Copied before the question, since a rule may change its record while answering; a
            // later copy would show the new progress as the old.
            var copy = new PlayerMissionDBEntity(rule.Record);
            if (rule.IsUniqueAndFinished || question(rule) is not { } mission) continue;
            // Going from 3 to 5 puts the mission in both lists; a mission returned with its
            // progress still at 5 goes only into changed.
            if (mission.progress > copy.progress) before.Add(copy);
            changed.Add(mission);
        }
        return changed;
    }

    /// <summary><c>null</c> for rule types without an achievement class.</summary>
    private static MedalAchieveBase? MakeRule(EMissionRuleType type) => ClassByName.Make<MedalAchieveBase>($"{typeof(MedalAchieveBase).Namespace}.{type}");
}
