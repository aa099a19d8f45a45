/*
 * Paints the window in layers from back to front, all clipped to one rounded rectangle: ground,
 * the optional pair of sunken icons, the main subject, sparkles and an inner shadow. Whether Hero
 * is set decides the subject: either Icon with its own shadow or a HeroPiece in front of a glow.
 * Sizes and places are shares of the area, so the picture scales with the window it is given.
 */
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>The picture in a card's window: a thing on its family's ground, with light behind it.</summary>
/// <param name="Behind">A second icon, small and sunken, so that no card shows one plain object alone.</param>
public sealed record CardArt(CardFamily Family, ArtIcon Icon, ArtIcon? Behind = null)
{
    /// <summary>
    /// Turns only the main icon; the icons behind it and a hero keep their own angles.
    /// </summary>
    public float Degrees { get; init; }
    /// <summary>Smaller than 1 for icons that fill their box more than others.</summary>
    public float Scale { get; init; } = 1;

    /// <summary>Cards of heroes show the hero in place of an icon.</summary>
    public string Hero { get; init; } = "";

    /// <exception cref="ArgumentException">There is no such hero.</exception>
    public static CardArt OfHero(string hero) =>
        new(FigureArt.Shared.Find(hero)?.Family ?? throw new ArgumentException($"there is no hero \"{hero}\""), default) { Hero = hero };

    public void Draw(SKCanvas canvas, SKRect area, float radius)
    {
        // Every layer needs this clip, as rays, ground ovals and the inner shadow all reach beyond
        // the area.
        using (canvas.Within(area, radius))
        {
            DrawGround(canvas, area);
            if (Behind is { } behind) DrawBehind(canvas, area, behind);
            if (Hero == "") DrawMain(canvas, area);
            else DrawHero(canvas, area);
            DrawSparkles(canvas, area);
            DrawInnerShadow(canvas, area, radius);
        }
    }

    private void DrawGround(SKCanvas canvas, SKRect area)
    {
        // The same height as the main icon's centre in DrawMain, so the light and the rays spread
        // from behind it. Change both together.
        var center = new SKPoint(area.MidX, area.Top + area.Height * .52f);
        SKColor[] colors = [Family.Center, Family.Edge, Family.Edge.Mix(Family.Ground, .6f)];
        using (var light = Paints.Radial(center, area.Width * .85f, colors, [0, .62f, 1])) canvas.DrawRect(area, light);
        using (var ray = Paints.Fill(Palette.White.Opacity(.2f))) canvas.Rays(center, 12, area.Width * 1.3f, .2f, ray);
        // Both ovals have their centres below the window, so only their tops show. At a height of
        // 100 the first rises to 82 and the paler one to 86, which leaves a darker rim along the
        // top of the hill.
        canvas.FillOval(area.MidX, area.Bottom + area.Height * .16f, area.Width * .8f, area.Height * .34f, Family.Ground);
        canvas.FillOval(area.MidX, area.Bottom + area.Height * .19f, area.Width * .74f, area.Height * .33f, Palette.White.Opacity(.16f));
    }

    private void DrawBehind(SKCanvas canvas, SKRect area, ArtIcon icon)
    {
        using var sunken = ArtFilters.Tint(Family.Edge, .45f);
        var look = new ToyLook(.03f, Family.Ground.Mix(Palette.Ink, .4f));
        canvas.DrawToy(icon, area.MidX - area.Width * .29f, area.Top + area.Height * .36f, area.Width * .36f, look, -14, filter: sunken);
        // Mirrored, smaller and tilted the other way, so the two copies of one icon do not look
        // alike.
        canvas.DrawToy(icon, area.MidX + area.Width * .31f, area.Top + area.Height * .3f, area.Width * .28f, look, 12, mirrored: true, filter: sunken);
    }

    private void DrawMain(SKCanvas canvas, SKRect area)
    {
        var width = area.Width;
        // Drawn before the icon, so that the icon stands on its shadow. Scale shrinks the two
        // together.
        canvas.FillOval(
            area.MidX, area.Bottom - area.Height * .1f, width * .27f * Scale, area.Height * .055f, Palette.Ink.Opacity(.42f), width * .012f);
        canvas.DrawToy(Icon, area.MidX, area.Top + area.Height * .52f, width * .68f * Scale, ToyLook.Large, Degrees);
    }

    private void DrawHero(SKCanvas canvas, SKRect area)
    {
        canvas.Glow(area.MidX, area.MidY, area.Width * .6f, Palette.White, .5f);
        // Starts 3 percent down and is 97 percent high, so the hero ends exactly at the lower
        // edge.
        canvas.DrawPiece(new HeroPiece(area.Width, area.Height * .97f, Hero, HeroCrop.Chest), area.Left, area.Top + area.Height * .03f);
    }

    private static void DrawSparkles(SKCanvas canvas, SKRect area)
    {
        canvas.Sparkle(area.Left + area.Width * .16f, area.Top + area.Height * .7f, area.Width * .05f, Palette.White);
        canvas.Sparkle(area.Right - area.Width * .14f, area.Top + area.Height * .62f, area.Width * .065f, Palette.White);
        canvas.Sparkle(area.Right - area.Width * .24f, area.Top + area.Height * .13f, area.Width * .04f, Palette.White);
    }

    private static void DrawInnerShadow(SKCanvas canvas, SKRect area, float radius)
    {
        using var shadow = Paints.Line(Palette.Ink.Opacity(.45f), area.Width * .05f).Blurred(area.Width * .02f);
        // Comes last to darken the other layers too. The outline is a little larger than the
        // window and moved down: at 208 wide it grows by about 2.1 and sinks by 2.5, so more of it
        // shows along the top than along the bottom, where the clip cuts it off.
        canvas.Round(area.Grow(area.Width * .01f).Move(0, area.Width * .012f), radius, shadow);
    }
}
