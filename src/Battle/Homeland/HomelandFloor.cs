/*
 * Draws the floor from baked patches of board space. Show finds the patches that a tile touches
 * and changes the tile in each, which drops their baked pictures. The next Draw asks each patch
 * for its Picture, and those without one are baked then, so many changes between two draws cost
 * one baking per patch.
 */
using Engine;
using SkiaSharp;

namespace ZarnGame.Battle;

/// <summary>Draws all floor tiles. They are baked into a few large patches, and only a patch in which a tile has changed is baked again.</summary>
public sealed class HomelandFloor : Renderer
{
    private const int PatchWidth = 512;
    private const int PatchHeight = 256;

    /// <summary>Patches overlap, so that filtering leaves no seam between them.</summary>
    private const int Overlap = 2;

    [NotCopied] private readonly Dictionary<(int X, int Y), Patch> patches = [];
    /// <summary>
    /// Grows with new patches and doesn't shrink when one is removed.
    /// </summary>
    [NotCopied] private SKRect covered;

    protected override SKRect DrawnArea => covered;

    public static HomelandFloor Create(Transform parent, int order)
    {
        var floor = new SceneObject("Floor", parent).AddComponent<HomelandFloor>();
        HomelandGround.Lay(floor, order);
        return floor;
    }

    /// <param name="floor"><c>null</c> leaves the cell bare.</param>
    public void Show((int X, int Y) cell, HomeLandFacilityExcelEntity? floor)
    {
        var tile = floor == null ? null : StaticDataGetter.Load_Homeland_Entity_Sprite(floor.EntityImage);
        var middle = HomelandGround.PointOf(cell.X, cell.Y);
        var area = Rects.Around(middle.X, middle.Y, 88, 52);
        // Widened like the patches themselves: a tile that ends at x = 511 also goes to patch 1,
        // whose grown area starts at 510.
        var (left, top) = PatchAt(area.Left - Overlap, area.Top - Overlap);
        var (right, bottom) = PatchAt(area.Right + Overlap, area.Bottom + Overlap);
        foreach (var key in HomelandGrid.Footprint(left, top, right - left + 1, bottom - top + 1))
        {
            if (!patches.TryGetValue(key, out var patch))
            {
                patches[key] = patch = new(Rects.At(key.X * PatchWidth, key.Y * PatchHeight, PatchWidth, PatchHeight).Grow(Overlap));
                covered = SKRect.Union(covered, patch.OnStage);
            }
            patch.Set(cell, area, tile);
            // Set has dropped the baked picture already, so the removed patch holds no image.
            if (patch.IsEmpty) patches.Remove(key);
        }
        Redraw();
    }

    protected override void OnDestroyed()
    {
        foreach (var patch in patches.Values) patch.Dispose();
    }

    protected override void Draw(Brush brush)
    {
        brush.Paint.IsAntialias = false;
        foreach (var patch in patches.Values) brush.DrawImage(patch.Picture, patch.OnStage);
    }

    /// <summary>
    /// Rounds down, where a plain cast would round towards zero: x = -1 belongs to patch -1, not to
    /// patch 0.
    /// </summary>
    private static (int X, int Y) PatchAt(float x, float y) => ((int)MathF.Floor(x / PatchWidth), (int)MathF.Floor(y / PatchHeight));

    private sealed class Patch(SKRect area) : IDisposable
    {
        /// <summary>
        /// Sorted by cell, so overlapping tiles are drawn in the same order however they were
        /// placed.
        /// </summary>
        private readonly SortedDictionary<(int, int), (SKRect Area, Sprite Sprite)> tiles = [];
        private SKImage? baked;

        public bool IsEmpty => tiles.Count == 0;

        public SKRect OnStage => SKMatrix.CreateScale(1 / BoardSpace.UnitLength, 1 / BoardSpace.UnitLength).MapRect(area);

        public SKImage Picture => baked ??= PictureFile.Draw((int)area.Width, (int)area.Height, canvas =>
        {
            canvas.Translate(-area.Left, -area.Top);
            foreach (var (place, sprite) in tiles.Values)
            {
                var from = sprite.Area;
                // ImageFor gets the area by reference and runs first, so the next argument
                // includes any change it makes.
                canvas.DrawImage(sprite.Texture.ImageFor(SKMatrix.Identity, ref from, place), from, place, Brush.Smooth);
            }
        });

        public void Set((int, int) cell, SKRect place, Sprite? tile)
        {
            if (tile != null) tiles[cell] = (place, tile);
            else tiles.Remove(cell);
            Dispose();
        }

        /// <summary>
        /// Not final: the tiles stay, and Picture bakes them anew when asked.
        /// </summary>
        public void Dispose()
        {
            baked?.Dispose();
            baked = null;
        }
    }
}
