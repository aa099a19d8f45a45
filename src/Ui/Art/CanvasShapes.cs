/*
 * Extends SKCanvas with filled, outlined, blurred and glowing shapes, and with scopes that move or
 * clip what is drawn. Methods that take a colour make and dispose their own paint, while those
 * that take an SKPaint leave it to the caller. StarShape and Polygon return paths that the caller
 * must dispose. Placed and Within save the canvas state and return the object that restores it, so
 * hold the result in a using for as long as the change should last.
 */
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>The shapes that all drawings are composed of.</summary>
public static class CanvasShapes
{
    /// <summary>How large a unit is drawn there.</summary>
    public static float PixelsPerUnit(this SKCanvas canvas)
    {
        var matrix = canvas.TotalMatrix;
        // The determinant is the factor by which areas grow, and its root is the mean factor for
        // lengths. It holds under rotation too: a quarter turn at scale 2 has no ScaleX or ScaleY,
        // but the skews still give 2. Uneven scales of 2 and 8 give 4. Abs covers mirrored
        // canvases, where the determinant is negative.
        return MathF.Sqrt(MathF.Abs(matrix.ScaleX * matrix.ScaleY - matrix.SkewX * matrix.SkewY));
    }

    /// <summary>A rounded rectangle; the radius gives way where the rectangle is too small for it.</summary>
    public static void Round(this SKCanvas canvas, SKRect area, float radius, SKPaint paint)
    {
        radius = FittingRadius(area, radius);
        canvas.DrawRoundRect(area, radius, radius, paint);
    }

    public static void FillRound(this SKCanvas canvas, SKRect area, float radius, SKColor color)
    {
        using var paint = Paints.Fill(color);
        canvas.Round(area, radius, paint);
    }

    public static void FillCircle(this SKCanvas canvas, float x, float y, float radius, SKColor color)
    {
        using var paint = Paints.Fill(color);
        canvas.DrawCircle(x, y, radius, paint);
    }

    public static void FillOval(this SKCanvas canvas, float x, float y, float radiusX, float radiusY, SKColor color, float blur = 0)
    {
        using var paint = Paints.Fill(color).Blurred(blur);
        canvas.DrawOval(x, y, radiusX, radiusY, paint);
    }

    public static void FillPath(this SKCanvas canvas, SKPath path, SKColor color)
    {
        using var paint = Paints.Fill(color);
        canvas.DrawPath(path, paint);
    }

    public static void OutlinePath(this SKCanvas canvas, SKPath path, SKColor color, float width)
    {
        using var paint = Paints.Line(color, width);
        canvas.DrawPath(path, paint);
    }

    /// <summary>
    /// Draws the shadow exactly at the given area, so callers shift or grow the area themselves to
    /// make it show beside the shape that covers it.
    /// </summary>
    public static void SoftShadow(this SKCanvas canvas, SKRect area, float radius, SKColor color, float blur)
    {
        using var paint = Paints.Fill(color).Blurred(blur);
        canvas.Round(area, radius, paint);
    }

    /// <summary>Light without an edge.</summary>
    public static void Glow(this SKCanvas canvas, float x, float y, float radius, SKColor color, float opacity = 1)
    {
        // An opacity of .5 fades from .5 over .225 at two fifths of the radius to 0. The last stop
        // keeps the colour and falls on the circle's edge, so no rim shows.
        SKColor[] fading = [color.Opacity(opacity), color.Opacity(opacity * .45f), color.Opacity(0)];
        using var paint = Paints.Radial(new(x, y), radius, fading, [0, .4f, 1]);
        canvas.DrawCircle(x, y, radius, paint);
    }

    /// <summary>Rays around a centre, each as wide as the given angle in radians.</summary>
    public static void Rays(this SKCanvas canvas, SKPoint center, int count, float length, float width, SKPaint paint, float turn = .1f)
    {
        using var rays = new SKPathBuilder();
        for (var i = 0; i < count; i++)
        {
            // Spreads the starts evenly over the full turn. With 12 rays they lie about .52 apart,
            // so a width of .2 leaves gaps of about .32, while a width above .52 would make them
            // overlap.
            var start = i * MathF.Tau / count + turn;
            rays.MoveTo(center);
            rays.LineTo(OnCircle(center, length, start));
            rays.LineTo(OnCircle(center, length, start + width));
            rays.Close();
        }
        using var path = rays.Detach();
        canvas.DrawPath(path, paint);
    }

