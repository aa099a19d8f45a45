/*
 * Holds the display data of buffs, one row for each buffClass, which is both the row's ID and the
 * key of its localized name and description.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>How a buff class is shown.</summary>
[ProtoContract]
public class BuffExcelEntity : DataWithID<string>
{
    /// <summary>
    /// Serialized data knows the fields by these numbers, so a property can be renamed but not
    /// renumbered.
    /// </summary>
    [ProtoMember(201)] public string buffClass { get; init; } = "";
    [ProtoMember(202)] public string iconName { get; init; } = "";
    [ProtoMember(203)] public bool showOnUI { get; init; }
    [ProtoMember(204)] public string buffIconId { get; init; } = "";

    public override string ID => buffClass;

    public string buffName => Localizer.GetLocalization("BattleBuffName", buffClass);
    public string buffDesc => Localizer.GetLocalization("BattleBuffDesc", buffClass);
}

public sealed class BuffExcelManager : ExcelManager<BuffExcelManager, BuffExcelEntity, string>;
