/*
 * Defines the rows that say how a feature is unlocked by an ad, and the manager that finds them by
 * tokenId.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>When a feature may be used for an ad.</summary>
[ProtoContract]
public class AdTokenExcelEntity : DataWithID<string>
{
    /// <summary>
    /// The ProtoMember number identifies the field in serialized data, so a property can be renamed
    /// but must keep its number.
    /// </summary>
    [ProtoMember(1)] public string tokenId { get; init; } = "";
    [ProtoMember(10)] public TimeTokenConstraintType constraintType { get; init; }
    [ProtoMember(20)] public TimeSpan availableTime { get; init; }
    [ProtoMember(30)] public int usableTimesPerDay { get; init; }
    [ProtoMember(40)] public TimeSpan refreshTime { get; init; }
    [ProtoMember(50)] public bool needAd { get; init; }
    [ProtoMember(60)] public bool canUseWhenNoAd { get; init; }
    [ProtoMember(70)] public bool canPrivilegeReplace { get; init; }

    public override string ID => tokenId;
}

public sealed class AdTokenExcelManager : ExcelManager<AdTokenExcelManager, AdTokenExcelEntity, string>;

public enum TimeTokenConstraintType
{
    /// <summary>
    /// Zero is the enum's default, so a row that leaves constraintType out counts as unconstrained.
    /// </summary>
    NoConstraint = 0,
    TimesPerDay = 2,
}
