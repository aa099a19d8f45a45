using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>A chest in any colours, or a part of it. All parts fill the same square, so they fit when they lie on each other.</summary>
public sealed record TreasurePiece(ChestKind Kind, TreasurePiece.Part Shown, float Size) : KitPiece(Size, Size)
{
    /// <summary>The lid with its outline and without the lock, in a square of 244.</summary>
    private const string LidArea = "M0,0H244V146H230Q190,154 153,155V109H91V155Q54,154 14,146H0Z";

    public enum Part
    {
        Closed,
        Open,
        Box,
        Lid,
        Left,
        Right,
    }

    public override float Reach => 0;

    public override void Draw(SKCanvas canvas)
    {
        using var restore = canvas.Placed(0, 0, Size / 244);
        // The box keeps a little of the lid, so that no seam shows between the two.
        if (Shown == Part.Box) canvas.ClipRect(new SKRect(0, 104, 244, 244));
        // An antialiased edge would let the ink under the colours through, as a line across the closed chest.
        if (Shown >= Part.Lid) canvas.ClipPath(SvgPaths.Get(LidArea), antialias: false);
        if (Shown >= Part.Left) canvas.ClipRect(Shown == Part.Left ? new SKRect(0, 0, 123, 244) : new SKRect(121, 0, 244, 244));
        new ChestPiece(Kind, Shown == Part.Open, 244).Draw(canvas);
    }
}
