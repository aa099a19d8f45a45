/*
 * Holds the image names and colours of an event's shop tab, keyed by shopEventID. The same id
 * finds two texts in the localisation, each under its own category, so an event needs entries
 * there as well as a row here. Both texts are looked up on each read and aren't serialised with
 * the row.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>The pictures of an event's shop tab.</summary>
[ProtoContract]
public class ShopRightEventUIExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string shopEventID { get; init; } = "";
    [ProtoMember(5)] public string eventItemID { get; init; } = "";
    [ProtoMember(10)] public string bannerImage { get; init; } = "";
    [ProtoMember(15)] public string bgImage { get; init; } = "";
    [ProtoMember(20)] public string frameImage { get; init; } = "";
    [ProtoMember(30)] public string titleColor { get; init; } = "";
    [ProtoMember(35)] public string titleShadowColor { get; init; } = "";
    [ProtoMember(40)] public string singleItemBgImage { get; init; } = "";
    [ProtoMember(50)] public string singleItemContentBgImage { get; init; } = "";
    [ProtoMember(60)] public string itemNumColor { get; init; } = "";
    [ProtoMember(70)] public string decoImage1 { get; init; } = "";

    public override string ID => shopEventID;

    public string shopMainGroupTitle => Localizer.GetLocalization("ShopEventTitleCategory", shopEventID);

    /// <summary>
    /// Comes back as Localizer returns it; the remaining time isn't filled in here.
    /// </summary>
    public string shopEventRemainTimeFormat => Localizer.GetLocalization("ShopEventRemainTimeCategory", shopEventID);
}

public sealed class ShopRightEventUIExcelManager : ExcelManager<ShopRightEventUIExcelManager, ShopRightEventUIExcelEntity, string>;
