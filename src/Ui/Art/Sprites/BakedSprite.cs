using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>A finished sprite that lies on disk.</summary>
/// <param name="Pixels">The size of its picture.</param>
/// <param name="Scale">How many of the picture's pixels make one unit of the interface.</param>
/// <param name="Read">Reads the picture, or its copy of half the size. Any thread may call it.</param>
public sealed record BakedSprite(string Name, SKSizeI Pixels, float Scale, Func<bool, SKImage> Read)
{
    /// <summary>For sprites of the stage: how far the place that they stand on lies above the lower edge.</summary>
    public float? Foot { get; init; }

    public float Width => Pixels.Width / Scale;

    public float Height => Pixels.Height / Scale;
}
