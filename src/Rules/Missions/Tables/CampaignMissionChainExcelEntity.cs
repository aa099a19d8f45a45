using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A battle of a tutorial or campaign series.</summary>
[ProtoContract]
public class CampaignMissionChainExcelEntity : DataWithID<string>
{
    [ProtoMember(5)] public int tutorialType { get; init; }
    [ProtoMember(10)] public int sequenceNumber { get; init; }
    [ProtoMember(20)] public int missionOrder { get; init; }
    [ProtoMember(25)] public string seriesID { get; init; } = "";
    [ProtoMember(30)] public string campaignId { get; init; } = "";
    [ProtoMember(35)] public string TitleIconFolder { get; init; } = "";
    [ProtoMember(40)] public string TitleIcon { get; init; } = "";
    [ProtoMember(50)] public bool isAtlas { get; init; }

    public override string ID => $"{tutorialType}_{sequenceNumber}_{missionOrder}";
}

public sealed class CampaignMissionChainExcelManager : ExcelManager<CampaignMissionChainExcelManager, CampaignMissionChainExcelEntity, string>;
