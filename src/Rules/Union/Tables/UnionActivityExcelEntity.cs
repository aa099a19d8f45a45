/*
 * Holds the schedule, kind and linked ids of each union activity, looked up by a string id through
 * the manager. The dates are points in time, while the phases are given as lengths.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A union activity and its phases.</summary>
[ProtoContract]
public class UnionActivityExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string id { get; init; } = "";
    /// <summary>
    /// The start of run 0. UnionNewsTickerExcelEntity counts later runs from here by adding
    /// loopingTime for each one.
    /// </summary>
    [ProtoMember(40)] public DateTime startDate { get; init; }
    [ProtoMember(41)] public DateTime endDate { get; init; }
    [ProtoMember(50)] public bool isLooping { get; init; }
    [ProtoMember(51)] public TimeSpan openTime { get; init; }
    [ProtoMember(52)] public TimeSpan closeTime { get; init; }
    [ProtoMember(53)] public TimeSpan rewardTime { get; init; }
    [ProtoMember(54)] public TimeSpan restInterval { get; init; }
    [ProtoMember(60)] public EUnionActivityType activityType { get; init; }
    [ProtoMember(70)] public string activitySubId { get; init; } = "";
    [ProtoMember(80)] public string leaderboardId { get; init; } = "";

    public override string ID => id;
}

public sealed class UnionActivityExcelManager : ExcelManager<UnionActivityExcelManager, UnionActivityExcelEntity, string>;

/// <summary>
/// protobuf stores the number of a member and not its name, so existing numbers must keep their
/// meaning. A row without a type reads as None.
/// </summary>
public enum EUnionActivityType
{
    None = 0,
    ShoppingEvent = 1,
    TravelFestival = 2,
    TerritoryFightEvent = 3,
    Any = 99,
}
