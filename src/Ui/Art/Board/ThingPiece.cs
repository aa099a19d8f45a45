using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>A thing of the board as a picture of its own.</summary>
/// <param name="Foot">How far its place on the ground lies above the picture's lower edge.</param>
public sealed record ThingPiece(float Width, float Height, float Foot, string Thing, SKColor Owner, int Level) : KitPiece(Width, Height)
{
    /// <summary>1 is the size on the board.</summary>
    public float Size { get; init; } = 1;

    public override float Reach => 0;

    public override void Draw(SKCanvas canvas)
    {
        using var placed = canvas.Placed(Width / 2, Height - Foot);
        BoardThings.Get(Thing).Draw(canvas, default, Size, Owner, Level);
    }
}
