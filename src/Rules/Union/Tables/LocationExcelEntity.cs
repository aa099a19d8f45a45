using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A place that a union names as its home.</summary>
[ProtoContract]
public class LocationExcelEntity : DataWithID<int>
{
    [ProtoMember(201)] public int id { get; init; }

    public override int ID => id;

    public string Location => Localizer.GetLocalization("Location", id.ToString());
}

public sealed class LocationExcelManager : ExcelManager<LocationExcelManager, LocationExcelEntity, int>;
