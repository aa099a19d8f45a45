/*
 * Draws a finished layout from back to front: shadow, outline, letters. The first Draw calls
 * Gather, which turns glyphs and places into text blobs: one per colour, or per line and colour
 * when the style has a bottom colour, and one of everything for shadow and outline. Split first
 * moves the opacity of a given colour into alpha. All layouts drawn on a thread share one paint,
 * so each step has to leave it filling and without a shader.
 */
using SkiaSharp;

namespace Engine;

/// <summary>Drawing: the glyphs are gathered once; after that a text costs up to three draw calls.</summary>
public sealed partial class TextLayout
{
    /// <summary>
    /// An initializer would run on one thread only, so SharedPaint makes the paint when a thread
    /// first asks for it.
    /// </summary>
    [ThreadStatic] private static SKPaint? sharedPaint;

    private static SKPaint SharedPaint => sharedPaint ??= new SKPaint { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round };

    /// <summary>
    /// Null until the first Draw. The blobs hold neither position nor alpha, so later calls can
    /// reuse them.
    /// </summary>
    private Part[]? parts;
    /// <summary>
    /// Stays null after Gather when no glyph has a font; Draw then has nothing to do.
    /// </summary>
    private SKTextBlob? whole;

    /// <summary>Draws the text with the upper left corner of its box at a point.</summary>
    /// <param name="color">In place of the style's colours; tagged parts keep theirs.</param>
    public void Draw(SKCanvas canvas, float x, float y, float alpha = 1, SKColor? color = null)
    {
        (alpha, color) = Split(alpha, color);
        if (alpha <= 0) return;
        parts ??= Gather();
        if (whole is null) return;
        var paint = SharedPaint;

        // Outline and letters overlap: to fade together they are drawn opaque and faded as one.
        var asOne = alpha < 1 && (style.Outline > 0 || style.Shadow != 0);
        if (asOne)
        {
            // Only the alpha counts here. Restore applies it to the whole layer, so the steps
            // inside go on with alpha 1, or they would fade twice.
            paint.Color = SKColors.White.WithAlpha(ToByte(alpha));
            var area = DrawnArea;
            area.Offset(x, y);
            canvas.SaveLayer(area, paint);
            alpha = 1;
        }
        if (style.Shadow != 0 || style.ShadowRight != 0)
        {
            DrawOutlined(canvas, paint, x + (style.ShadowRight * Size), y + (style.Shadow * Size), style.ShadowColor, alpha);
        }
        if (style.Outline > 0) DrawOutlined(canvas, paint, x, y, style.OutlineColor, alpha);
        DrawParts(canvas, paint, x, y, alpha, color);
        if (asOne) canvas.Restore();
    }

    private void DrawParts(SKCanvas canvas, SKPaint paint, float x, float y, float alpha, SKColor? color)
    {
        foreach (var part in parts!)
        {
            // A tag's colour wins over the caller's, and the caller's over the style's.
            paint.Color = Fade(part.Color ?? color ?? style.Color, alpha);
            if (part.Gradient is null || color is not null)
            {
                canvas.DrawText(part.Signs, x, y, paint);
                continue;
            }
            // Gradients are fixed to the canvas, so translate the canvas instead of the text.
            canvas.Save();
            canvas.Translate(x, y);
            // The paint's alpha still fades the gradient. The shader must be taken off again, or
            // the next text on this thread would be drawn with it.
            paint.Shader = part.Gradient;
            canvas.DrawText(part.Signs, 0, 0, paint);
            paint.Shader = null;
            canvas.Restore();
        }
    }

    private void DrawOutlined(SKCanvas canvas, SKPaint paint, float x, float y, SKColor color, float alpha)
    {
        SetOutline(paint, Fade(color, alpha));
        canvas.DrawText(whole!, x, y, paint);
        paint.Style = SKPaintStyle.Fill;
    }

    private void SetOutline(SKPaint paint, SKColor color)
    {
        paint.Color = color;
        // Without an outline the paint keeps filling, so the shadow is a plain copy of the
        // letters.
        if (style.Outline <= 0) return;
        paint.Style = SKPaintStyle.StrokeAndFill;
        // Half of a stroke lies inside the letter's edge, hence the doubling: an outline of 0.05
        // at size 40 gives a stroke of 4, of which 2 stand outside.
        paint.StrokeWidth = style.Outline * Size * 2;
    }

    /// <summary>A colour that differs from the style's only in its alpha fades the text and keeps its gradient.</summary>
    private (float Alpha, SKColor? Color) Split(float alpha, SKColor? color)
    {
        if (color is not { } own) return (alpha, null);
        var opaque = own.WithAlpha(255);
        // With alpha 0.5, the style's opaque colour given at alpha 128 returns about 0.25 and
        // null; another colour returns opaque, its own alpha already counted.
        return (alpha * own.Alpha / 255f, opaque == style.Color ? null : opaque);
    }

