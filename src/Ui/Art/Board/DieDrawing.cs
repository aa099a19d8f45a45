using System.Numerics;
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>Draws a die in any orientation, for buttons and still pictures. On the stage <see cref="DieRenderer"/> shows it.</summary>
public static class DieDrawing
{
    public static readonly SKColor Ivory = new(0xFFFFFDF6);

    private static readonly SKColor Shade = new(0xFF8F78D8);

    /// <summary>Each face: where it looks, and where its right and its lower edge lie.</summary>
    private static readonly (int Value, Vector3 Normal, Vector3 Right, Vector3 Down)[] Faces =
    [
        (1, Vector3.UnitZ, Vector3.UnitX, Vector3.UnitY),
        (6, -Vector3.UnitZ, -Vector3.UnitX, Vector3.UnitY),
        (2, Vector3.UnitX, -Vector3.UnitZ, Vector3.UnitY),
        (5, -Vector3.UnitX, Vector3.UnitZ, Vector3.UnitY),
        (3, -Vector3.UnitY, Vector3.UnitX, Vector3.UnitZ),
        (4, Vector3.UnitY, Vector3.UnitX, -Vector3.UnitZ),
    ];

    /// <param name="turned">Degrees about the axes to the right, down and towards us, one after the other.</param>
    public static void DrawDie(this SKCanvas canvas, float x, float y, float size, Vector3 turned, SKColor? color = null, SKColor pips = default)
    {
        var ivory = color ?? Ivory;
        var angles = turned * (MathF.PI / 180);
        var turn = Matrix4x4.CreateRotationX(angles.X) * Matrix4x4.CreateRotationY(angles.Y) * Matrix4x4.CreateRotationZ(angles.Z);
        using var placed = canvas.Placed(x, y);
        DrawBody(canvas, turn, size, ivory);
        foreach (var (value, normal, right, down) in Faces)
        {
            var toUs = Vector3.Transform(normal, turn);
            if (toUs.Z <= .02f) continue;
            var (across, along, away) = (Vector3.Transform(right, turn), Vector3.Transform(down, turn), toUs * (size / 2));
            using var restore = new SKAutoCanvasRestore(canvas, true);
            canvas.Concat(new SKMatrix(across.X, along.X, away.X, across.Y, along.Y, away.Y, 0, 0, 1));
            var light = Math.Clamp(.5f + (-toUs.X * .5f - toUs.Y * .75f + toUs.Z * .15f) * .6f, 0, 1);
            DieFace.Draw(canvas, value, size, ivory.Mix(Shade, color is null ? .55f : .25f).Mix(ivory.Lighter(color is null ? .5f : .2f), light), pips);
        }
    }

    /// <summary>The round edges between the faces, and the outline: what eight balls in the corners span.</summary>
    private static void DrawBody(SKCanvas canvas, Matrix4x4 turn, float size, SKColor color)
    {
        var radius = size * .17f;
        var inner = size / 2 - radius;
        List<SKPoint> points = [];
        for (var corner = 0; corner < 8; corner++)
        {
            var middle = Vector3.Transform(new Vector3((corner & 1) * 2 - 1, (corner & 2) - 1, (corner & 4) / 2 - 1) * inner, turn);
            for (var i = 0; i < 28; i++) points.Add(CanvasShapes.OnCircle(new(middle.X, middle.Y), radius, i * MathF.Tau / 28));
        }
        using var body = Outlines.Around(points);
        canvas.OutlinePath(body, Palette.Ink, size * .1f);
        var bounds = body.Bounds;
        using var fall = Paints.Between(
            new(bounds.Left, bounds.Top), new(bounds.Right, bounds.Bottom),
                [Palette.White, color.Mix(new(0xFFC9B8F5), .5f), color.Mix(Shade, .75f)], [0, .45f, 1]);
        canvas.DrawPath(body, fall);
    }
}

/// <summary>The die as the interface shows it.</summary>
public sealed record DiePiece(float Size, SKColor? Tint = null, SKColor Pips = default) : KitPiece(Size, Size)
{
    public override float Reach => 0;

    public override void Draw(SKCanvas canvas) => canvas.DrawDie(Size / 2, Size / 2, Size * .62f, new(-32, 36, -8), Tint, Pips);
}
