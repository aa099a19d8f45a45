/*
 * Draws one floor cell, either alone as a sprite through Draw or at a place on a larger drawing
 * through DrawAt. DrawAt lays the canvas on the ground, clips it to the cell and paints a base
 * colour, over which DrawPattern puts the pattern. Patterns may draw past the cell, since the clip
 * cuts them there. Lay serves the three patterns made of blocks.
 */
using System.Numerics;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>One cell of a floor. Its pattern continues in the neighbouring cells.</summary>
internal sealed record FloorTilePiece(FloorPattern Pattern, SKColor Tint) : KitPiece(88, 52)
{
    /// <summary>
    /// The points of Scatter and the path of the waves are fixed numbers within the cell, so they
    /// don't follow a change of this length.
    /// </summary>
    public const float Side = BattleDisplayUtilities.HOMESLOT_DISTANCE;

    /// <summary>Tiles overlap a little, so that no ground shows between them.</summary>
    private const float Overlap = .08f;

    private static readonly IReadOnlyList<SKPoint> Scatter = [new(.9f, 1), new(3.2f, .7f), new(2.1f, 2.5f), new(4.2f, 2.7f), new(.8f, 3.7f), new(3, 4.2f)];

    public override float Reach => 0;

    public override void Draw(SKCanvas canvas)
    {
        using var placed = canvas.Placed(Width / 2, Height / 2);
        DrawAt(canvas, default);
    }

    public void DrawAt(SKCanvas canvas, Vector3 middle)
    {
        using var ground = canvas.OnGround(middle);
        // Moves the origin from the cell's middle to its corner, so that patterns count from 0 to
        // Side.
        canvas.Translate(-Side / 2, -Side / 2);
        var cell = Rects.At(0, 0, Side, Side);
        // Marks return before the clip and the pattern, and are inset by .2, which leaves a gap
        // between neighbouring marks.
        if (Pattern == FloorPattern.Mark)
        {
            canvas.FillRound(cell.Grow(-.2f), .8f, Tint);
            return;
        }
        canvas.ClipRect(cell.Grow(Overlap), antialias: true);
        var hasJoints = Pattern is FloorPattern.Cobbles or FloorPattern.Planks or FloorPattern.Bricks;
        // Blocks are laid with gaps, through which this darker base shows as joints. The other
        // patterns lie on the plain tint.
        canvas.FillRound(cell.Grow(1), 0, hasJoints ? Tint.Darker(.24f) : Tint);
        DrawPattern(canvas);
    }

    private void DrawPattern(SKCanvas canvas)
    {
        const float Half = Side / 2;
        switch (Pattern)
        {
            case FloorPattern.Cobbles:
                Lay(canvas, length: Half, rows: 2, radius: .8f);
                break;
            case FloorPattern.Bricks:
                Lay(canvas, length: Half, rows: 4, radius: .2f);
                break;
            case FloorPattern.Planks:
                Lay(canvas, length: Side, rows: 3, radius: .1f);
                break;
            case FloorPattern.Chequer:
                // Two squares on one diagonal; the other two quarters keep the base tint.
                foreach (var corner in (float[])[0, Half]) canvas.FillRound(Rects.At(corner, corner, Half, Half), 0, Tint.Lighter(.82f));
                break;
            case FloorPattern.Lawn:
                // Starts 1 before the cell and ends 1 after it, so the band's ends are clipped
                // away and it runs on into the next cell.
                canvas.FillRound(Rects.At(-1, Side / 4, Side + 2, Half), 0, Tint.Lighter(.18f));
                break;
            case FloorPattern.Sand:
                foreach (var (index, at) in Scatter.Index()) canvas.FillCircle(at.X, at.Y, .15f, index % 2 == 0 ? Tint.Darker(.14f) : Palette.White);
                break;
            case FloorPattern.Waves:
                using (var crest = Paints.Line(Tint.Lighter(.6f), .24f)) canvas.DrawPath(SvgPaths.Get("M.5,1.7q.8,0,.8,.8q.8,0,.8,.8M3,.9q.9,0,.9,.9"), crest);
                break;
            case FloorPattern.Sprinkles:
                SKColor[] colors = [Palette.White, Palette.Gold, Palette.Mana];
                foreach (var (index, at) in Scatter.Index())
                {
                    using var sugar = Paints.Line(colors[index % colors.Length], .32f);
                    canvas.DrawLine(at, CanvasShapes.OnCircle(at, .5f, index * 2), sugar);
                }
                break;
        }
    }

    /// <summary>Rows of blocks, every other one moved by half a block. A block that the cell's edge cuts has one colour on both sides.</summary>
    private void Lay(SKCanvas canvas, float length, int rows, float radius)
    {
        var (depth, perRow) = (Side / rows, (int)(Side / length));
        for (var row = 0; row < rows; row++)
        {
            // One block more than fits: an odd row starts half a block early, and the extra one
            // fills its right end. In even rows it falls outside the clip.
            for (var column = 0; column <= perRow; column++)
            {
                var block = Rects.At((column - row % 2 / 2f) * length, row * depth, length, depth);
                // The remainder gives the last block the first one's shade, as they are halves of
                // one block across the edge. With two per row, row 1 has .11, 0, .11.
                canvas.FillRound(block.Grow(-.1f), radius, Tint.Lighter((row + 2 * (column % perRow)) % 3 * .11f));
            }
        }
    }
}

internal enum FloorPattern
{
    /// <summary>A plain cell, for the editor's marks.</summary>
    Mark,
    Lawn,
    Cobbles,
    Sand,
    Planks,
    Bricks,
    Chequer,
    Waves,
    Sprinkles,
}
