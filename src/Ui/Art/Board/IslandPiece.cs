using System.Numerics;
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>The island of a map; the board's middle lies in the middle of the picture.</summary>
public sealed record IslandPiece(float Width, float Height, string Map, IslandTheme Theme) : KitPiece(Width, Height)
{
    /// <summary>1 is the size under a board.</summary>
    public float Size { get; init; } = 1;

    /// <summary>For small pictures of the whole board. In battles slots are things of their own.</summary>
    public bool HasSlots { get; init; }

    public override float Reach => 0;

    public override void Draw(SKCanvas canvas)
    {
        var plan = BoardPlan.OfMap(Map);
        var middle = BoardSpace.At(plan.Middle);
        using var placed = canvas.Placed(Width / 2, Height / 2, Size);
        canvas.Translate(-middle.X, -middle.Y);
        canvas.DrawIsland(plan, Theme);
        if (!HasSlots) return;
        foreach (var (x, z) in plan.Slots.OrderBy(slot => slot.X - slot.Z))
        {
            var slot = SheetDrawing.PieceOf("Texture/Tile/" + plan.TextureAt(x, z)) as SlotPiece ?? throw new InvalidOperationException("tiles are slots");
            var at = BoardSpace.At(new Vector3(x, 0, z) * BoardSpace.CellSize);
            canvas.DrawPiece(slot, at.X - slot.Width / 2, at.Y - slot.Height + slot.Foot);
        }
    }
}
