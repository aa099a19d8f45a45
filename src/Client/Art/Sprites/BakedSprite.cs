using SkiaSharp;

namespace ZarnGame;

/// <summary>A finished sprite: its picture, and how many of the picture's pixels make one unit of the interface.</summary>
public sealed record BakedSprite(string Name, SKImage Picture, float Scale)
{
    /// <summary>For sprites of the stage: how far the place that they stand on lies above the lower edge.</summary>
    public float? Foot { get; init; }

    public float Width => Picture.Width / Scale;

    public float Height => Picture.Height / Scale;
}