    /// <summary>The four-pointed twinkle of light on glossy things.</summary>
    public static void Sparkle(this SKCanvas canvas, float x, float y, float radius, SKColor color)
    {
        // The control points lie this close to the centre and pull the four curves inwards. A
        // radius of 10 puts them 1.4 from the middle on both axes.
        var waist = radius * .14f;
        using var edge = new SKPathBuilder();
        edge.MoveTo(x, y - radius);
        edge.QuadTo(x + waist, y - waist, x + radius, y);
        edge.QuadTo(x + waist, y + waist, x, y + radius);
        edge.QuadTo(x - waist, y + waist, x - radius, y);
        edge.QuadTo(x - waist, y - waist, x, y - radius);
        using var path = edge.Detach();
        canvas.FillPath(path, color);
    }

    /// <summary>A five-pointed star with rounded points.</summary>
    public static void Star(this SKCanvas canvas, float x, float y, float radius, SKColor color)
    {
        using var path = StarShape(x, y, radius);
        canvas.FillPath(path, color);
        // The line in the same colour rounds the points and adds half its width outside, so the
        // star is an eighth of the radius larger than its shape. A translucent colour would show
        // the overlap.
        canvas.OutlinePath(path, color, radius * .25f);
    }

    public static SKPath StarShape(float x, float y, float radius)
    {
        var points = new SKPoint[10];
        for (var i = 0; i < points.Length; i++)
        {
            // Ten points, 36 degrees apart, alternate between the full and half the radius. The
            // first is at -90 degrees, which is straight up because y grows downwards.
            points[i] = OnCircle(new(x, y), i % 2 == 0 ? radius : radius / 2, i * MathF.PI / 5 - MathF.PI / 2);
        }
        return Polygon(points);
    }

    /// <summary>Moves, turns and scales all that is drawn until the result is disposed.</summary>
    public static SKAutoCanvasRestore Placed(this SKCanvas canvas, float x, float y, float scale = 1, float degrees = 0)
    {
        // Saves the state before the first change. The move comes first so that turning and
        // scaling happen around (x, y): placed at (10, 20) with scale 2, the point (3, 0) lands at
        // (16, 20).
        var restore = new SKAutoCanvasRestore(canvas, true);
        canvas.Translate(x, y);
        if (degrees != 0) canvas.RotateDegrees(degrees);
        if (scale != 1) canvas.Scale(scale);
        return restore;
    }

    /// <summary>Keeps all that is drawn inside a rounded rectangle until the result is disposed.</summary>
    public static SKAutoCanvasRestore Within(this SKCanvas canvas, SKRect area, float radius)
    {
        var restore = new SKAutoCanvasRestore(canvas, true);
        // The same limit as in Round, so a clip and a fill with equal area and radius have
        // matching corners.
        radius = FittingRadius(area, radius);
        using var edge = new SKRoundRect(area, radius);
        canvas.ClipRoundRect(edge, SKClipOperation.Intersect, true);
        return restore;
    }

    /// <summary>Keeps all that is drawn inside a shape until the result is disposed.</summary>
    public static SKAutoCanvasRestore Within(this SKCanvas canvas, SKPath shape)
    {
        var restore = new SKAutoCanvasRestore(canvas, true);
        canvas.ClipPath(shape, SKClipOperation.Intersect, true);
        return restore;
    }

    public static SKPath Polygon(params ReadOnlySpan<SKPoint> points)
    {
        using var edge = new SKPathBuilder();
        edge.AddPoly(points, true);
        return edge.Detach();
    }

    /// <summary>
    /// Angle 0 points right, and growing angles run clockwise on the screen.
    /// </summary>
    public static SKPoint OnCircle(SKPoint center, float radius, float angle) =>
        new(center.X + MathF.Cos(angle) * radius, center.Y + MathF.Sin(angle) * radius);

    /// <summary>
    /// At most half the shorter side: an area of 20 by 8 turns a radius of 6 into 4. The lower
    /// bound of 0 covers negative radii and areas of negative size.
    /// </summary>
    private static float FittingRadius(SKRect area, float radius) =>
        Math.Max(0, Math.Min(radius, Math.Min(area.Width, area.Height) / 2));
}
