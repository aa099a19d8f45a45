using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>
/// A card without its texts. Name, level and cost stand at <see cref="NameArea"/> and <see cref="CostCenter"/>,
/// so that one baked picture serves every language and level.
/// </summary>
public sealed record CardPiece(CardFrame Frame, CardArt Art) : KitPiece(CardWidth, CardHeight)
{
    public const float CardWidth = 240;
    public const float CardHeight = 336;

    private const float Radius = 22;
    private static readonly SKRect Window = Rects.At(16, 16, 208, 206);
    private static readonly SKPoint Medal = new(120, 226);

    /// <summary>The paper for name and level.</summary>
    public static readonly SKRect NameArea = Rects.At(16, 232, 208, 84);

    /// <summary>The middle of the mana crystal.</summary>
    public static readonly SKPoint CostCenter = new(20, 22);

    /// <summary>Heroes cost no mana and have no crystal.</summary>
    public bool HasCost { get; init; } = true;

    /// <summary>A golden glow around the card that was chosen or won.</summary>
    public bool Glowing { get; init; }

    public override float Reach => Glowing ? 60 : 44;

    public override void Draw(SKCanvas canvas)
    {
        if (Glowing) DrawGlow(canvas);
        canvas.SoftShadow(Area.Move(0, 12), 24, Palette.Ink.Opacity(.45f), 10);
        DrawFrame(canvas, Frame);
        Art.Draw(canvas, Window, 14);
        Art.Family.DrawMedal(canvas, Medal.X, Medal.Y, 20, Frame.Light);
        if (HasCost) canvas.DrawCurrency(Currency.Mana, CostCenter.X, CostCenter.Y, 62);
        if (Frame == CardFrame.Legendary) canvas.DrawToy("crown", Area.MidX, -4, 64, ToyLook.Small);
    }

    private void DrawGlow(SKCanvas canvas)
    {
        canvas.SoftShadow(Area.Grow(10), 30, new SKColor(0xFFFFF0A0).Opacity(.95f), 16);
        using var line = Paints.Line(new(0xFFFFE873), 9);
        canvas.Round(Area.Grow(7), 31, line);
    }

    /// <summary>The frame with its name plate and an empty window.</summary>
    internal static void DrawFrame(SKCanvas canvas, CardFrame frame)
    {
        var area = Rects.At(0, 0, CardWidth, CardHeight);
        canvas.FillRound(area.Grow(6), Radius + 6, Palette.Ink);
        canvas.FillRound(area, Radius, frame.Lip);
        var face = area.Above(8);
        using (var metal = frame.Paint(face)) canvas.Round(face, Radius, metal);
        using (canvas.Within(face, Radius))
        {
            using var gleam = CanvasShapes.Polygon(new(0, 108), new(0, 0), new(150, 0));
            canvas.FillPath(gleam, Palette.White.Opacity(.22f));
            using var edge = Paints.Line(Palette.White.Opacity(.72f), 5);
            canvas.Round(face, Radius, edge);
        }
        canvas.FillRound(Window.Grow(4), 18, Palette.Ink);
        canvas.FillRound(NameArea.Grow(4), 16, Palette.Ink);
        using var paper = Paints.Vertical(NameArea, new(0xFFFFFCF2), new(0xFFFBE6BF));
        canvas.Round(NameArea, 12, paper);
    }
}
