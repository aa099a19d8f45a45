using ProtoBuf;

namespace ZarnGame;

/// <summary>
/// All missions of a player. Whatever counts for missions is stored first; absorbing hands it to the missions that
/// ask for it.
/// </summary>
[ProtoContract]
public partial class PlayerMissionController
{
    private readonly Dictionary<EMissionType, SortedDictionary<int, PlayerMissionDBEntity>> _byTypeMissionTable = [];

    /// <summary>False after decoding, which fills only <see cref="generalMissionTable"/>.</summary>
    private bool isIndexed;

    [ProtoMember(10)] public Dictionary<int, PlayerMissionDBEntity> generalMissionTable = [];

    public PlayerMissionController() { }

    public PlayerMissionController(Dictionary<int, PlayerMissionDBEntity> missions) => generalMissionTable = missions;

    public Dictionary<int, PlayerMissionDBEntity> GetAllMissions() => generalMissionTable;

    public PlayerMissionDBEntity? GetMission(int missionKey) => generalMissionTable.GetValueOrDefault(missionKey);

    /// <summary>The live map by key, which also shows missions added later; a detached empty map if the type has no missions yet.</summary>
    public SortedDictionary<int, PlayerMissionDBEntity> GetMissionsByType(EMissionType missionType)
    {
        if (!isIndexed) Index();
        return _byTypeMissionTable.GetValueOrDefault(missionType, []);
    }

    /// <summary>By the id of their rows; of two with one id the older counts.</summary>
    public SortedDictionary<string, PlayerMissionDBEntity> GetMissionsIDByType(EMissionType missionType)
    {
        var byId = new SortedDictionary<string, PlayerMissionDBEntity>(StringComparer.Ordinal);
        foreach (var mission in GetMissionsByType(missionType).Values) byId.TryAdd(mission.mission_id, mission);
        return byId;
    }

    /// <returns>False when the key is taken.</returns>
    public bool AddNewMission(PlayerMissionDBEntity mission)
    {
        if (!generalMissionTable.TryAdd(mission.Key, mission)) return false;
        OnMissionsChanged();
        return true;
    }

    public void AddNewMissions(List<PlayerMissionDBEntity> missions)
    {
        foreach (var mission in missions) AddNewMission(mission);
    }

    public void RemoveMission(int missionKey)
    {
        if (!generalMissionTable.Remove(missionKey, out var mission)) return;
        _byTypeMissionTable.GetValueOrDefault(mission.mission_type)?.Remove(missionKey);
        OnMissionsChanged();
    }

    public void ClearAndFinishMissionProgress(int missionKey)
    {
        if (GetMission(missionKey) is not { } mission) return;
        mission.progress = 0;
        mission.isFinish = true;
    }

    /// <summary>Replaces existing missions; unknown ones are ignored.</summary>
    public void UpdateAchieveMission(List<PlayerMissionDBEntity> missions)
    {
        foreach (var mission in missions)
            if (generalMissionTable.ContainsKey(mission.Key)) generalMissionTable[mission.Key] = mission;
        OnMissionsChanged();
    }

    /// <summary>The progress value of a reward chain.</summary>
    public static int GetProgress_FromMissionChain(EMissionChainType chainType, PlayerData playerData) =>
        GameDefinitions.Instance.SHOP_ELO_REWARD_CHAIN_LIST.Contains(chainType)
            ? playerData.playerDBEntity?.HighestELO ?? 0
            : playerData.missionChain?.GetValueOrDefault(chainType)?.NowProgress ?? 0;

    /// <summary>The achievements' rules hold records, so they are bound anew on their next use.</summary>
    private void OnMissionsChanged()
    {
        HasMedalInit = false;
        if (isIndexed) Index();
    }

    private void Index()
    {
        isIndexed = true;
        foreach (var mission in generalMissionTable.Values)
        {
            if (!_byTypeMissionTable.TryGetValue(mission.mission_type, out var missions)) _byTypeMissionTable[mission.mission_type] = missions = [];
            missions[mission.Key] = mission;
        }
    }
}
