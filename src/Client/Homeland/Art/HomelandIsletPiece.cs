/*
 * Draws a small island in the given theme, scaled as a whole to the wanted size. The order of
 * drawing decides what covers what: ground, tall scenery, cottage, low scenery, then flowers.
 */
using System.Numerics;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>A little island with a cottage, which stands for a background in lists.</summary>
internal sealed record HomelandIsletPiece(float Size, IslandTheme Theme) : KitPiece(Size, Size * .8f)
{
    /// <summary>The drawing's width at the board's scale.</summary>
    private const float FullWidth = 500;

    private static readonly IReadOnlyList<Vector3> TallPlaces = [new(-11, 0, 1), new(-1, 0, 11), new(7, 0, 11), new(-11, 0, -8)];
    private static readonly IReadOnlyList<Vector3> LowPlaces = [new(10, 0, 3), new(-2, 0, -11)];

    public override float Reach => 0;

    public override void Draw(SKCanvas canvas)
    {
        // A size of 180 gives a scale of .36, and 400 gives .8; everything below is placed in the
        // board's own measures.
        using var placed = canvas.Placed(Width / 2, Height * .4f, Size / FullWidth);
        new IslandGround(default, 32, 32, 8, Thickness: .62f).Draw(canvas, Theme);
        // The remainder repeats a theme's things when it has fewer than there are places. Both
        // lists of the theme need at least one entry, or the remainder divides by zero.
        foreach (var (index, place) in TallPlaces.Index()) BoardThings.Get(Theme.Tall[index % Theme.Tall.Count]).Draw(canvas, place);
        BoardThings.Get("DecoCottage").Draw(canvas, new(-1, 0, 0));
        foreach (var (index, place) in LowPlaces.Index()) BoardThings.Get(Theme.Low[index % Theme.Low.Count]).Draw(canvas, place);
        canvas.DrawFlowers(new(8, 0, -8), Theme, 1);
    }
}
