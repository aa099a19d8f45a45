using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>The donation points that a level may earn in a day.</summary>
[ProtoContract]
public class UnionDonationPointExcelEntity : DataWithID<int>
{
    [ProtoMember(1)] public int id { get; init; }
    [ProtoMember(10)] public int level { get; init; }
    [ProtoMember(20)] public int dailyDonatePointLimit { get; init; }

    public override int ID => id;
}

public sealed class UnionDonationPointExcelManager : ExcelManager<UnionDonationPointExcelManager, UnionDonationPointExcelEntity, int>;
