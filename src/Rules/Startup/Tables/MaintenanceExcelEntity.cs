/*
 * Stores a maintenance period as a table row. The title and the text are not in the row: each read
 * looks them up through Localizer, in two categories but under the same contentId, so rows with
 * the same contentId share their wording.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A time during which the servers rest.</summary>
[ProtoContract]
public class MaintenanceExcelEntity : DataWithID<int>
{
    [ProtoMember(1)] public int id { get; init; }
    [ProtoMember(10)] public DateTime startTime { get; init; }
    [ProtoMember(20)] public DateTime endTime { get; init; }
    [ProtoMember(30)] public string contentId { get; init; } = "";

    public override int ID => id;

    public string title => Localizer.GetLocalization("MaintenanceTitle", contentId);
    public string context => Localizer.GetLocalization("MaintenanceContext", contentId);
}

public sealed class MaintenanceExcelManager : ExcelManager<MaintenanceExcelManager, MaintenanceExcelEntity, int>;
