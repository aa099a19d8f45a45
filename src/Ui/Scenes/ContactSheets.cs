/*
 * Runs scenes without a window, takes a small picture at each of their moments and lays these out
 * on numbered PNG sheets of up to sixteen cells. Write is the way in: Shoot gives it the captioned
 * pictures of one scene, which it cuts into pages that may mix scenes.
 */
using Engine;
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>Draws every step of some scenes small and side by side, for a person to look through.</summary>
public sealed class ContactSheets(string language, WindowShape shape)
{
    private const int Columns = 4;
    private const int Rows = 4;
    private const int CellWidth = 600;
    private const int CaptionHeight = 34;
    private const int Gap = 8;

    /// <summary>
    /// Multiplies first, so the whole-number division loses less than a pixel: 1920 x 1080 gives
    /// 337.
    /// </summary>
    private int CellHeight => CellWidth * WindowShape.Height / shape.Width;

    /// <returns>The files written, named after the title and numbered.</returns>
    public List<string> Write(IEnumerable<string> scenes, string folder, string title)
    {
        List<string> files = [];
        GameFonts.Use();
        var style = TextStyles.Hud with { Size = 22 };
        // Scenes run in parallel, but AsOrdered keeps the order of the names given. ToList
        // finishes them all before the first sheet is drawn, so every picture is in memory by
        // then.
        foreach (var page in scenes.AsParallel().AsOrdered().SelectMany(Shoot).Chunk(Columns * Rows).ToList())
        {
            var (width, height) = (CellWidth + Gap, CellHeight + CaptionHeight + Gap);
            // The row count is rounded up: five pictures make (5 + 3) / 4 = 2 rows.
            using var sheet = PictureFile.Draw(Columns * width + Gap, (page.Length + Columns - 1) / Columns * height + Gap, canvas =>
            {
                canvas.Clear(Palette.Night7);
                foreach (var (i, (caption, png)) in page.Index())
                {
                    var (left, top) = (Gap + i % Columns * width, Gap + i / Columns * height);
                    using var picture = SKImage.FromEncodedData(png);
                    canvas.DrawImage(picture, SKRect.Create(left, top, CellWidth, CellHeight), Brush.Smooth);
                    canvas.DrawLineCentered(caption, left + CellWidth / 2f, top + CellHeight + CaptionHeight / 2f, style, CellWidth);
                }
            });
            files.Add(Path.Combine(folder, $"{title}-{files.Count + 1:00}.png"));
            PictureFile.Save(files[^1], sheet);
        }
        return files;
    }

    private List<(string Caption, byte[] Png)> Shoot(string scene)
    {
        using var run = new SceneRun(SceneCommands.Find(scene), language, shape);
        run.Host.FailsOnErrors = false;
        // The list is filled here because a lazy sequence would go on after the run is disposed.
        return [.. run.Moments().Select(step => (step == SceneRun.Opened ? scene : $"{scene}: {step}", Picture(run.Host.World)))];
    }

    private byte[] Picture(World world)
    {
        var picture = world.System<DrawingSystem>().Capture(CellWidth, CellHeight);
        var png = picture.ToPng();
        picture.DestroyNow();
        return png;
    }
}
