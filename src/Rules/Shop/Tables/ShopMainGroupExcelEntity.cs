/*
 * Describes a tab of the shop panel: its picture, its place in the order, the period in which it
 * is shown and the ids of its layout settings. The title is looked up by shopMainGroupId on each
 * read. IsShownAt judges the time that its caller passes and reads no clock itself.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A tab of the shop panel.</summary>
[ProtoContract]
public class ShopMainGroupExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string shopMainGroupId { get; init; } = "";
    [ProtoMember(10)] public string buttonImage { get; init; } = "";
    [ProtoMember(15)] public string particalPrefabName { get; init; } = "";
    [ProtoMember(20)] public int sequence { get; init; }
    [ProtoMember(30)] public bool isOpen { get; init; }
    [ProtoMember(40)] public EShopShowSlotsType slotUIType { get; init; }
    [ProtoMember(50)] public bool haveOpenTime { get; init; }
    [ProtoMember(60)] public DateTime startTime { get; init; }
    [ProtoMember(70)] public DateTime endTime { get; init; }
    [ProtoMember(75)] public bool canScroll { get; init; }
    [ProtoMember(80)] public string layout1SettingID { get; init; } = "";
    [ProtoMember(90)] public string content1SettingID { get; init; } = "";
    [ProtoMember(95)] public string verticalLayoutGroupSettingID { get; init; } = "";
    [ProtoMember(100)] public string layout2SettingID { get; init; } = "";
    [ProtoMember(110)] public string content2SettingID { get; init; } = "";
    [ProtoMember(120)] public string eventSettingID { get; init; } = "";

    public override string ID => shopMainGroupId;

    public string shopMainGroupTitle => Localizer.GetLocalization("ShopMainGroupTitleCategory", shopMainGroupId);

    /// <summary>
    /// Without haveOpenTime the two dates are ignored. Otherwise the start counts and the end
    /// doesn't, so when one tab ends at 12:00 and another starts then, only the second is shown at
    /// 12:00. isOpen isn't looked at here.
    /// </summary>
    public bool IsShownAt(DateTime time) => !haveOpenTime || (startTime <= time && time < endTime);
}

public sealed class ShopMainGroupExcelManager : ExcelManager<ShopMainGroupExcelManager, ShopMainGroupExcelEntity, string>;

/// <summary>
/// The order gives the numbers, from 0, and protobuf stores the number. A name inserted before
/// others would change the meaning of data already written.
/// </summary>
public enum EShopShowSlotsType
{
    None,
    RegularSingle,
    RegularBigSingle,
    Packages,
    SelfReceiveReward,
    Subscriptions,
    RegularPlayerItem,
    Gacha,
}
