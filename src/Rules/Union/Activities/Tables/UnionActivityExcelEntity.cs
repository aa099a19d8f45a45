/*
 * Describes when a union activity runs and which tables hold its details. A run consists of an
 * open, a closing and a reward phase, and a looping activity starts again after a rest. The date
 * methods derive the current, past and next runs from the first one's dates and the cycle's
 * length, so no later dates are stored. The manager finds a row by the id of its details.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A union activity and its phases.</summary>
[ProtoContract]
public class UnionActivityExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string id { get; init; } = "";
    /// <summary>
    /// The start of the first run. A looping activity with a cycle of 7 days starts again 7, 14 and
    /// 21 days later.
    /// </summary>
    [ProtoMember(40)] public DateTime startDate { get; init; }
    /// <summary>
    /// Together with startDate this gives the open window. The phase lengths below enter GetIsOpen
    /// through the cycle's length alone, so a changed openTime doesn't move the end.
    /// </summary>
    [ProtoMember(41)] public DateTime endDate { get; init; }
    [ProtoMember(50)] public bool isLooping { get; init; }
    [ProtoMember(51)] public TimeSpan openTime { get; init; }
    [ProtoMember(52)] public TimeSpan closeTime { get; init; }
    [ProtoMember(53)] public TimeSpan rewardTime { get; init; }
    /// <summary>
    /// The pause between the end of the reward phase and the next start. It counts towards the
    /// cycle but not towards totalRunningTime.
    /// </summary>
    [ProtoMember(54)] public TimeSpan restInterval { get; init; }
    [ProtoMember(60)] public EUnionActivityType activityType { get; init; }
    /// <summary>
    /// For a shopping event, the id of its row in ShoppingActivityMainExcelManager.
    /// </summary>
    [ProtoMember(70)] public string activitySubId { get; init; } = "";
    [ProtoMember(80)] public string leaderboardId { get; init; } = "";

    public override string ID => id;

    /// <summary>One cycle.</summary>
    public TimeSpan loopingTime => totalRunningTime + restInterval;

    /// <summary>When the latest cycle has begun.</summary>
    public DateTime GetPrevStartTime() => EventCycle.Latest(startDate, isLooping, loopingTime);

    /// <summary>When the latest cycle that is over has ended.</summary>
    public DateTime GetPrevEndTime() => EventCycle.Latest(endDate, isLooping, loopingTime);

    public bool GetIsOpen(DateTime time) => EventCycle.IsOpen(startDate, endDate, isLooping, loopingTime, time);

    /// <summary>
    /// Phases of 3, 1 and 1 days run for 5; with a rest of 2 the cycle is 7 days.
    /// </summary>
    public TimeSpan totalRunningTime => openTime + closeTime + rewardTime;

    /// <summary>The number of the cycle at that time.</summary>
    public int SequenceValue(DateTime time) => isLooping && time >= startDate ? EventCycle.Number(startDate, loopingTime, time) : 0;

    /// <summary>When the first run after that time begins; <see cref="DateTime.MaxValue"/> if there is none.</summary>
    public DateTime NextStartAfter(DateTime time) =>
        time < startDate ? startDate : isLooping ? startDate + loopingTime * (SequenceValue(time) + 1) : DateTime.MaxValue;

    /// <summary>
    /// False for the other activity types, even if they have an activitySubId, because the lookup
    /// covers shopping events.
    /// </summary>
    public bool IsSubExcelExist() =>
        activityType == EUnionActivityType.ShoppingEvent && ShoppingActivityMainExcelManager.Instance.GetDataByID(activitySubId) != null;

    public override string ToString() =>
        $"ActivityName: {id}, startTime:{startDate}, endTime:{endDate}, ActivityType:{activityType}, ActivitySubID:{activitySubId}";
}

public sealed class UnionActivityExcelManager : ExcelManager<UnionActivityExcelManager, UnionActivityExcelEntity, string>
{
    /// <summary>
    /// The first row in table order wins if several share the sub id; null if there is none.
    /// </summary>
    public UnionActivityExcelEntity? GetEventIdByActivitySubId(string subId) => GetList().Find(row => row.activitySubId == subId);
}

/// <summary>
/// The numbers are serialized, also as keys of the activity tables in the messages, so existing
/// ones must keep their meaning.
/// </summary>
public enum EUnionActivityType
{
    None = 0,
    ShoppingEvent = 1,
    TravelFestival = 2,
    TerritoryFightEvent = 3,
    Any = 99,
}
