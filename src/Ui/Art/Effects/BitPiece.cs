using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>How a bit of an effect is filled.</summary>
public enum BitFill
{
    /// <summary>From the tint at the top to the second colour.</summary>
    Fall,

    /// <summary>Round, with light from the upper left.</summary>
    Ball,

    /// <summary>White in the middle, by way of the tint to the second colour.</summary>
    Burst,

    /// <summary>The tint, fading outwards.</summary>
    Glow,

    /// <summary>The tint, fading upwards and to both sides.</summary>
    Beam,
}

/// <summary>
/// A picture that effects throw about: a spark, a ball of smoke, a ring of light. Solid things have an ink outline,
/// light has none.
/// </summary>
/// <param name="Shape">SVG path data about the middle, in units of the piece.</param>
public sealed record BitPiece(float Width, float Height, string Shape, BitFill Fill, SKColor Tint, SKColor Second) : KitPiece(Width, Height)
{
    private static readonly SKColor Shade = new(0xFF5A2A8C);

    public float Outline { get; init; }

    /// <summary>Only a line along the shape, of this width.</summary>
    public float Line { get; init; }

    public float Blur { get; init; }

    public override float Reach => 0;

    public override void Draw(SKCanvas canvas)
    {
        using var placed = canvas.Placed(Width / 2, Height / 2);
        var shape = SvgPaths.Get(Shape);
        if (Outline > 0) ToyPart.DrawOutline(canvas, shape, Outline);
        using var paint = Paint(shape.Bounds).Blurred(Blur);
        if (Line > 0)
        {
            paint.Style = SKPaintStyle.Stroke;
            paint.StrokeWidth = Line;
            paint.StrokeCap = SKStrokeCap.Round;
            paint.StrokeJoin = SKStrokeJoin.Round;
        }
        canvas.DrawPath(shape, paint);
    }

    private SKPaint Paint(SKRect area)
    {
        var (middle, radius) = (new SKPoint(area.MidX, area.MidY), Math.Max(area.Width, area.Height) / 2);
        return Fill switch
        {
            BitFill.Ball => Paints.Radial(
                new(middle.X - radius * .3f, middle.Y - radius * .4f), radius * 1.4f, [Tint.Lighter(.5f), Tint, Tint.Mix(Shade, .34f)], [0, .5f, 1]),
            BitFill.Burst => Paints.Radial(middle, radius, [Palette.White, Tint, Second], [0, .45f, 1]),
            BitFill.Glow => Paints.Radial(middle, radius, [Tint, Tint.Opacity(Tint.Alpha / 255f * .45f), Tint.Opacity(0)], [0, .4f, 1]),
            BitFill.Beam => Beam(area),
            _ => Paints.Vertical(area, Tint, Second),
        };
    }

    private SKPaint Beam(SKRect area)
    {
        SKColor[] across = [Tint.Opacity(0), Tint, Second, Tint, Tint.Opacity(0)];
        var paint = Paints.HorizontalSteps(area, across);
        using var sides = paint.Shader;
        using var upwards = SKShader.CreateLinearGradient(new(0, area.Top), new(0, area.Top + area.Height * .6f),
            [SKColors.Transparent, Palette.White], SKShaderTileMode.Clamp);
        paint.Shader = SKShader.CreateCompose(sides, upwards, SKBlendMode.DstIn);
        return paint;
    }
}
