/*
 * Paints the island from the ground up: land, plaza, scenery, the two buildings, flowers and last
 * the podium, so that later things cover earlier ones where they overlap. Positions are X and Z in
 * board units around the plaza's centre, and the placement made at the start of Draw turns them
 * into places on the piece.
 */
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>The lobby's island with its plaza and podium. The plaza's centre is 330 below the upper edge.</summary>
public sealed record HomeIslandPiece() : KitPiece(1040, 760)
{
    /// <summary>The island is drawn a little larger than boards are.</summary>
    private const float Scale = 11.4f / BoardSpace.UnitLength;

    private static readonly IReadOnlyList<(string Name, float X, float Z, float Size)> Scenery =
    [
        ("Pine", -24, 27, 1.1f), ("Tree", -12, 28, 1), ("Blossom", -28, 12, 1.1f), ("Pine", -29, 3, .9f), ("Pine", -3, 29, .95f), ("Tree", -27, 20, .8f),
        ("RoseBush", -28, -24, 1.1f), ("GoldBush", 26, 27, 1.1f),
    ];

    private static readonly IReadOnlyList<(float X, float Z)> Flowers = [(-22, -22), (-14, -28), (0, -29), (29, 0), (28, 14), (-29, 29), (23, 21), (-6, -27)];

    public override float Reach => 0;

    public override void Draw(SKCanvas canvas)
    {
        // Puts the origin at 520 from the left, half of the width of 1040, and 330 from the top;
        // it holds until the method ends.
        using var placed = canvas.Placed(Width / 2, 330, Scale);
        var theme = IslandTheme.Meadow;
        new IslandGround(default, 66, 66, 15).Draw(canvas, theme);
        canvas.DrawPlaza(default, 23.4f);
        foreach (var (name, x, z, size) in Scenery) BoardThings.Get(name).Draw(canvas, new(x, 0, z), size);
        BoardThings.Get("FinancialCenter").Draw(canvas, new(-27.2f, 0, -11.5f), owner: Palette.Own, level: 2);
        BoardThings.Get("TacticCenter").Draw(canvas, new(11.5f, 0, 27.2f), owner: Palette.Own, level: 3);
        foreach (var (index, (x, z)) in Flowers.Index()) canvas.DrawFlowers(new(x, 0, z), theme, index);
        BoardThings.Get("Podium").Draw(canvas, new(5, 0, -5));
    }
}
