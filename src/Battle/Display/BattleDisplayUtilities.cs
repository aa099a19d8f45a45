using System.Numerics;
using Engine;
using SkiaSharp;

namespace ZarnGame.Battle;

/// <summary>Where the board's cells stand on the stage, and the colours that screens in and out of battle share.</summary>
public static partial class BattleDisplayUtilities
{
    public const float SLOT_DISTANCE = 10;
    public const float HOMESLOT_DISTANCE = 5;

    /// <summary>The place of a cell; on a mirrored board that of its counterpart.</summary>
    public static Vector3 getPositionByGridSlot(int x, int y) => GetPositionOnBoard(new(x, y));

    /// <summary>The same for places between cells, too.</summary>
    public static Vector3 GetPositionOnBoard(Vector2 cell)
    {
        if (ClientBattleControllerBase.Instance is { IS_MIRROR_MODE: true, dataModel.mapData: { } map }
            && map.Try_GetMapLengthAndWidth(out var length, out var width, out _))
        {
            // Right and left change places on the screen, so that the board stays on its island.
            var middle = (length + width - 2) / 2f;
            cell = new(middle - cell.Y, middle - cell.X);
        }
        return getPositionByGridSlot(cell.X, cell.Y);
    }

    /// <summary>The place of something that doesn't stand on a cell, such as a wonder. Maps give it in the stage's units.</summary>
    public static Vector3 GetPositionBesideTrack(Vector3 place) => GetPositionOnBoard(new Vector2(place.X, place.Z) / SLOT_DISTANCE) with { Y = place.Y };

    /// <summary>A place on the stage as it is counted there, never mirrored.</summary>
    public static Vector3 getPositionByGridSlot(float x, float y) => new(SLOT_DISTANCE * x, 0, SLOT_DISTANCE * y);

    public static Vector3 getPositionByHomeSlot(float x, float y) => new(HOMESLOT_DISTANCE * x, 0, HOMESLOT_DISTANCE * y);

    /// <summary>"#RRGGBB" or "#RRGGBBAA"; a text that is no colour gives one that can't be seen.</summary>
    public static SKColor GetHtmlColor(string htmlColor) => TextColor.TryParse(htmlColor, out var color) ? color : SKColor.Empty;
}
