using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>
/// A tab over a panel's upper edge. The open one comes after the panel: it takes the panel's colour and covers its
/// outline. Closed ones end at that outline.
/// </summary>
/// <param name="Height">From the tab's top to the panel's top edge; an open tab stands a little higher.</param>
public sealed record TabPiece(float Width, float Height, bool Open = false) : KitPiece(Width, Height)
{
    private const float Radius = 20;
    private const float PanelOutline = 4;
    private static readonly SKColor ClosedTop = new(0xFF8A74D8);
    private static readonly SKColor ClosedBottom = new(0xFF5B45AC);

    /// <summary>The panel's colour at its top edge.</summary>
    public SKColor PanelColor { get; init; } = Palette.Paper;

    /// <summary>How far an open tab rises above the closed ones.</summary>
    public const float Rise = 8;

    public override void Draw(SKCanvas canvas)
    {
        var top = Open ? -Rise : 0;
        // The tab runs on behind the panel; only what stands above its edge shows.
        using (new SKAutoCanvasRestore(canvas, true))
        {
            canvas.ClipRect(new(-Reach, -Reach, Width + Reach, Open ? Height : Height - PanelOutline));
            var body = new SKRect(0, top, Width, Height + 2 * Radius);
            canvas.FillRound(body.Grow(4), Radius + 4, Palette.Ink);
            using var face = Paints.Vertical(
                new(0, top, Width, Height), Open ? Palette.Paper : ClosedTop, Open ? PanelColor : ClosedBottom);
            canvas.Round(body, Radius, face);
            canvas.LightEdge(body, Radius, 3, Palette.White, Open ? 1 : .45f, 0, 40);
        }
        if (!Open) return;
        // Opens the panel's outline below the tab.
        using var joint = Paints.Fill(PanelColor);
        canvas.DrawRect(new(0, Height - 2, Width, Height + 8), joint);
    }
}
