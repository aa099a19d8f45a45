/*
 * Holds one table row per slot effect with the names of its icon, textures and particles, and a
 * manager type that binds the table to its string key. The effect's name is both the row's ID and
 * the key of its localized texts.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>How a slot effect is shown.</summary>
[ProtoContract]
public class MapSlotExcelEntity : DataWithID<string>
{
    [ProtoMember(201)] public string slotEffect { get; init; } = "";
    [ProtoMember(202)] public string iconName { get; init; } = "";
    [ProtoMember(203)] public string textureName { get; init; } = "";
    [ProtoMember(204)] public string middleTextureName { get; init; } = "";
    [ProtoMember(205)] public string frameTextureName { get; init; } = "";
    [ProtoMember(206)] public string particleSystemInSlot { get; init; } = "";

    public override string ID => slotEffect;

    /// <summary>
    /// The three texts are looked up on each read and not stored in the row; they share one key and
    /// differ only in the localization group.
    /// </summary>
    public string slotName => Localizer.GetLocalization("MapSlotName", slotEffect);
    public string slotDesc => Localizer.GetLocalization("MapSlotDesc", slotEffect);
    public string arenaInfo_slotDesc => Localizer.GetLocalization("MapSlotArenaDesc", slotEffect);
}

public sealed class MapSlotExcelManager : ExcelManager<MapSlotExcelManager, MapSlotExcelEntity, string>;
