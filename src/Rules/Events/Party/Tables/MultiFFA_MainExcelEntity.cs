/*
 * Describes a party event as a table row keyed by mainEventExcelID, with a manager that finds rows
 * by that id. The row tells whether the event is running at a given moment, merges its two
 * starting card lists into one set, and looks up its ticket mail in the mail template table. It is
 * read-only once built, apart from the contents of its lists.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A party event: its dates, maps and starting cards.</summary>
[ProtoContract]
public class MultiFFA_MainExcelEntity : DataWithID<int>
{
    [ProtoMember(10)] public int mainEventExcelID { get; init; }
    [ProtoMember(20)] public List<int> randomMapIDList { get; init; } = [];
    [ProtoMember(40)] public string generalLeaderboardExcelID { get; init; } = "";
    [ProtoMember(1030)] public DateTime startTime { get; init; }
    [ProtoMember(1040)] public DateTime battleEndTime { get; init; }
    [ProtoMember(1050)] public DateTime eventEndTime { get; init; }
    [ProtoMember(2010)] public float eloOffsetForPositive { get; init; }
    [ProtoMember(2020)] public float eloOffsetForNegative { get; init; }
    [ProtoMember(3010)] public List<int> firstDeck { get; init; } = [];
    [ProtoMember(3020)] public List<int> firstRemainCards { get; init; } = [];
    [ProtoMember(3030)] public float ticketToDiamondRatio { get; init; }
    [ProtoMember(3040)] public string ticketToDiamondMailID { get; init; } = "";

    public override int ID => mainEventExcelID;

    /// <summary>The cards that a player begins the event with.</summary>
    public HashSet<int> GetAllFirstCards() => [.. firstDeck, .. firstRemainCards];

    /// <summary>
    /// Only startTime and eventEndTime decide, and both moments count as inside. It therefore stays
    /// true after battleEndTime, and a caller must compare battleEnd to know whether fights are
    /// over. When the result is false, the three dates are default values, not the event's.
    /// </summary>
    public bool GetCurrentOperatingEvent(DateTime now, out DateTime start, out DateTime battleEnd, out DateTime eventEnd)
    {
        var isRunning = startTime <= now && now <= eventEndTime;
        (start, battleEnd, eventEnd) = isRunning ? (startTime, battleEndTime, eventEndTime) : default;
        return isRunning;
    }

    /// <summary>Always empty: the dated windows belong to a season, see <see cref="MultiFFA_MainDBEntity.GetAllSchedule"/>.</summary>
    public List<(DateTime Start, DateTime End)> GetAllSchedule() => [];

    public MailTemplateExcelEntity? GetTicketToDiamondMail() => MailTemplateExcelManager.Instance.GetDataByID(ticketToDiamondMailID);
}

public sealed class MultiFFA_MainExcelManager : ExcelManager<MultiFFA_MainExcelManager, MultiFFA_MainExcelEntity, int>;
