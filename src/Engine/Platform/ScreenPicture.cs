using SkiaSharp;

namespace Engine;

/// <summary>
/// The picture that the player sees, as the window or the headless host offers it to one frame. On a still screen the last one stays.
/// </summary>
public sealed class ScreenPicture
{
    /// <summary>The canvas to draw on; <c>null</c> while the window is not visible.</summary>
    public SKCanvas? Canvas { get; private set; }

    /// <summary>The last picture is gone (first frame, new size): this frame draws whether or not anything changed.</summary>
    public bool IsLost { get; private set; } = true;

    /// <summary>The canvas still shows the last picture, so that only what has changed needs to be drawn. Otherwise, all of it is.</summary>
    public bool IsKept { get; private set; }

    /// <summary>What the last drawing has drawn.</summary>
    public ChangedArea Changed { get; } = new();

    /// <summary>This frame has drawn a new picture.</summary>
    public bool IsDrawn { get; private set; }

    /// <summary>Until this real time the window keeps its last picture, and frames follow each other without a pause.</summary>
    public double HeldUntil { get; private set; }

    /// <summary>Holds the last picture, from the running frame on.</summary>
    public void Hold(double until)
    {
        HeldUntil = until;
        Canvas = null;
    }

    public void Release() => HeldUntil = 0;

    /// <summary>Call before drawing.</summary>
    public SKCanvas Begin()
    {
        IsDrawn = true;
        IsLost = false;
        return Canvas ?? throw new InvalidOperationException("Nobody looks at this frame");
    }

    /// <summary>Called by the host with the canvas for the next frame.</summary>
    /// <param name="isKept">See <see cref="IsKept"/>.</param>
    public void Offer(SKCanvas? canvas, bool lost, bool isKept = false)
    {
        Canvas = canvas;
        IsLost |= lost;
        IsKept = isKept;
        IsDrawn = false;
    }
}
