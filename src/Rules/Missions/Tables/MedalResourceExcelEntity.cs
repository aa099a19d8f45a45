/*
 * Holds the sources that medals name by ResourceID. Here medalName is the source's localized text,
 * the same that MedalExcelEntity.Resource shows.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>Where a medal comes from.</summary>
[ProtoContract]
public class MedalResourceExcelEntity : DataWithID<string>
{
    [ProtoMember(10)] public string ResourceID { get; init; } = "";
    [ProtoMember(20)] public string ResourceName { get; init; } = "";

    public override string ID => ResourceID;

    public string medalName => Localizer.GetLocalization("UIMedalDesc", ResourceID);
}

public sealed class MedalResourceExcelManager : ExcelManager<MedalResourceExcelManager, MedalResourceExcelEntity, string>;
