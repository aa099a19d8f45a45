/*
 * Stores info texts by id; GeneralLeaderBoardExcelEntity.GetXmlContent reads a board's text from
 * here through the XmlID in its own row.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>The info text of a leaderboard.</summary>
[ProtoContract]
public class LeaderboardInfoXMLExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string XmlID { get; init; } = "";
    [ProtoMember(2)] public string XmlContent { get; init; } = "";

    public override string ID => XmlID;
}

public sealed class LeaderboardInfoXMLExcelManager : ExcelManager<LeaderboardInfoXMLExcelManager, LeaderboardInfoXMLExcelEntity, string>;
