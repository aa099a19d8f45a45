/*
 * Gives each reminder as a pair of offsets instead of dates, so one row serves whatever match time
 * the offsets are applied to.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>When players are reminded of a match.</summary>
[ProtoContract]
public class KnockoutFightNotifyExcelEntity : DataWithID<int>
{
    [ProtoMember(1)] public int id { get; init; }
    [ProtoMember(10)] public TimeSpan startOffset { get; init; }
    [ProtoMember(20)] public TimeSpan endOffset { get; init; }

    public override int ID => id;
}

public sealed class KnockoutFightNotifyExcelManager : ExcelManager<KnockoutFightNotifyExcelManager, KnockoutFightNotifyExcelEntity, int>;
