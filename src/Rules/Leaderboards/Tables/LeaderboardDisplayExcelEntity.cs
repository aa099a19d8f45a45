using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A category of leaderboards.</summary>
[ProtoContract]
public class LeaderboardDisplayExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string id { get; init; } = "";
    [ProtoMember(2)] public List<string> leaderboardIDs { get; init; } = [];
    [ProtoMember(3)] public EGeneralLeaderBoardViewerType viewerType { get; init; }
    [ProtoMember(4)] public string localizationID { get; init; } = "";
    [ProtoMember(5)] public string buttonUI_ID { get; init; } = "";

    public override string ID => id;
}

public sealed class LeaderboardDisplayExcelManager : ExcelManager<LeaderboardDisplayExcelManager, LeaderboardDisplayExcelEntity, string>;
