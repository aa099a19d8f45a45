/*
 * Holds the grid settings of a shop tab. Spacing, cell size and padding are stored as texts and
 * converted on each read, while childAlignment and constraintCount are stored as plain numbers and
 * passed on as they are.
 */
using System.Numerics;
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>The grid of a shop tab.</summary>
[ProtoContract]
public class ShopRightGridLayoutExcelEntity : OskraExcel<string>
{
    [ProtoMember(1)] public string layoutSettingID { get; init; } = "";
    [ProtoMember(10)] public int childAlignment { get; init; }
    [ProtoMember(20)] public string spacingStr { get; init; } = "";
    [ProtoMember(30)] public string paddingStr { get; init; } = "";
    [ProtoMember(40)] public int constraintCount { get; init; }
    [ProtoMember(50)] public string cellSizeStr { get; init; } = "";

    public override string ID => layoutSettingID;

    public Vector2 spacing => StringToVector2(spacingStr);
    public Vector2 cellSize => StringToVector2(cellSizeStr);
    /// <summary>
    /// Has no ProtoMember number, like the vectors above: paddingStr is what gets serialised.
    /// </summary>
    public (int Left, int Right, int Top, int Bottom) padding => StringToRectOffset(paddingStr);
}

public sealed class ShopRightGridLayoutExcelManager : ExcelManager<ShopRightGridLayoutExcelManager, ShopRightGridLayoutExcelEntity, string>;
