/*
 * Shows the sprite catalog as a contact sheet, one folder for each step. Build registers the
 * steps; each stores its folder in the shared field and then redraws the page, whose DrawFolder
 * callback reads that field.
 */
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>Every sprite of the game with its name, one folder a step.</summary>
public sealed class SpritesScene : Scene
{
    private const float Cell = 160;
    private const int Columns = 12;

    private string shown = "";

    protected override void Build()
    {
        var page = Draw(DrawFolder);
        // Cuts after the last slash, so "Sprite/CardUISprite/Nuke" gives "Sprite/CardUISprite/".
        foreach (var folder in GameSprites.Catalog.Recipes.Select(recipe => recipe.Name[..(recipe.Name.LastIndexOf('/') + 1)])
            .Distinct().Order(StringComparer.Ordinal))
        {
            Step(folder, () =>
            {
                shown = folder;
                page.Redraw();
            });
        }
    }

    private void DrawFolder(SKCanvas canvas)
    {
        canvas.DrawPiece(new PatternPiece(1920, 1080, new(0xFF5E66DC), new(0xFF6A55C6), new(0xFF3B2A7C)), 0, 0);
        canvas.DrawLineCentered(shown == "" ? "Page Down shows the next folder" : shown, 960, 40, TextStyles.Hud);
        // NamesIn matches by prefix, so a remaining slash marks a sprite of a deeper folder, which
        // has its own step.
        var names = GameSprites.Catalog.NamesIn(shown).Where(name => shown != "" && !name.Contains('/')).ToList();
        // Shrinks the cells until all names fit: 72 fit at full size, while 73 need about .92,
        // which gives 13 columns and 6 rows.
        var scale = 1f;
        while (CellsAt(scale) < names.Count) scale -= .02f;
        var columns = (int)(Columns / scale);
        for (var i = 0; i < names.Count; i++)
        {
            using var cell = canvas.Placed((i % columns + .5f) * 1920 / columns, 80 + (i / columns + .5f) * Cell * scale, scale);
            var sprite = GameSprites.Store.Get(shown + names[i]);
            // Capped at 1, so small sprites are not enlarged.
            var size = Math.Min(1, Math.Min(140 / sprite.Width, 120 / sprite.Height));
            using var picture = sprite.Read(false);
            canvas.DrawImage(picture, Rects.Around(0, -12, sprite.Width * size, sprite.Height * size), Engine.Brush.Smooth);
            canvas.DrawLineCentered(names[i], 0, 62, TextStyles.Hud with { Size = 17 }, Cell - 8);
        }
    }

    /// <summary>How many cells of that size the page has.</summary>
    private static int CellsAt(float scale) => (int)(Columns / scale) * (int)(1000 / (Cell * scale));
}
