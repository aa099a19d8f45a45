using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>A light field with a thin edge that holds one fact on paper: an attribute and its value.</summary>
public sealed record FieldPiece(float Width, float Height = 62) : KitPiece(Width, Height)
{
    private const float Radius = 18;

    public override float Reach => 2;

    public override float? Seam => Radius + 2;

    public override void Draw(SKCanvas canvas)
    {
        canvas.FillRound(Area, Radius, new(0xFFFFFDF6));
        using var edge = Paints.Line(new(0xFFEBD0A0), 2.5f);
        canvas.Round(Area, Radius, edge);
    }
}
