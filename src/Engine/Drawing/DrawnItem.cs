using SkiaSharp;

namespace Engine;

/// <summary>One visual as one camera sees it now.</summary>
internal readonly record struct DrawnItem
{
    public required Visual Visual { get; init; }

    /// <summary>From the visual's own plane to pixels.</summary>
    public required SKMatrix Plane { get; init; }

    /// <summary>The plane in the last frame.</summary>
    public SKMatrix PlaneBefore { get; init; }

    /// <summary>The pixels it covers at most, seen or not.</summary>
    public SKRect Reach { get; init; }

    /// <summary>The part of them that is seen.</summary>
    public SKRect Cover { get; init; }

    public float Alpha { get; init; }

    public Clip? Clip { get; init; }

    /// <summary>Still items share a cached picture only if this is the same.</summary>
    public SeparatePicture? Separate { get; init; }

    /// <summary>A hash of what it shows, independent of position.</summary>
    public ulong Content { get; init; }

    /// <summary>A hash of everything that affects its appearance.</summary>
    public ulong Key { get; init; }

    public Calm Calm { get; init; }
}
