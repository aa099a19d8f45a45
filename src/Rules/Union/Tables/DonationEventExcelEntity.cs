using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>The rarities that may be requested on some days.</summary>
[ProtoContract]
public class DonationEventExcelEntity : DataWithID<int>
{
    [ProtoMember(1)] public int id { get; init; }
    [ProtoMember(10)] public string EventName { get; init; } = "";
    [ProtoMember(20)] public List<int> dayOfEvent { get; init; } = [];
    [ProtoMember(30)] public List<string> rarityAvailable { get; init; } = [];
    [ProtoMember(40)] public List<int> requestTimesPerDay { get; init; } = [];

    public override int ID => id;
}

public sealed class DonationEventExcelManager : ExcelManager<DonationEventExcelManager, DonationEventExcelEntity, int>;
