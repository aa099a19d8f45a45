using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>A chest that stands on the lower edge of its square.</summary>
public sealed record ChestPiece(ChestKind Kind, bool Open, float Size) : KitPiece(Size, Size)
{
    // A chest at scale 1, outline included: 234 wide, from 164 (open: 186) above its origin to 52 below.
    private const float FullWidth = 244;
    private const float Below = 54;

    public override float Reach => 0;

    public override void Draw(SKCanvas canvas)
    {
        var scale = Size / FullWidth;
        canvas.DrawChest(Kind, Size / 2, Size - Below * scale, scale, Open);
    }
}
