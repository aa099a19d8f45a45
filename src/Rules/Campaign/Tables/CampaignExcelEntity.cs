using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A campaign battle and its quests.</summary>
[ProtoContract]
public class CampaignExcelEntity : DataWithID<string>
{
    public const string s_MissionNameCategory = "MissionNameCategory";
    public const string s_MissionTrainCampNameCategory = "MissionTrainCampNameCategory";
    public const string s_MissionDescCategory = "MissionDescCategory";

    [ProtoMember(10)] public string id { get; init; } = "";
    [ProtoMember(40)] public string rewardPoolId { get; init; } = "";
    [ProtoMember(50)] public List<string> SubMissionID { get; init; } = [];
    [ProtoMember(51)] public int missionStartTurn { get; init; }
    [ProtoMember(52)] public EMissionShownType missionShownType { get; init; }
    [ProtoMember(53)] public int simultaneousMissionCount { get; init; }
    [ProtoMember(60)] public string TitleIcon { get; init; } = "";
    [ProtoMember(70)] public string customFightID { get; init; } = "";
    [ProtoMember(80)] public List<string> precedingID { get; init; } = [];
    [ProtoMember(90)] public bool IsTutorial { get; init; }
    [ProtoMember(100)] public bool IsLikeNormalBattle { get; init; }
    [ProtoMember(900)] public bool isOpening { get; init; }
    [ProtoMember(998)] public string normalNameImage { get; init; } = "";
    [ProtoMember(999)] public string effectNameImage { get; init; } = "";

    public override string ID => id;

    public string name => Localizer.GetLocalization(s_MissionNameCategory, id, isShowErrorLog: true);

    /// <summary>Falls back to <see cref="name"/>.</summary>
    public string name_for_TrainCamp_Panel => Localizer.GetLocalization(s_MissionTrainCampNameCategory, id) is { Length: > 0 } own ? own : name;

    public string desc => Localizer.GetLocalization(s_MissionDescCategory, id, isShowErrorLog: true);

    public bool ShowSubMissionPanel => SubMissionID.Exists(static quest => MissionExcelManager.Instance.GetDataByID(quest) is { isShowInCampaign: true });

    public CustomFightExcelEntity? CustomFightExcel => CustomFightExcelManager.Instance.GetDataByID(customFightID);

    /// <summary>Whether the battle takes the place of an arena battle when it is due, instead of being chosen from a list.</summary>
    public bool StandsInForArenaBattle => id == GameDefinitions.Instance.ARENA2_LADY_VOSTRA_TUTORIAL_BATTLE_ID
        || CampaignMissionChainExcelManager.Instance.GetList()
            .Exists(link => link.campaignId == id && link.seriesID == GameDefinitions.Instance.FOURCARDS_VERSION_MISSION_CHAIN_SERIESID);

    /// <summary>Whether the player has cleared all campaigns that precede it.</summary>
    public bool IsOpenFor(PlayerData player) => precedingID is ["0"] || precedingID.TrueForAll(player.hasCompleteCampaign);

    /// <summary>The contents of one entry of the reward pool; empty if the campaign gives nothing.</summary>
    public List<RewardContentExcelEntity> DrawReward() =>
    [
        .. (MissionRewardExcelManager.Instance.GetRandomReward(rewardPoolId)?.contentList ?? [])
            .Select(RewardContentExcelManager.Instance.GetDataByID).OfType<RewardContentExcelEntity>(),
    ];
}

public sealed class CampaignExcelManager : ExcelManager<CampaignExcelManager, CampaignExcelEntity, string>;

public enum EMissionShownType
{
    /// <summary>All quests at once; a passed quest keeps counting.</summary>
    LeftMissionPanel,

    /// <summary>One after another; a passed quest makes room for the next.</summary>
    TopMissionPanel,
}
