/*
 * Draws the island that LobbySheet shows behind its interface. Build hands over one drawing, which
 * calls LobbySheet.Draw with DrawIsland as the callback for the middle. DrawIsland paints from
 * back to front: two islets, the home island, two heroes, then the podium with its figure. The
 * home island and the podium are drawn in board coordinates on a canvas placed at (960, 560) with
 * Scale, while figures use screen points that ScreenOf works out from the same numbers.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

namespace ZarnGame;

/// <summary>The lobby with the player's island in its middle; the pieces around it are a sheet of the kit.</summary>
public sealed class LobbyScene : Scene
{
    /// <summary>The island is drawn a little larger than boards are.</summary>
    private const float Scale = 11.4f / BoardSpace.UnitLength;

    /// <summary>
    /// Measured in board units from the island's middle, not in cells. A later entry covers an
    /// earlier one where they overlap.
    /// </summary>
    private static readonly (string Name, float X, float Z, float Size)[] Scenery =
    [
        ("Pine", -24, 27, 1.1f), ("Tree", -12, 28, 1), ("Blossom", -28, 12, 1.1f), ("Pine", -29, 3, .9f), ("Pine", -3, 29, .95f), ("Tree", -27, 20, .8f),
        ("RoseBush", -28, -24, 1.1f), ("GoldBush", 26, 27, 1.1f),
    ];

    private static readonly (float X, float Z)[] Flowers = [(-22, -22), (-14, -28), (0, -29), (29, 0), (28, 14), (-29, 29), (23, 21), (-6, -27)];

    protected override void Build() => Draw(canvas => LobbySheet.Draw(canvas, DrawIsland));

    private static void DrawIsland(SKCanvas canvas)
    {
        DrawIslet(canvas, 470, 300, .32f, 30, [("Pine", -5, 6, 1.1f), ("Cottage", 0, 0, 1), ("Tree", 6, 2, 1)]);
        DrawIslet(canvas, 1468, 330, .3f, 28, [("Blossom", 5, 5, 1.1f), ("House", 0, -1, 1), ("Maple", -6, 0, 1)]);

        using (canvas.Placed(960, 560, Scale)) DrawHome(canvas);
        DrawHero(canvas, "Fennick", -13, -11, .76f, "faceHappy");
        DrawHero(canvas, "Pimsy", 12, 12, .78f, "", mirrored: true);
        DrawPodium(canvas);
    }

    private static void DrawHome(SKCanvas canvas)
    {
        var theme = IslandTheme.Meadow;
        new IslandGround(default, 66, 66, 15).Draw(canvas, theme);
        canvas.DrawPlaza(default, 23.4f);
        foreach (var (name, x, z, size) in Scenery) BoardThings.Get(name).Draw(canvas, new(x, 0, z), size);
        BoardThings.Get("FinancialCenter").Draw(canvas, new(-27.2f, 0, -11.5f), owner: Palette.Own, level: 2);
        BoardThings.Get("TacticCenter").Draw(canvas, new(11.5f, 0, 27.2f), owner: Palette.Own, level: 3);
        for (var i = 0; i < Flowers.Length; i++) canvas.DrawFlowers(new(Flowers[i].X, 0, Flowers[i].Z), theme, i);
    }

    private static void DrawPodium(SKCanvas canvas)
    {
        // The figure's feet go here, 2.9 above the podium's own point, so x and z have to stay
        // equal to those of the podium below.
        var top = new Vector3(5, 2.9f, -5);
        using (canvas.Placed(960, 560, Scale)) BoardThings.Get("Podium").Draw(canvas, new(5, 0, -5));
        var at = ScreenOf(top);
        canvas.Glow(at.X, at.Y - 190, 300, new(0xFFFFF6D0), .22f);
        DrawFigure(canvas, "Dicewright", at, 1.16f, "", false);
    }

    private static void DrawHero(SKCanvas canvas, string hero, float x, float z, float scale, string face, bool mirrored = false) =>
        DrawFigure(canvas, hero, ScreenOf(new(x, .5f, z)), scale, face, mirrored);

    private static void DrawFigure(SKCanvas canvas, string hero, SKPoint at, float scale, string face, bool mirrored)
    {
        // Drawn before the canvas is moved, so the shadow takes screen coordinates and is scaled
        // by hand.
        canvas.FillOval(at.X, at.Y, 78 * scale, 22 * scale, Palette.Ink.Opacity(.34f), 3);
        using var placed = canvas.Placed(at.X, at.Y, scale);
        // The origin lies at the feet by now, so the flip turns the figure on its spot instead of
        // moving it across the picture.
        if (mirrored) canvas.Scale(-1, 1);
        // A named face switches the normal one off and itself on, as faceHappy.active = 1, and
        // also turns the left arm by -100. An empty name gives the resting pose.
        var pose = face == "" ? FigurePose.Rest : FigurePose.Of(("face.active", 0), (face + ".active", 1), ("armLeft.rotation", -100));
        Figure.Get(hero).Draw(canvas, pose);
    }

    private static void DrawIslet(SKCanvas canvas, float x, float y, float scale, float size, (string Name, float X, float Z, float Size)[] things)
    {
        using var placed = canvas.Placed(x, y, scale);
        new IslandGround(default, size, size, 8, .8f) { Boldness = 2.6f }.Draw(canvas, IslandTheme.Meadow);
        foreach (var (name, left, far, height) in things) BoardThings.Get(name).Draw(canvas, new(left, 0, far), height);
    }

    /// <summary>
    /// Repeats the placing used for the home island and the podium. If 960, 560 or Scale changes in
    /// one place only, the figures slide off their spots.
    /// </summary>
    private static SKPoint ScreenOf(Vector3 place) => new(960 + BoardSpace.At(place).X * Scale, 560 + BoardSpace.At(place).Y * Scale);
}
