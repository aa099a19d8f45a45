/*
 * Paints whole pages of 1920 by 1080 onto a canvas that the caller owns, and keeps no state of its
 * own. DrawAll and DrawOtherLooks split one list of names at the same count and leave the layout
 * to DrawRows, while DrawCharacters and DrawMoves set their own places. The backdrop covers the
 * page, so it has to come first; stands, shadows and figures follow from back to front. A hero's
 * place is the middle of its shadow, and the canvas is moved and scaled only within a using, which
 * puts it back for the next drawing.
 */
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>Heroes on pages, to judge them side by side.</summary>
public static class HeroSheet
{
    /// <summary>
    /// Splits the list of names: the first 22 go to DrawAll and the rest to DrawOtherLooks, so the
    /// list must have the heroes before their other looks. DrawAll's rows of 8, 7 and 7 add up to
    /// the same 22 and have to change together with it.
    /// </summary>
    private const int Heroes = 22;

    /// <summary>
    /// They stand from left to right in this order, and DrawCharacters is laid out for eight. The
    /// poses count for the front views only, as the back views take just the names. A pose that
    /// switches another face on also switches the usual one off, as Fennick's does.
    /// </summary>
    private static readonly (string Name, string Role, FigurePose Pose)[] Characters =
    [
        ("SamuraiDorin", "first strike", FigurePose.Of(("armRight.rotation", -12), ("armLeft.rotation", -10))),
        ("LadyVostra", "vampire countess", FigurePose.Rest),
        ("Sorrel", "herb mage", FigurePose.Of(("armRight.rotation", -10), ("armLeft.rotation", -6), ("head.rotation", -2))),
        ("Dicewright", "gambler", FigurePose.Of(("armRight.rotation", 12), ("armLeft.rotation", -20), ("figure.rotation", 1.5f))),
        ("OldFarrow", "spirit farmer", FigurePose.Rest),
        ("Fennick", "striker", FigurePose.Of(
            ("armRight.rotation", 18), ("armLeft.rotation", -104), ("armLeft.order", 12),
                ("figure.rotation", -3), ("faceHappy.active", 1), ("face.active", 0))),
        ("Tobrick", "driver", FigurePose.Rest),
        ("Pimsy", "bomb tinkerer", FigurePose.Of(("armLeft.rotation", -20), ("head.rotation", 3))),
    ];

    /// <summary>
    /// The seconds pick one telling moment of each clip; the clip's name is also the caption.
    /// </summary>
    private static readonly (string Clip, float Time)[] Poses = [("idle", 0), ("walk", 0), ("cast", .2f), ("hurt", .1f), ("cheer", .3f)];

    /// <summary>Every hero in everyday looks.</summary>
    public static void DrawAll(SKCanvas canvas) => DrawRows(canvas, [.. FigureArt.Shared.Names.Take(Heroes)], [8, 7, 7], .8f, 292);

    /// <summary>What heroes can change into.</summary>
    public static void DrawOtherLooks(SKCanvas canvas) => DrawRows(canvas, [.. FigureArt.Shared.Names.Skip(Heroes)], [5, 5], 1.1f, 462);

    private static void DrawRows(SKCanvas canvas, string[] heroes, int[] rows, float scale, float top)
    {
        using (var air = Backdrop.Dusk.Air(Rects.At(0, 0, 1920, 1080))) canvas.DrawRect(Rects.At(0, 0, 1920, 1080), air);
        canvas.Glow(960, 520, 1100, new(0xFFCFC4FF), .5f);
        var next = 0;
        for (var row = 0; row < rows.Length; row++)
        {
            // Stops early when the heroes run out, so the last row may stay short; it would then
            // still be centred as if it were full. Names beyond the sum of the rows are not drawn.
            for (var column = 0; column < rows[row] && next < heroes.Length; column++)
            {
                // Each row is centred on 960. At scale .8 the step is 236, so 8 heroes stand from
                // 134 to 1786, and a row of 7 begins at 252, in the gaps of the row above.
                // Dividing by 2f keeps the half step that whole numbers would drop.
                var (x, y) = (960 + (column - (rows[row] - 1) / 2f) * 295 * scale, top + row * 440 * scale);
                DrawStand(canvas, x, y, scale * 1.25f);
                DrawHero(canvas, heroes[next], x, y + 2, scale);
                canvas.DrawLine(NameOf(heroes[next]), x, y + 71 * scale, TextStyles.Hud with { Weight = 700, Size = 24 }, TextAnchor.Middle);
                next++;
            }
        }
    }

