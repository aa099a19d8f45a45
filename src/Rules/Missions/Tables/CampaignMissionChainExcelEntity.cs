/*
 * Holds the battles of tutorials and campaign series, and finds them by either. The manager's
 * constructor sets up two groupings of the same rows, and a tutorialType of -1 decides which one
 * serves a row: such rows are found by seriesID, the others by tutorial type and fight line. The
 * methods that take an order pick from the list of the matching method.
 */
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

    /// <summary>
    /// Type 2, sequence 1 and order 3 give "2_1_3". The series isn't part of the id, so rows of
    /// different series need another sequence number or order to stay distinct.
    /// </summary>
    public override string ID => $"{tutorialType}_{sequenceNumber}_{missionOrder}";
}

public sealed class CampaignMissionChainExcelManager : ExcelManager<CampaignMissionChainExcelManager, CampaignMissionChainExcelEntity, string>
{
    /// <summary>Of rows that belong to no tutorial, but to a series of their own.</summary>
    private const int NoTutorial = -1;

    private readonly RowGroups<(int Tutorial, int FightLine), CampaignMissionChainExcelEntity> byTutorial;
    private readonly RowGroups<string, CampaignMissionChainExcelEntity> bySeries;

    public CampaignMissionChainExcelManager()
    {
        byTutorial = GroupBy(static row => (row.tutorialType, row.sequenceNumber));
        // Tutorial rows all go under one key that GetAllMissionBySeriesID refuses to look up, so
        // they never come back as a series.
        bySeries = GroupBy(static row => row.tutorialType == NoTutorial ? row.seriesID : "");
    }

    /// <summary>
    /// Series rows are grouped here too, by sequence number alone, which could mix several series;
    /// asking for them therefore gives null.
    /// </summary>
    public List<CampaignMissionChainExcelEntity>? GetAllTutorialByTypeAndFightLine(int tutorialType, int fightLine) =>
        tutorialType == NoTutorial ? null : byTutorial.Find((tutorialType, fightLine));

    public List<CampaignMissionChainExcelEntity>? GetAllMissionBySeriesID(string seriesId) => seriesId == "" ? null : bySeries.Find(seriesId);

    /// <summary>
    /// The order is a position in the group, counted from 0, and isn't compared with missionOrder.
    /// A position outside the list gives null.
    /// </summary>
    public CampaignMissionChainExcelEntity? GetTutorialByTypeAndFightLineAndOrder(int tutorialType, int fightLine, int order) =>
        GetAllTutorialByTypeAndFightLine(tutorialType, fightLine)?.ElementAtOrDefault(order);

    public CampaignMissionChainExcelEntity? GetMissionBySeriesAndOrder(string seriesId, int order) =>
        GetAllMissionBySeriesID(seriesId)?.ElementAtOrDefault(order);

    public bool GetHasCampaignID(string campaignId) => GetList().Exists(row => row.campaignId == campaignId);
}
