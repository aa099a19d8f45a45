/*
 * Paints the currency signs from vector shapes around a centre point. DrawCurrency is the way in:
 * it chooses by the enum value and hands over to a private method, or to a named toy for the
 * diamond. Coin and crystal compute their geometry from the size, while soul and heart scale fixed
 * path data. Within a sign, later calls cover earlier ones, so the order of painting matters.
 */
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>
/// A new value also needs a case in DrawCurrency, which throws for values it doesn't know.
/// </summary>
public enum Currency
{
    Coin,
    Diamond,
    Soul,
    Mana,
    Heart,
}

/// <summary>The things that are counted all over the game. They are shapes of the game's own, drawn at any size.</summary>
public static class CurrencyDrawing
{
    /// <summary>
    /// Path data about (0, 0) with y pointing down: the flame runs from -50 to 52, so it is 102
    /// units high.
    /// </summary>
    private const string SoulFlame =
        "M0,-50C22,-20 42,-4 40,20C38,44 18,52 0,52C-20,52 -40,42 -40,18C-40,2 -26,-2 -22,-18C-14,-10 -8,-16 0,-50Z";
    private const string SoulCore = "M0,2C12,14 20,22 18,32C16,44 -16,44 -18,30C-18,20 -6,18 0,2Z";
    private const string HeartShape = "M0,40C-60,0 -52,-44 -24,-44C-10,-44 -2,-34 0,-28C2,-34 10,-44 24,-44C52,-44 60,0 0,40Z";

    /// <summary>Draws the sign of a currency around the centre.</summary>
    public static void DrawCurrency(this SKCanvas canvas, Currency currency, float x, float y, float size)
    {
        // For size 100 the coin is drawn at 96, the gem at 112 and the soul at 108.
        switch (currency)
        {
            case Currency.Coin: DrawCoin(canvas, x, y, size * .96f); break;
            case Currency.Diamond: canvas.DrawToy("gem-stone", x, y, size * 1.12f, new(.06f, Palette.Ink)); break;
            case Currency.Soul: DrawSoul(canvas, x, y, size * 1.08f); break;
            case Currency.Mana: DrawMana(canvas, x, y, size); break;
            case Currency.Heart: DrawHeart(canvas, x, y, size); break;
            default: throw new ArgumentOutOfRangeException(nameof(currency), currency, null);
        }
    }

    private static void DrawCoin(SKCanvas canvas, float x, float y, float size)
    {
        var radius = size / 2;
        // With size 100 the ink circle has radius 57 and lies 2 below the centre, so it reaches 59
        // down, past the nominal 50. The rim lies 4 below and the face 2 above, which leaves 6 of
        // the rim showing under the face.
        canvas.FillCircle(x, y + size * .02f, radius + size * .07f, Palette.Ink);
        canvas.FillCircle(x, y + size * .04f, radius, new(0xFFC9641A));
        using (var face = Paints.Vertical(Rects.Around(x, y, size), new(0xFFFFE680), new(0xFFFFB02E)))
        {
            canvas.DrawCircle(x, y - size * .02f, radius, face);
        }
        using (var ring = Paints.Line(new(0xFFE08A1E), size * .07f)) canvas.DrawCircle(x, y - size * .02f, radius * .68f, ring);
        canvas.Star(x, y - size * .01f, radius * .4f, new(0xFFFFF3B8));
        // Angles run clockwise from the right, so 200 to 260 degrees is the upper left.
        using var glint = Paints.Line(Palette.White.Opacity(.85f), size * .06f);
        canvas.DrawArc(Rects.Around(x, y - radius * .04f, radius * 1.68f), 200, 60, false, glint);
    }

    private static void DrawSoul(SKCanvas canvas, float x, float y, float size)
    {
        // At size 106 a path unit is one canvas unit; the outline of 15 scales along with the
        // path.
        using (canvas.Placed(x, y, size / 106))
        {
            var flame = SvgPaths.Get(SoulFlame);
            canvas.OutlinePath(flame, Palette.Ink, 15);
            using (var color = Paints.Vertical(flame.Bounds, new(0xFFF0B8FF), new(0xFF9A3FF0))) canvas.DrawPath(flame, color);
            canvas.FillPath(SvgPaths.Get(SoulCore), Palette.White.Opacity(.8f));
        }
    }

    private static void DrawHeart(SKCanvas canvas, float x, float y, float size)
    {
        using (canvas.Placed(x, y, size / 100)) ToyPart.Draw(canvas, [new(SvgPaths.Get(HeartShape), Palette.Life)], 8);
    }

    /// <summary>The six-sided crystal that mana costs stand on.</summary>
    private static void DrawMana(SKCanvas canvas, float x, float y, float size)
    {
        var deep = new SKColor(0xFF2A49C8);
        var radius = size / 2;
        var corners = new SKPoint[6];
        for (var i = 0; i < corners.Length; i++)
        {
            // Corners 0 and 3 are the top and the bottom. They reach 8 % further out, which makes
            // the crystal taller than a regular hexagon.
            var reach = i % 3 == 0 ? radius * 1.08f : radius;
            corners[i] = CanvasShapes.OnCircle(new(x, y), reach, i * MathF.PI / 3 - MathF.PI / 2);
        }
        using var crystal = CanvasShapes.Polygon(corners);
        canvas.OutlinePath(crystal, Palette.Ink, size * .17f);
        using (var face = Paints.Vertical(Rects.Around(x, y, size), Palette.Mana.Lighter(.35f), Palette.Mana.Mix(deep, .55f)))
        {
            canvas.DrawPath(crystal, face);
        }
        canvas.OutlinePath(crystal, Palette.Mana.Mix(deep, .5f), size * .06f);

        // Facet corners are shares of the radius and stay inside the crystal: (-.83, -.48) lies
        // just within its corner at about (-.87, -.5).
        using var light = CanvasShapes.Polygon(Corner(0, -.98f), Corner(-.83f, -.48f), Corner(-.5f, -.2f), Corner(0, -.5f));
        canvas.FillPath(light, Palette.White.Opacity(.55f));
        using var shade = CanvasShapes.Polygon(Corner(0, .98f), Corner(.83f, .48f), Corner(.83f, -.2f), Corner(.45f, .3f));
        canvas.FillPath(shade, new SKColor(0xFF1B2F8F).Opacity(.35f));

        SKPoint Corner(float right, float down) => new(x + right * radius, y + down * radius);
    }
}
