using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>Recolours finished pictures.</summary>
public static class ArtFilters
{
    /// <summary>Grey with a breath of violet, for things that are locked or off.</summary>
    public static readonly SKColorFilter Locked = SKColorFilter.CreateColorMatrix(
    [
        .30f, .45f, .12f, 0, .10f,
        .30f, .45f, .12f, 0, .09f,
        .32f, .46f, .16f, 0, .14f,
        0, 0, 0, 1, 0,
    ]);

    /// <summary>Sinks a picture into its background: a share of one colour over all of it.</summary>
    public static SKColorFilter Tint(SKColor color, float share) =>
        SKColorFilter.CreateBlendMode(color.Opacity(share), SKBlendMode.SrcATop);
}