    private Part[] Gather()
    {
        var found = new List<Part>();
        using var builder = new SKTextBlobBuilder();
        if (style.BottomColor is { } bottom)
        {
            // A gradient is tied to the height of one line, so here no part may span two.
            foreach (var line in lines)
            {
                var first = FirstGlyphFrom(line.Start);
                var end = Math.Min(FirstGlyphFrom(line.End), visibleGlyphs);
                AddParts(builder, found, first, end, GradientFor(line, bottom));
            }
        }
        else AddParts(builder, found, 0, visibleGlyphs, null);

        // A single part already holds all that is drawn, so its blob is used twice. Build empties
        // the builder, which is why one serves for all blobs.
        whole = found.Count == 1 ? found[0].Signs : Collect(builder, 0, visibleGlyphs, null);
        return [.. found];
    }

    /// <summary>One part per colour between two glyphs; tagged colours ignore the gradient.</summary>
    private void AddParts(SKTextBlobBuilder builder, List<Part> found, int first, int end, SKShader? gradient)
    {
        // Null is an entry of its own and stands for the glyphs without a colour tag.
        var colors = new HashSet<SKColor?>();
        for (var i = first; i < end; i++) colors.Add(ColorOf(glyphs[i]));
        foreach (var color in colors)
        {
            var signs = Collect(builder, first, end, new Only(color));
            if (signs is not null) found.Add(new Part(signs, color, color is null ? gradient : null));
        }
    }

    private SKTextBlob? Collect(SKTextBlobBuilder builder, int first, int end, Only? only)
    {
        var ids = new List<ushort>();
        var points = new List<SKPoint>();
        var font = default(FontChoice);
        var size = 0f;
        for (var i = first; i < end; i++)
        {
            ref readonly var glyph = ref glyphs[i];
            // Line breaks have no face and are left out.
            if (glyph.Font.Face is null || (only is { } wanted && ColorOf(glyph) != wanted.Color)) continue;
            // A tagged size shrinks along with the text: tag 20 in a style of 40 that was laid out
            // at 30 gives 15.
            var own = (tagged.Spans[glyph.Span].Size is { } tag ? tag / style.Size : 1) * Size;
            if (glyph.Font != font || own != size)
            {
                // A run has one font and one size, so a change closes the run before it; at the
                // first glyph the lists are still empty and nothing is added.
                AddRun();
                font = glyph.Font;
                size = own;
            }
            ids.Add(glyph.Id);
            points.Add(places[i]);
        }
        // No glyph follows to close the last run.
        AddRun();
        return builder.Build();

        void AddRun()
        {
            if (ids.Count == 0) return;
            using var face = font.Face!.MakeFont(size * font.Scale, narrowing);
            builder.AddPositionedRun(System.Runtime.InteropServices.CollectionsMarshal.AsSpan(ids), face,
                System.Runtime.InteropServices.CollectionsMarshal.AsSpan(points));
            ids.Clear();
            points.Clear();
        }
    }

    /// <summary>From the top of the capitals to the base line.</summary>
    private SKShader GradientFor(in TextLine line, SKColor bottom) => SKShader.CreateLinearGradient(
        new SKPoint(0, line.BaseLine - (0.74f * Size)),
        new SKPoint(0, line.BaseLine + (0.02f * Size)),
        [style.Color, bottom],
        SKShaderTileMode.Clamp);

    private int FirstGlyphFrom(int character)
    {
        // Relies on glyphs standing in reading order. When none starts at or after the character,
        // the result is glyphs.Length.
        var index = 0;
        while (index < glyphs.Length && glyphs[index].Start < character) index++;
        return index;
    }

    private SKColor? ColorOf(in Glyph glyph) => tagged.Spans[glyph.Span].Color;

    /// <summary>
    /// The colour's own alpha stays a factor: 128 at alpha 0.5 becomes 64.
    /// </summary>
    private static SKColor Fade(SKColor color, float alpha) =>
        alpha >= 1 ? color : color.WithAlpha(ToByte(color.Alpha / 255f * alpha));

    private static byte ToByte(float share) => (byte)MathF.Round(Math.Clamp(share, 0, 1) * 255);

    private readonly record struct Part(SKTextBlob Signs, SKColor? Color, SKShader? Gradient);

    /// <summary>
    /// Lets Collect tell no filter (null) from a filter for untagged glyphs (an Only that holds
    /// null).
    /// </summary>
    private readonly record struct Only(SKColor? Color);
}
