/*
 * Describes a profile photo with two flags that ProfilePhotoExcelManager reads: Enable decides
 * whether the row survives loading, IsDefaultPhoto which of the two lists it appears in.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A profile photo.</summary>
[ProtoContract]
public class ProfilePhotoExcelEntity : DataWithID<int>
{
    [ProtoMember(20)] public int Id { get; init; }
    [ProtoMember(50)] public string ImageFileName { get; init; } = "";
    [ProtoMember(60)] public bool IsDefaultPhoto { get; init; }
    [ProtoMember(70)] public bool Enable { get; init; }
    [ProtoMember(201)] public string MImageFileName { get; init; } = "";

    public override int ID => Id;

    public string itemName => Localizer.GetLocalization("ProfilePhotoName", Id.ToString());
}
