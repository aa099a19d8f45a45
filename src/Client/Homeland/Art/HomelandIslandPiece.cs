using System.Numerics;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>The floating island that carries all cells of a homeland. The board's middle is 850 above the picture's lower edge.</summary>
internal sealed record HomelandIslandPiece(IslandTheme Theme) : KitPiece(2680, 1620)
{
    private const string Board = "Homestead";

    /// <summary>The far edge as it is seen: its straight part, and its height above the board's middle.</summary>
    private const float FarEdge = 661;
    private const float HalfFarEdge = 960;

    public override float Reach => 0;

    public override void Draw(SKCanvas canvas)
    {
        using var placed = canvas.Placed(Width / 2, Height - 850);
        SeededRandom random = new(7);
        var plan = BoardPlan.OfMap(Board);
        var middle = BoardSpace.At(plan.Middle);
        canvas.Translate(-middle.X, -middle.Y);

        // Its corners are as round as the outermost cells allow.
        new IslandGround(plan.Middle + new Vector3(-2.5f, 0, 2.5f), 232, 193, 30, Thickness: 1.25f) { IsTurned = true, Taper = .13f }.Draw(canvas, Theme);
        for (var x = -HalfFarEdge; x < HalfFarEdge; x += random.Next(42, 96))
        {
            var kinds = random.Next(3) == 0 ? Theme.Low : Theme.Tall;
            using var rim = canvas.Placed(middle.X + x, middle.Y - FarEdge + random.Next(22, 46));
            BoardThings.Get(kinds[random.Next(kinds.Count)]).Draw(canvas, size: random.Next(80, 105) / 100f);
        }
        foreach (var (x, y) in HomelandGrid.Footprint(-21, -21, 58, 58))
        {
            if (random.Next(16) == 0 && HomelandGrid.IsInTotalRange(x, y) && !HomelandGrid.IsInBattleSlot(x, y))
                canvas.DrawFlowers(new Vector3(x, 0, y) * FloorTilePiece.Side, Theme, random.Next(100));
        }
        canvas.DrawRoad(plan, Theme);
    }
}
