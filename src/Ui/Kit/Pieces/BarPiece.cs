using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>
/// A progress or life bar. A moving bar is cheapest as two pictures: the empty bar, and above it a full one
/// that is cut at the value.
/// </summary>
public sealed record BarPiece(float Width, float Height, SKColor Color, float Value = 1) : KitPiece(Width, Height)
{
    private static readonly SKColor TroughTop = new(0xFF1A1038);
    private static readonly SKColor TroughBottom = new(0xFF3A2A6C);
    private static readonly SKColor Depth = new(0xFF5A2FA0);

    /// <summary>Life bars have a mark at every tenth.</summary>
    public bool Ticks { get; init; }

    public override float Reach => 4;

    public override void Draw(SKCanvas canvas)
    {
        var radius = Height / 2;
        canvas.FillRound(Area.Grow(3), radius + 3, Palette.Ink);
        using (var trough = Paints.Vertical(Area, TroughTop, TroughBottom)) canvas.Round(Area, radius, trough);
        if (Value <= 0) return;

        // Even a small value shows a full round end.
        var fill = new SKRect(0, 0, Math.Max(Height, Width * Math.Min(Value, 1)), Height);
        using (canvas.Within(Area, radius))
        {
            using (var color = Paints.Vertical(fill, Color.Lighter(.28f), Color.Mix(Depth, .22f))) canvas.Round(fill, radius, color);
            canvas.FillRound(
                new(radius * .7f, Height * .16f, fill.Right - radius * .7f, Height * .38f), radius, Palette.White.Opacity(.42f));
            if (Ticks) DrawTicks(canvas);
        }
    }

    private void DrawTicks(SKCanvas canvas)
    {
        using var line = Paints.Line(Palette.Ink.Opacity(.38f), 2);
        for (var i = 1; i < 10; i++) canvas.DrawLine(Width * i / 10, 0, Width * i / 10, Height, line);
    }
}
