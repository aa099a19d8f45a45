using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>Makes the few kinds of paint that the look uses. The caller disposes them.</summary>
public static class Paints
{
    public static SKPaint Fill(SKColor color) => new() { Color = color, IsAntialias = true };

    /// <summary>A line with round joins and ends, as all lines of the look have.</summary>
    public static SKPaint Line(SKColor color, float width) => new()
    {
        Color = color,
        IsAntialias = true,
        Style = SKPaintStyle.Stroke,
        StrokeWidth = width,
        StrokeJoin = SKStrokeJoin.Round,
        StrokeCap = SKStrokeCap.Round,
    };

    /// <summary>Fills from the rectangle's top edge to its bottom edge.</summary>
    public static SKPaint Vertical(SKRect area, SKColor top, SKColor bottom) => VerticalSteps(area, [top, bottom]);

    public static SKPaint VerticalSteps(SKRect area, SKColor[] colors, float[]? stops = null) =>
        Between(new(area.Left, area.Top), new(area.Left, area.Bottom), colors, stops);

    public static SKPaint Horizontal(SKRect area, SKColor left, SKColor right) => HorizontalSteps(area, [left, right]);

    public static SKPaint HorizontalSteps(SKRect area, SKColor[] colors, float[]? stops = null) =>
        Between(new(area.Left, area.Top), new(area.Right, area.Top), colors, stops);

    public static SKPaint Between(SKPoint from, SKPoint to, SKColor[] colors, float[]? stops = null) => new()
    {
        IsAntialias = true,
        Shader = SKShader.CreateLinearGradient(from, to, colors, stops, SKShaderTileMode.Clamp),
    };

    public static SKPaint Radial(SKPoint center, float radius, SKColor[] colors, float[]? stops = null) => new()
    {
        IsAntialias = true,
        Shader = SKShader.CreateRadialGradient(center, radius, colors, stops, SKShaderTileMode.Clamp),
    };

    /// <summary>A line that fades from one colour to another between two heights: the light edge of a toy.</summary>
    public static SKPaint FadingLine(float width, float top, SKColor from, float bottom, SKColor to)
    {
        var line = Line(Palette.White, width);
        line.Shader = SKShader.CreateLinearGradient(new(0, top), new(0, bottom), [from, to], null, SKShaderTileMode.Clamp);
        return line;
    }

    /// <summary>Softens whatever the paint draws.</summary>
    public static SKPaint Blurred(this SKPaint paint, float blur)
    {
        if (blur > 0) paint.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
        return paint;
    }

    /// <summary>Draws a picture's silhouette in one colour.</summary>
    public static SKPaint Silhouette(SKColor color) => new()
    {
        ColorFilter = SKColorFilter.CreateBlendMode(color, SKBlendMode.SrcIn),
    };
}
