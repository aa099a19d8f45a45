/*
 * Holds a shop's colours as texts, along with a pattern for the names of its slot background
 * images, and gives access to these rows by id through the manager. The colours are passed on as
 * they were loaded; only the image name is worked out, on each call of GetSlotBgImgName.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>The colours of a shop.</summary>
[ProtoContract]
public class ShopMainColorExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string id { get; init; } = "";
    [ProtoMember(10)] public string ShopChestAreaPanelColor { get; init; } = "";
    [ProtoMember(20)] public string ShopChestTitlePanelColor { get; init; } = "";
    [ProtoMember(30)] public string ShopChestAreaFrameColor { get; init; } = "";
    [ProtoMember(40)] public string ShopEventInfoPanelColor { get; init; } = "";
    [ProtoMember(50)] public string ShopEventInfoPanelTtileColor { get; init; } = "";
    [ProtoMember(60)] public string ShopEventInfoPanelFrameColor { get; init; } = "";
    [ProtoMember(70)] public string SlotBgImgNameFormat { get; init; } = "";

    public override string ID => id;

    /// <summary>
    /// Fills in the two placeholders by plain text replacement: "bg_{intParam}_{slotSeq}" with 2
    /// and 5 becomes "bg_2_5". A pattern may leave out either placeholder; that number then has no
    /// effect.
    /// </summary>
    public string GetSlotBgImgName(int intParam, int slotSeq) => SlotBgImgNameFormat.Replace("{intParam}", $"{intParam}").Replace("{slotSeq}", $"{slotSeq}");

    /// <summary>
    /// SlotBgImgNameFormat is not part of this text.
    /// </summary>
    public override string ToString() =>
        $"Id = {id}; ShopChestAreaPanelColor = {ShopChestAreaPanelColor}; ShopChestTitlePanelColor = {ShopChestTitlePanelColor}; "
        + $"ShopChestAreaFrameColor={ShopChestAreaFrameColor}; ShopEventInfoPanelColor={ShopEventInfoPanelColor}; "
        + $"ShopEventInfoPanelTtileColor={ShopEventInfoPanelTtileColor}; ShopEventInfoPanelFrameColor={ShopEventInfoPanelFrameColor}";
}

public sealed class ShopMainColorExcelManager : ExcelManager<ShopMainColorExcelManager, ShopMainColorExcelEntity, string>;
