/*
 * Holds one row of lottery settings and answers when its cycles start, end and are open. The three
 * running phases and the closing time add up to the cycle length, which EventCycle gets together
 * with the start and end dates and the looping flag.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A lottery: its times, numbers and prices.</summary>
[ProtoContract]
public class LotteryActivityExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string id { get; init; } = "";
    [ProtoMember(40)] public DateTime startDate { get; init; }
    [ProtoMember(41)] public DateTime endDate { get; init; }
    [ProtoMember(50)] public bool isLooping { get; init; }
    [ProtoMember(51)] public TimeSpan openTime { get; init; }
    [ProtoMember(52)] public TimeSpan prepareTime { get; init; }
    [ProtoMember(53)] public TimeSpan streamTime { get; init; }
    [ProtoMember(54)] public TimeSpan closeTime { get; init; }
    [ProtoMember(60)] public int CommissionRate { get; init; }
    [ProtoMember(61)] public int DrawNumberCount { get; init; }
    [ProtoMember(62)] public List<int> NumberArea { get; init; } = [];
    [ProtoMember(70)] public int TicketPrice { get; init; }
    [ProtoMember(75)] public int ConsolationPrize { get; init; }
    [ProtoMember(80)] public int DefaultAmount { get; init; }
    [ProtoMember(85)] public int DailyBuyCount { get; init; }

    public override string ID => id;

    /// <summary>One cycle.</summary>
    public TimeSpan loopingTime => totalRunningTime + closeTime;

    /// <summary>When the latest cycle has begun.</summary>
    public DateTime GetPrevStartTime() => EventCycle.Latest(startDate, isLooping, loopingTime);

    /// <summary>When the latest cycle that is over has ended.</summary>
    public DateTime GetPrevEndTime() => EventCycle.Latest(endDate, isLooping, loopingTime);

    /// <summary>
    /// Takes the time from the caller and, unlike GetActivityExcelIsOpen, makes no check of its own
    /// against startDate.
    /// </summary>
    public bool GetIsOpen(DateTime time) => EventCycle.IsOpen(startDate, endDate, isLooping, loopingTime, time);

    /// <summary>
    /// The cycle without its closing time: 20 h open, 1 h prepare and 1 h stream give 22 h, and 2 h
    /// closeTime make loopingTime 24 h.
    /// </summary>
    public TimeSpan totalRunningTime => openTime + prepareTime + streamTime;

    /// <summary>
    /// Reads the clock once, so both checks use the same moment. Before startDate the answer is
    /// false without asking EventCycle.
    /// </summary>
    public bool GetActivityExcelIsOpen() => TimeControl.GetNowTime() is var now && now >= startDate && GetIsOpen(now);
}

public sealed class LotteryActivityExcelManager : ExcelManager<LotteryActivityExcelManager, LotteryActivityExcelEntity, string>;
