/*
 * Holds the settings of a fair-fight event, such as the maps and leaderboards to choose from, the
 * card and player levels and the limit on losses. Its key is the id of the main event, not one of
 * its own, so the event's id is enough to find the row.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>The rules of a fair-fight event.</summary>
[ProtoContract]
public class PvPFairFightDetailExcelEntity : DataWithID<int>
{
    [ProtoMember(10)] public int mainEventExcelID { get; init; }
    /// <summary>
    /// Protobuf writes nothing for an empty list, so the initial value is what a row without maps
    /// reads back: an empty list, not null.
    /// </summary>
    [ProtoMember(25)] public List<int> randomMapIDList { get; init; } = [];
    [ProtoMember(30)] public bool SVIPAvailable { get; init; }
    [ProtoMember(35)] public int cardLv { get; init; }
    [ProtoMember(36)] public int charCardLv { get; init; }
    [ProtoMember(37)] public int playerLevel { get; init; }
    [ProtoMember(38)] public int MaxLoseTime { get; init; }
    [ProtoMember(40)] public List<int> randomCharLeaderBoardIDList { get; init; } = [];
    [ProtoMember(50)] public string winTimeLeaderBoardID { get; init; } = "";
    [ProtoMember(60)] public string winAsDesireHeroLeaderBoardID { get; init; } = "";
    [ProtoMember(70)] public int promoteCardID { get; init; }
    [ProtoMember(80)] public string battleStartId { get; init; } = "";

    public override int ID => mainEventExcelID;
}

public sealed class PvPFairFightDetailExcelManager : ExcelManager<PvPFairFightDetailExcelManager, PvPFairFightDetailExcelEntity, int>;
