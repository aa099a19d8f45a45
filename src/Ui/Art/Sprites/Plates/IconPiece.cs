using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>A toy icon alone, for rows and currencies.</summary>
public sealed record IconPiece(ArtIcon Icon, float Size) : KitPiece(Size, Size)
{
    /// <summary>A second, smaller icon that peeks out behind the first.</summary>
    public ArtIcon? Behind { get; init; }

    /// <summary>A small icon on the lower right corner.</summary>
    public ArtIcon? Badge { get; init; }

    public float Degrees { get; init; }

    public bool Locked { get; init; }

    /// <summary>The share of the rectangle that an icon fills, so that its outline has room.</summary>
    internal const float Fill = .9f;

    public override float Reach => 0;

    public override void Draw(SKCanvas canvas)
    {
        var filter = Locked ? ArtFilters.Locked : null;
        var main = Badge == null && Behind == null ? Fill : Fill * .86f;
        var middle = Size / 2;
        if (Behind is { } behind) canvas.DrawToy(behind, Size * .68f, Size * .32f, Size * .56f, degrees: 12, filter: filter);
        var (x, y) = (Behind == null ? middle : Size * .45f, Badge == null && Behind == null ? middle : Behind == null ? Size * .46f : Size * .55f);
        canvas.DrawToy(Icon, x, y, Size * main, degrees: Degrees, filter: filter);
        if (Badge is { } badge) canvas.DrawToy(badge, Size * .76f, Size * .76f, Size * .42f, ToyLook.Small, filter: filter);
    }
}
