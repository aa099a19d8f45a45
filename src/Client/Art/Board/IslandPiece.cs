using SkiaSharp;

namespace ZarnGame;

/// <summary>The island of a map; the board's middle lies in the middle of the picture.</summary>
public sealed record IslandPiece(float Width, float Height, string Map, IslandTheme Theme) : KitPiece(Width, Height)
{
    public override float Reach => 0;

    public override void Draw(SKCanvas canvas)
    {
        var plan = BoardPlan.OfMap(Map);
        var middle = BoardSpace.At(plan.Middle);
        using var placed = canvas.Placed(Width / 2 - middle.X, Height / 2 - middle.Y);
        canvas.DrawIsland(plan, Theme);
    }
}
