/*
 * Maps a wonder skin at one level to its prefab, sound, performance and image names. Its ID joins
 * skin id and level, the key that WonderSkinPrefabExcelManager rebuilds.
 */
using System.ComponentModel;
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>The look and sound of a wonder skin at a wonder level.</summary>
[ProtoContract]
public class WonderSkinPrefabExcelEntity : DataWithID<string>
{
    [ProtoMember(201)] public string wonderSkinId { get; init; } = "";
    [ProtoMember(202)] public int level { get; init; }
    [ProtoMember(203)] public string prefabName { get; init; } = "";
    [ProtoMember(204)] public string soundName { get; init; } = "";
    /// <summary>
    /// The serializer omits a value equal to DefaultValue, so the initializer must stay the same
    /// value for an omitted field to read back correctly.
    /// </summary>
    [ProtoMember(205), DefaultValue(TriggerEvent.NONE)] public TriggerEvent smokeEvent { get; init; } = TriggerEvent.NONE;
    [ProtoMember(206)] public string performanceName1 { get; init; } = "";
    [ProtoMember(207)] public string performanceName2 { get; init; } = "";
    [ProtoMember(208)] public string imageName { get; init; } = "";

    public override string ID => $"{wonderSkinId}_{level}";
}