    /// <summary>Some heroes large, from behind and in poses.</summary>
    public static void DrawCharacters(SKCanvas canvas)
    {
        DrawHills(canvas);
        canvas.DrawLine("One body, many heroes", 960, 66, TextStyles.Title with { Size = 50, BottomColor = new(0xFFFFE9A8) }, TextAnchor.Middle);
        for (var i = 0; i < Characters.Length; i++)
        {
            var (name, role, pose) = Characters[i];
            // The row follows the curve of the hill: for i = 0 the square is 1 and y is 568, for i
            // = 3 it is 1/49 and y is about 529. 3.5 is the middle of the places 0 to 7.
            var (x, y) = (136 + i * 236, 528 + MathF.Pow((i - 3.5f) / 3.5f, 2) * 40);
            DrawStand(canvas, x, y, 1.3f);
            DrawHero(canvas, name, x, y, 1, pose);
            canvas.DrawLine(NameOf(name), x, y + 70, TextStyles.Hud with { Weight = 700, Size = 28 }, TextAnchor.Middle);
            canvas.DrawLine(role, x, y + 97, TextStyles.Label with { Size = 20, Color = new(0xFF1E5A50) }, TextAnchor.Middle);
        }

        canvas.DrawPiece(new NightPiece(1090, 356, 34), 24, 700);
        canvas.DrawLine("Back views", 56, 748, TextStyles.Hud with { Weight = 700, Size = 30 });
        for (var i = 0; i < Characters.Length; i++) DrawHero(canvas, Characters[i].Name, 100 + i * 131, 1024, .66f, view: FigureView.Back);

        canvas.DrawPiece(new NightPiece(758, 356, 34), 1138, 700);
        canvas.DrawLine("Poses: the same parts, turned", 1170, 748, TextStyles.Hud with { Weight = 700, Size = 30 });
        for (var i = 0; i < Poses.Length; i++)
        {
            var x = 1222 + i * 148;
            DrawHero(canvas, "Fennick", x, 996, .64f, FigurePose.At(Poses[i].Clip, Poses[i].Time));
            canvas.DrawLine(Poses[i].Clip, x, 1038, TextStyles.Hud with { Size = 24, Color = Palette.Mist }, TextAnchor.Middle);
        }
    }

    private static void DrawHills(SKCanvas canvas)
    {
        Backdrop.Dusk.Draw(canvas, Rects.At(0, 0, 1920, 1080));
        var hill = SvgPaths.Get("M0,560Q960,470 1920,560L1920,1100L0,1100Z");
        // The grass is painted after the outline and hides what lies inside the hill. The path
        // goes down to 1100, so its lower edge stays below the page.
        canvas.OutlinePath(hill, Palette.Ink, 8);
        using (var grass = Paints.Vertical(Rects.At(0, 500, 1920, 300), new(0xFFA5E88F), new(0xFF55B98C))) canvas.DrawPath(hill, grass);
        canvas.OutlinePath(SvgPaths.Get("M0,564Q960,474 1920,564"), new SKColor(0xFFECFFC8).Opacity(.9f), 6);
    }

    /// <summary>All movements of one hero, each in frames of equal distance.</summary>
    public static void DrawMoves(SKCanvas canvas, string hero)
    {
        // A loop is divided by 10, so its last frame stops a tenth before the end, which would
        // repeat the start. Other clips are divided by 9 to show their very end: with 1.8 s, a
        // loop ends at 1.62 and another clip at 1.8.
        const int Frames = 10;
        canvas.DrawPiece(new PatternPiece(1920, 1080, new(0xFF5E66DC), new(0xFF6A55C6), new(0xFF3B2A7C)), 0, 0);
        var figure = Figure.Get(hero);
        for (var row = 0; row < FigureClips.All.Count; row++)
        {
            var clip = FigureClips.All[row];
            // The sixth row stands at 168 + 5 * 176 = 1048; a seventh would be below the page.
            var y = 168 + row * 176;
            canvas.DrawLine(clip.Name, 30, y - 40, TextStyles.Hud);
            canvas.DrawLine($"{clip.Length} s", 30, y - 10, TextStyles.Hud with { Size = 20, Color = Palette.Mist });
            for (var frame = 0; frame < Frames; frame++)
            {
                var x = 240 + frame * 176;
                canvas.FillOval(x, y, 40, 10, Palette.Ink.Opacity(.34f), 3);
                using var placed = canvas.Placed(x, y, .45f);
                // The last frame of a loop is its first.
                figure.Draw(canvas, FigurePose.At(clip, clip.Length * frame / (clip.Loop ? Frames : Frames - 1)));
            }
        }
    }

    /// <summary>"OldFarrow" is called Old Farrow.</summary>
    private static string NameOf(string hero) =>
        string.Concat(hero.Select((letter, place) => letter == '_' ? "," : place > 0 && char.IsUpper(letter) ? $" {letter}" : $"{letter}"));

    private static void DrawHero(
        SKCanvas canvas, string name, float x, float y, float scale, FigurePose? pose = null, FigureView view = FigureView.Front)
    {
        canvas.FillOval(x, y, 78 * scale, 22 * scale, Palette.Ink.Opacity(.34f), 3);
        // The shadow is painted before the canvas is scaled, which is why its radii are multiplied
        // by the scale themselves.
        using var placed = canvas.Placed(x, y, scale);
        Figure.Get(name, view).Draw(canvas, pose);
    }

    private static void DrawStand(SKCanvas canvas, float x, float y, float scale = 1)
    {
        using var flat = canvas.Placed(x, y, scale);
        canvas.Scale(1, .4f);
        // Three discs, squashed to ellipses, make a thick plate. Their front edges lie at 83, 75
        // and 67, which leaves an outline and a side of 8 each, or 3.2 once flattened. The order
        // matters, as each disc covers most of the one before.
        canvas.FillCircle(0, 7, 76, Palette.Ink);
        canvas.FillCircle(0, 4, 71, new(0xFF8A74D8));
        using var top = Paints.Vertical(Rects.At(-72, -80, 144, 154), new(0xFFF3ECFF), new(0xFFB79BE8));
        canvas.DrawCircle(0, -4, 71, top);
    }
}
