/*
 * Draws a text letter by letter, each under a matrix from the placer. GatherLetters makes one blob
 * per entry of letters, at the same index, and later calls reuse them whatever the placer. Draw
 * passes over the letters up to three times, and DrawOne asks the placer anew in each pass, so it
 * must answer alike for a letter throughout a Draw, or shadow and outline part from it.
 */
using SkiaSharp;

namespace Engine;

/// <summary>Says how a letter is moved, turned or scaled, in the coordinates of the layout.</summary>
public delegate SKMatrix LetterPlacer(TextLetter letter);

/// <summary>Drawing with every letter at a place of its own.</summary>
public sealed partial class TextLayout
{
    private Letter[]? single;

    /// <summary>As the other, but each letter is moved by the placer.</summary>
    public void Draw(SKCanvas canvas, float x, float y, float alpha, SKColor? color, LetterPlacer? placer)
    {
        if (placer is null)
        {
            Draw(canvas, x, y, alpha, color);
            return;
        }
        (alpha, color) = Split(alpha, color);
        if (alpha <= 0) return;
        single ??= GatherLetters();

        // Each step for all letters, so that no outline covers its neighbour.
        var paint = SharedPaint;
        if (style.Shadow != 0 || style.ShadowRight != 0)
        {
            SetOutline(paint, Fade(style.ShadowColor, alpha));
            DrawAll(canvas, paint, x + (style.ShadowRight * Size), y + (style.Shadow * Size), placer);
        }
        if (style.Outline > 0)
        {
            SetOutline(paint, Fade(style.OutlineColor, alpha));
            DrawAll(canvas, paint, x, y, placer);
        }
        // SetOutline may have left the shared paint stroking.
        paint.Style = SKPaintStyle.Fill;
        for (var i = 0; i < single.Length; i++)
        {
            ref readonly var letter = ref single[i];
            paint.Color = Fade(letter.Color ?? color ?? style.Color, alpha);
            if (letter.Color is null && color is null) paint.Shader = letter.Gradient;
            DrawOne(canvas, paint, x, y, placer, i);
            paint.Shader = null;
        }
    }

    private void DrawAll(SKCanvas canvas, SKPaint paint, float x, float y, LetterPlacer placer)
    {
        for (var i = 0; i < single!.Length; i++) DrawOne(canvas, paint, x, y, placer, i);
    }

    private void DrawOne(SKCanvas canvas, SKPaint paint, float x, float y, LetterPlacer placer, int index)
    {
        // A letter without a drawable glyph is skipped before the placer is asked.
        if (single![index].Signs is not { } signs) return;
        var place = placer(letters[index]);
        canvas.Save();
        canvas.Translate(x, y);
        // The matrix acts before the move to x and y, so the placer works in layout coordinates,
        // and a gradient travels with its letter.
        canvas.Concat(in place);
        canvas.DrawText(signs, 0, 0, paint);
        canvas.Restore();
    }

    private Letter[] GatherLetters()
    {
        using var builder = new SKTextBlobBuilder();
        var gradients = style.BottomColor is { } bottom ? lines.Select(line => GradientFor(line, bottom)).ToArray() : null;
        var found = new Letter[letters.Length];
        // Letters and glyphs both rise in Start, so one index moving forward finds each letter's
        // glyph.
        var glyph = 0;
        for (var i = 0; i < found.Length; i++)
        {
            while (glyphs[glyph].Start != letters[i].Start) glyph++;
            // Accents have Length 0 and go with their letter: lengths 1, 0, 1 give the ranges 0 to
            // 2 and 2 to 3.
            var end = glyph + 1;
            while (end < visibleGlyphs && glyphs[end].Length == 0) end++;
            found[i] = new Letter(Collect(builder, glyph, end, null), ColorOf(glyphs[glyph]), gradients?[letters[i].Line]);
            glyph = end;
        }
        return found;
    }

    private readonly record struct Letter(SKTextBlob? Signs, SKColor? Color, SKShader? Gradient);
}
