using Engine;

namespace ZarnGame.Client;

/// <summary>
/// What the player sees while the game gets ready. A worker fetches or draws the picture while the window opens;
/// should that take longer, as at the very first start, the plain sky is seen until then.
/// </summary>
public sealed class StartPicture : Graphic
{
    private static readonly Lazy<Task<Texture>> Picture = new(() => Task.Run(() =>
    {
        GameFonts.Use();
        var texture = GameSprites.Get("Sprite/Start/Title").Texture;
        _ = texture.Image;
        return texture;
    }));

    private Texture? shown;

    protected override BrushUse BrushUse => BrushUse.OwnPaints;

    /// <summary>To be called as early as can be.</summary>
    public static Task<Texture> Prepare() => Picture.Value;

    protected override void OnCreated() => OnFrame();

    protected override void OnFrame()
    {
        if (shown != null || !Prepare().IsCompletedSuccessfully) return;
        shown = Prepare().GetAwaiter().GetResult();
        Redraw();
    }

    protected override void Draw(Brush brush)
    {
        if (shown == null)
        {
            using var sky = Backdrop.Dusk.Air(Area);
            brush.Canvas.DrawRect(Area, sky);
            return;
        }
        // Fills a screen of any shape; what doesn't fit is cut off at both sides.
        var scale = Math.Max(Area.Width / shown.Width, Area.Height / shown.Height);
        var area = Rects.Around(Area.MidX, Area.MidY, shown.Width * scale, shown.Height * scale);
        brush.DrawImage(shown, area);
    }
}
