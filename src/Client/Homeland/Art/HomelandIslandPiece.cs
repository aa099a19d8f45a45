using System.Numerics;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>The floating island that carries all cells of a homeland. The board's middle is 850 above the picture's lower edge.</summary>
internal sealed record HomelandIslandPiece(IslandTheme Theme) : KitPiece(2600, 1620)
{
    private const string Board = "Homestead";
    private const float Radius = 120;

    /// <summary>Around the board's middle; the cells keep clear of its edges.</summary>
    private static readonly SKRect Lawn = new(-1284, -664, 1284, 596);

    private static readonly SKColor Dusk = new(0xFF4A2F7A);

    public override float Reach => 0;

    public override void Draw(SKCanvas canvas)
    {
        using var placed = canvas.Placed(Width / 2, Height - 850);
        SeededRandom random = new(7);
        DrawCliff(canvas, random);
        DrawLawn(canvas, random);
        for (var x = Lawn.Left + Radius; x < Lawn.Right - Radius; x += random.Next(42, 96))
        {
            var kinds = random.Next(3) == 0 ? Theme.Low : Theme.Tall;
            using var rim = canvas.Placed(x, Lawn.Top + random.Next(22, 46));
            BoardThings.Get(kinds[random.Next(kinds.Count)]).Draw(canvas, size: random.Next(80, 105) / 100f);
        }
    }

    private void DrawCliff(SKCanvas canvas, SeededRandom random)
    {
        DrawStratum(canvas, random, Theme.Rock, inset: 90, depth: 140, lump: 96);
        DrawStratum(canvas, random, Theme.Earth, inset: 18, depth: 92, lump: 64);
        for (var x = Lawn.Left + Radius; x < Lawn.Right - Radius; x += random.Next(70, 150))
            canvas.FillOval(x, Lawn.Bottom + random.Next(58, 82), random.Next(9, 20), 7, new SKColor(0xFFFFE3C0).Opacity(.4f));
        DrawStratum(canvas, random, Theme.Edge, inset: 0, depth: 30, lump: 21);
    }

    /// <summary>The lawn's shape moved down, with a row of lumps along its lower edge.</summary>
    private static void DrawStratum(SKCanvas canvas, SeededRandom random, SKColor color, float inset, float depth, float lump)
    {
        var body = new SKRect(Lawn.Left + inset, Lawn.Top, Lawn.Right - inset, Lawn.Bottom + depth);
        using var parts = new SKPathBuilder();
        parts.AddRoundRect(new SKRoundRect(body, Radius));
        for (var x = body.Left + Radius; x < body.Right - Radius; x += lump * 1.6f)
            parts.AddOval(Rects.Around(x, body.Bottom - 4, lump * 2.1f, Math.Min(lump * 1.6f, 52) * random.Next(70, 111) / 100));
        using var loose = parts.Detach();
        using var shape = loose.Simplify();
        canvas.OutlinePath(shape, Palette.Ink, 8);
        using var paint = Paints.Horizontal(body, color.Lighter(.08f), color.Mix(Dusk, .3f));
        canvas.DrawPath(shape, paint);
    }

    private void DrawLawn(SKCanvas canvas, SeededRandom random)
    {
        using (var turf = Paints.Between(new(Lawn.Left * .6f, Lawn.Top), new(Lawn.Right * .6f, Lawn.Bottom), [.. Theme.Turf])) canvas.Round(Lawn, Radius, turf);
        using var clip = canvas.Within(Lawn, Radius);
        using (var rim = Paints.Line(Theme.Turf[0].Lighter(.6f).Opacity(.85f), 8)) canvas.Round(Lawn, Radius, rim);

        var plan = BoardPlan.OfMap(Board);
        var middle = BoardSpace.At(plan.Middle);
        canvas.Translate(-middle.X, -middle.Y);
        using (canvas.OnGround(default))
        {
            using var light = Paints.Fill(Palette.White.Opacity(.11f));
            foreach (var (x, z) in HomelandGrid.Footprint(-13, -13, 34, 34).Where(static slot => (slot.X + slot.Y) % 2 == 0))
                canvas.DrawRect(Rects.Around(x * BoardSpace.CellSize, z * BoardSpace.CellSize, BoardSpace.CellSize), light);
        }
        foreach (var (x, y) in HomelandGrid.Footprint(-21, -21, 58, 58))
        {
            if (random.Next(16) == 0 && HomelandGrid.IsInTotalRange(x, y) && !HomelandGrid.IsInBattleSlot(x, y))
                canvas.DrawFlowers(new Vector3(x, 0, y) * FloorTilePiece.Side, Theme, random.Next(100));
        }
        canvas.DrawRoad(plan, Theme);
    }
}
