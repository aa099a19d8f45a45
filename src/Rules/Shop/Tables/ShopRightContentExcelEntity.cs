/*
 * Holds the anchors, pivot and position of a shop tab's content as texts and turns them into
 * vectors on demand. Only the texts have a ProtoMember number; the vectors are derived from them
 * and aren't serialised.
 */
using System.Numerics;
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>The place of a shop tab's content.</summary>
[ProtoContract]
public class ShopRightContentExcelEntity : OskraExcel<string>
{
    [ProtoMember(1)] public string contentSettingID { get; init; } = "";
    [ProtoMember(20)] public string pivotStr { get; init; } = "";
    [ProtoMember(30)] public string anchorMinStr { get; init; } = "";
    [ProtoMember(40)] public string anchorMaxStr { get; init; } = "";
    [ProtoMember(50)] public string anchoredPositionStr { get; init; } = "";

    public override string ID => contentSettingID;

    /// <summary>
    /// These properties keep no result: each read calls StringToVector2 again.
    /// </summary>
    public Vector2 pivot => StringToVector2(pivotStr);
    public Vector2 anchorMin => StringToVector2(anchorMinStr);
    public Vector2 anchorMax => StringToVector2(anchorMaxStr);
    public Vector2 anchoredPosition => StringToVector2(anchoredPositionStr);
}

public sealed class ShopRightContentExcelManager : ExcelManager<ShopRightContentExcelManager, ShopRightContentExcelEntity, string>;
