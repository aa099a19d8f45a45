using System.Numerics;
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>
/// Where points of the stage lie in a drawing, as the battle's camera sees them: x leads right and down, z right and
/// up. One unit is as long as on a screen of 1080 lines that shows a board of eight by eight slots.
/// </summary>
public static class BoardSpace
{
    public const float UnitLength = 11.25f;
    public const float CellSize = 10;

    /// <summary>What lies on the ground is seen this much flatter.</summary>
    public const float Flatness = .5877853f;

    private const float Upright = .809017f;
    private const float Diagonal = .70710678f;

    /// <summary>From the ground's x and z to the drawing.</summary>
    private static readonly SKMatrix Ground = new(
        Diagonal * UnitLength, Diagonal * UnitLength, 0,
        Diagonal * Flatness * UnitLength, -Diagonal * Flatness * UnitLength, 0,
        0, 0, 1);

    public static SKPoint At(Vector3 place) => new(
        (place.X + place.Z) * Diagonal * UnitLength,
        ((place.X - place.Z) * Diagonal * Flatness - place.Y * Upright) * UnitLength);

    public static SKPoint At(float x, float y, float z) => At(new(x, y, z));

    /// <summary>Projects an outline that lies flat at a height.</summary>
    public static SKPoint[] Project(ReadOnlySpan<Vector2> outline, Vector3 place)
    {
        var points = new SKPoint[outline.Length];
        for (var i = 0; i < points.Length; i++) points[i] = At(place + new Vector3(outline[i].X, 0, outline[i].Y));
        return points;
    }

    /// <summary>What is drawn until the result is disposed lies on the ground, in units of the stage along x and z.</summary>
    public static SKAutoCanvasRestore OnGround(this SKCanvas canvas, Vector3 place)
    {
        var restore = canvas.Placed(At(place).X, At(place).Y);
        canvas.Concat(in Ground);
        return restore;
    }

    /// <summary>The same, but drawn as seen: y leads down on the screen. Signs stay upright so.</summary>
    public static SKAutoCanvasRestore FlatAt(this SKCanvas canvas, Vector3 place)
    {
        var restore = canvas.Placed(At(place).X, At(place).Y, UnitLength);
        canvas.Scale(1, Flatness);
        return restore;
    }

    /// <summary>A soft shadow on the ground.</summary>
    public static void DrawShadow(this SKCanvas canvas, Vector3 place, float radius, float opacity = .3f)
    {
        var (x, y) = (At(place).X, At(place).Y);
        var width = radius * UnitLength;
        canvas.FillOval(x + width * .18f, y + width * .05f, width * 1.05f, width * Flatness * 1.05f, Palette.Ink.Opacity(opacity), 3);
    }
}
