/*
 * Shows a floor as an icon by drawing a slab a little wider than two tiles and laying the given
 * tile on its top face four times.
 */
using System.Numerics;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>A floor's icon: four tiles on a slab.</summary>
internal sealed record FloorSamplePiece(FloorTilePiece Tile) : KitPiece(180, 180)
{
    private const float Thickness = 1.6f;

    public override float Reach => 0;

    public override void Draw(SKCanvas canvas)
    {
        const float Side = FloorTilePiece.Side;
        using var placed = canvas.Placed(Width / 2, Height * .54f);
        SolidGroup slab = new();
        slab.Box(default, new(2 * Side + .3f, Thickness, 2 * Side + .3f), Tile.Tint.Darker(.1f), radius: .2f);
        slab.Draw(canvas, outline: 4.5f);
        // Cells 0 and 1 become minus and plus half a side, so the four tiles meet in the slab's
        // middle.
        foreach (var (x, z) in HomelandGrid.Footprint(0, 0, 2, 2)) Tile.DrawAt(canvas, new Vector3((x - .5f) * Side, Thickness, (z - .5f) * Side));
    }
}
