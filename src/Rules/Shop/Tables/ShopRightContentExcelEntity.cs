using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>The place of a shop tab's content.</summary>
[ProtoContract]
public class ShopRightContentExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string contentSettingID { get; init; } = "";
    [ProtoMember(20)] public string pivotStr { get; init; } = "";
    [ProtoMember(30)] public string anchorMinStr { get; init; } = "";
    [ProtoMember(40)] public string anchorMaxStr { get; init; } = "";
    [ProtoMember(50)] public string anchoredPositionStr { get; init; } = "";

    public override string ID => contentSettingID;
}

public sealed class ShopRightContentExcelManager : ExcelManager<ShopRightContentExcelManager, ShopRightContentExcelEntity, string>;
