/*
 * Supplies the colours and the localised name for a kind of gacha reward, found by the kind's
 * text.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>The colours of a kind of gacha reward.</summary>
[ProtoContract]
public class GachaTypeDataExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string GachaRewardType { get; init; } = "";
    [ProtoMember(10)] public string titleBackgroundColor { get; init; } = "";
    [ProtoMember(20)] public string itemBackgroundColor { get; init; } = "";

    public override string ID => GachaRewardType;

    /// <summary>
    /// Uses the row's id as text key, so a new row needs a text in this category too.
    /// </summary>
    public string GachaTypeName => Localizer.GetLocalization("GachaTypeCategory", GachaRewardType);
}

public sealed class GachaTypeDataExcelManager : ExcelManager<GachaTypeDataExcelManager, GachaTypeDataExcelEntity, string>;
