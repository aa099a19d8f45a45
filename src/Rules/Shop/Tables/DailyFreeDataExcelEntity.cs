using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>Unused; exists only so that the list of tables is complete.</summary>
[ProtoContract]
public class DailyFreeDataExcelEntity : DataWithID<int>
{
    [ProtoMember(201)] public int id { get; init; }

    public override int ID => id;
}

public sealed class DailyFreeDataExcelManager : ExcelManager<DailyFreeDataExcelManager, DailyFreeDataExcelEntity, int>;
