/*
 * Draws two kinds of pages, 1920 by 1080: a grid of heroes on stands with their names, and a table
 * of one hero's clips, a row for each clip and a column for each frame. Figures are built anew
 * here instead of coming from the shared ones of Figure.Get.
 */
using SkiaSharp;

namespace ZarnGame;

/// <summary>Heroes on pages, to judge them side by side.</summary>
public static class HeroSheet
{
    /// <summary>
    /// Heroes in each row. Their sum, 22, is also the most that the page shows; further names are
    /// left out.
    /// </summary>
    private static readonly int[] Rows = [8, 7, 7];

    /// <summary>Every hero in everyday looks.</summary>
    public static void DrawAll(SKCanvas canvas)
    {
        using (var air = Backdrop.Dusk.Air(Rects.At(0, 0, 1920, 1080))) canvas.DrawRect(Rects.At(0, 0, 1920, 1080), air);
        canvas.Glow(960, 520, 1100, new(0xFFCFC4FF), .5f);
        var heroes = FigureArt.Shared.Names.Take(Rows.Sum()).ToList();
        var next = 0;
        for (var row = 0; row < Rows.Length; row++)
        {
            for (var column = 0; column < Rows[row] && next < heroes.Count; column++)
            {
                // Centres each row on x 960. Eight heroes begin at 960 - 3.5 * 236 = 134, seven at
                // 252; dividing by 2f keeps the half.
                var (x, y) = (960 + (column - (Rows[row] - 1) / 2f) * 236, 292 + row * 352);
                DrawStand(canvas, x, y);
                DrawHero(canvas, heroes[next], x, y + 2, .8f);
                canvas.DrawLine(heroes[next], x, y + 57, TextStyles.Hud with { Weight = 700, Size = 24 }, TextAnchor.Middle);
                next++;
            }
        }
    }

    public static void DrawCharacters(SKCanvas canvas)
    {
        DrawAll(canvas);
    }

    /// <summary>All movements of one hero, each in frames of equal distance.</summary>
    public static void DrawMoves(SKCanvas canvas, string hero)
    {
        const int Frames = 10;
        canvas.DrawPiece(new PatternPiece(1920, 1080, new(0xFF5E66DC), new(0xFF6A55C6), new(0xFF3B2A7C)), 0, 0);
        // Assembling is the slow part, so one figure serves all frames; only the pose changes.
        var figure = new Figure(FigureArt.Shared.Find(hero)!);
        for (var row = 0; row < FigureClips.All.Count; row++)
        {
            var clip = FigureClips.All[row];
            // Six rows fit on the page, the last at y 1048; a seventh would lie below it at 1224.
            var y = 168 + row * 176;
            canvas.DrawLine(clip.Name, 30, y - 40, TextStyles.Hud);
            canvas.DrawLine($"{clip.Length} s", 30, y - 10, TextStyles.Hud with { Size = 20, Color = Palette.Mist });
            for (var frame = 0; frame < Frames; frame++)
            {
                // Ten frames run from x 240 to 1824. A clip of .9 s that ends advances by .1 s up
                // to .9; one that loops advances by .09 s up to .81.
                var x = 240 + frame * 176;
                canvas.FillOval(x, y, 40, 10, Palette.Ink.Opacity(.34f), 3);
                using var placed = canvas.Placed(x, y, .45f);
                // The last frame of a loop is its first.
                figure.Draw(canvas, FigurePose.At(clip, clip.Length * frame / (clip.Loop ? Frames : Frames - 1)));
            }
        }
    }

    private static void DrawHero(SKCanvas canvas, string name, float x, float y, float scale, FigureView view = FigureView.Front)
    {
        // The shadow is drawn before the canvas is scaled, so its radii take the scale themselves.
        canvas.FillOval(x, y, 78 * scale, 22 * scale, Palette.Ink.Opacity(.34f), 3);
        using var placed = canvas.Placed(x, y, scale);
        new Figure(FigureArt.Shared.Find(name)!, view).Draw(canvas);
    }

    private static void DrawStand(SKCanvas canvas, float x, float y)
    {
        using var flat = canvas.Placed(x, y);
        // Flattens the circles into ovals: radius 76 becomes 30.4 high. The dark one lies 9 * .4 =
        // 3.6 lower than the top and shows as its rim.
        canvas.Scale(1, .4f);
        canvas.FillCircle(0, 7, 76, Palette.Ink);
        using var top = Paints.Vertical(Rects.At(-72, -80, 144, 154), new(0xFFF3ECFF), new(0xFFB79BE8));
        canvas.DrawCircle(0, -2, 71, top);
    }
}
