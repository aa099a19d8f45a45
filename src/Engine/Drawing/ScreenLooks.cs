using SkiaSharp;

namespace Engine;

/// <summary>Empties what it is copied to, whatever the texture shows.</summary>
internal sealed class ClearLook() : Look("Clear")
{
    protected internal override void Copy(SKCanvas canvas, Texture from, SKRect to, int pass, in LookValues values) => canvas.Clear(SKColors.Transparent);
}

/// <summary>"_DownSampleValue" says how far it blurs, in pixels; pass 1 only up and down, pass 2 only sideways.</summary>
internal sealed class BlurLook() : Look("Blur")
{
    protected internal override void Copy(SKCanvas canvas, Texture from, SKRect to, int pass, in LookValues values)
    {
        var spread = Math.Max(values.Float("_DownSampleValue", 1), 0.01f);
        using var blur = SKImageFilter.CreateBlur(pass == 1 ? 0 : spread, pass == 2 ? 0 : spread, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { ImageFilter = blur };
        canvas.DrawImage(from.Image, to, Brush.Smooth, paint);
    }
}

/// <summary>
/// A line of "_OutlineWidth" pixels in "_OutlineColor" around what the texture shows. Pass 1 draws the line alone,
/// over a picture that has the figure already; pass 0 draws both.
/// </summary>
internal sealed class OutlineLook() : Look("Outline")
{
    private const int Directions = 16;

    protected internal override void Copy(SKCanvas canvas, Texture from, SKRect to, int pass, in LookValues values)
    {
        var width = values.Float("_OutlineWidth", 10);
        var area = from.Content;
        area = new SKRect(area.Left / from.Width * to.Width, area.Top / from.Height * to.Height,
            area.Right / from.Width * to.Width, area.Bottom / from.Height * to.Height);
        area.Offset(to.Left, to.Top);
        area.Inflate(width + 1, width + 1);
        if (area.IsEmpty) return;

        canvas.ClipRect(area);
        canvas.SaveLayer();
        using var fill = SKColorFilter.CreateBlendMode(values.Color("_OutlineColor", SKColors.Black), SKBlendMode.SrcIn);
        using var paint = new SKPaint { ColorFilter = fill };
        for (var i = 0; i < Directions; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Directions);
            var moved = to;
            moved.Offset(cos * width, sin * width);
            canvas.DrawImage(from.Image, moved, Brush.Smooth, paint);
        }
        paint.ColorFilter = null;
        paint.BlendMode = pass == 1 ? SKBlendMode.DstOut : SKBlendMode.SrcOver;
        canvas.DrawImage(from.Image, to, Brush.Smooth, paint);
        canvas.Restore();
    }
}
