using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A campaign battle and its quests.</summary>
[ProtoContract]
public class CampaignExcelEntity : DataWithID<string>
{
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

    public string name => Localizer.GetLocalization("MissionNameCategory", id);
}

public sealed class CampaignExcelManager : ExcelManager<CampaignExcelManager, CampaignExcelEntity, string>;

public enum EMissionShownType
{
    LeftMissionPanel,
    TopMissionPanel,
}
