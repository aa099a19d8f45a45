using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>A small sheet that points at the thing it explains.</summary>
/// <param name="Pointer">Where along the edge its tip stands.</param>
/// <param name="Above">The sheet lies below the thing and points up.</param>
public sealed record TooltipPiece(float Width, float Height, float Pointer, bool Above = false) : KitPiece(Width, Height)
{
    private const float TipHeight = 22;
    private const float TipHalf = 18;
    private const float Radius = 20;

    public override void Draw(SKCanvas canvas)
    {
        var (foot, tip) = Above ? (2f, -TipHeight) : (Height - 2, Height + TipHeight);
        using var sheet = new SKPathBuilder();
        sheet.AddRoundRect(Area, Radius, Radius);
        using var box = sheet.Detach();
        // The foot stays off the round corners.
        var middle = Math.Clamp(Pointer, Radius + TipHalf, Math.Max(Radius + TipHalf, Width - Radius - TipHalf));
        using var pointer = CanvasShapes.Polygon(new(middle - TipHalf, foot), new(Pointer, tip), new(middle + TipHalf, foot));
        using var shape = box.Op(pointer, SKPathOp.Union);

        using (canvas.Placed(0, 8))
        {
            using var shadow = Paints.Fill(Palette.Ink.Opacity(.4f)).Blurred(8);
            canvas.DrawPath(shape, shadow);
        }
        canvas.OutlinePath(shape, Palette.Ink, 8);
        using (var face = Paints.Vertical(Area, Palette.Paper, new(0xFFFDEBCB))) canvas.DrawPath(shape, face);
    }
}
