/*
 * Holds the table of card rarities that may be requested on each weekday, with the number of
 * requests for each. The manager turns the rows into an index by day and then by rarity, and its
 * lookups read from that index.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>The rarities that may be requested on some days.</summary>
[ProtoContract]
public class DonationEventExcelEntity : DataWithID<int>
{
    [ProtoMember(1)] public int id { get; init; }
    [ProtoMember(10)] public string EventName { get; init; } = "";
    /// <summary>
    /// Numbers of DayOfWeek, from 0 for Sunday to 6 for Saturday.
    /// </summary>
    [ProtoMember(20)] public List<int> dayOfEvent { get; init; } = [];
    [ProtoMember(30)] public List<string> rarityAvailable { get; init; } = [];
    /// <summary>
    /// Runs parallel to rarityAvailable: the number at a position belongs to the rarity at the same
    /// position.
    /// </summary>
    [ProtoMember(40)] public List<int> requestTimesPerDay { get; init; } = [];

    public override int ID => id;

    public IEnumerable<DayOfWeek> DayOfEvent => dayOfEvent.Select(static day => (DayOfWeek)day);

    /// <summary>
    /// Names are parsed as the sequence is read and must match the enum's spelling and case; an
    /// unknown name throws there.
    /// </summary>
    public IEnumerable<CardRarityType> RarityAvailable => rarityAvailable.Select(Enum.Parse<CardRarityType>);
}

public sealed class DonationEventExcelManager : ExcelManager<DonationEventExcelManager, DonationEventExcelEntity, int>
{
    private readonly RowIndex<DonationEventExcelEntity, SortedDictionary<DayOfWeek, Dictionary<CardRarityType, int>>> days;

    public DonationEventExcelManager() => days = new(GetList, BuildDays);

    /// <summary>For each day, the rarities that may be asked for and their number of requests.</summary>
    public SortedDictionary<DayOfWeek, Dictionary<CardRarityType, int>> EventDic => days.Value;

    /// <summary>
    /// A weekday without rows gives an empty dictionary, and null comes back only for a value
    /// outside DayOfWeek. The dictionary belongs to the index, so callers must not change it.
    /// </summary>
    public Dictionary<CardRarityType, int>? GetRequestableRarityAndTimes(DayOfWeek day) => EventDic.GetValueOrDefault(day);

    /// <summary>
    /// Copies the keys into a new list, which the caller may change freely.
    /// </summary>
    public List<CardRarityType>? GetRequestableRarity(DayOfWeek day) => GetRequestableRarityAndTimes(day)?.Keys.ToList();

    /// <summary>The first row that names a rarity for a day wins. The content check refuses malformed rows.</summary>
    private static SortedDictionary<DayOfWeek, Dictionary<CardRarityType, int>> BuildDays(List<DonationEventExcelEntity> rows)
    {
        SortedDictionary<DayOfWeek, Dictionary<CardRarityType, int>> days = [];
        // Each weekday gets its entry up front, so a day that no row names is still found, with
        // nothing in it.
        foreach (var day in Enum.GetValues<DayOfWeek>()) days[day] = [];
        // Reading ends at the first row whose two lists differ in length. If the second of three
        // rows has 3 rarities but 2 numbers, only the first row counts.
        foreach (var row in rows.TakeWhile(static row => row.rarityAvailable.Count == row.requestTimesPerDay.Count))
        {
            // A day number such as 9 has no entry and is skipped. TryAdd keeps the earlier number:
            // 3 from one row stays when a later row says 5 for the same day and rarity.
            foreach (var day in row.DayOfEvent)
                foreach (var (rarity, times) in row.RarityAvailable.Zip(row.requestTimesPerDay)) days.GetValueOrDefault(day)?.TryAdd(rarity, times);
        }
        return days;
    }
}
