using SkiaSharp;

namespace Engine;

/// <summary>
/// The picture that the player sees, as the window or the headless host offers it to one frame. Cameras draw it
/// whole or leave it alone: on a still screen the last one stays.
/// </summary>
public sealed class ScreenPicture
{
    /// <summary>What to draw on; none while nobody looks, as when the window is minimised.</summary>
    public SKCanvas? Canvas { get; private set; }

    /// <summary>The last picture is gone (first frame, new size): this frame draws whether or not anything changed.</summary>
    public bool IsLost { get; private set; } = true;

    /// <summary>This frame has drawn a new picture.</summary>
    public bool IsDrawn { get; private set; }

    /// <summary>To be called by whoever draws, before the first stroke.</summary>
    public SKCanvas Begin()
    {
        IsDrawn = true;
        IsLost = false;
        return Canvas ?? throw new InvalidOperationException("Nobody looks at this frame");
    }

    /// <summary>The host's part: the canvas for the next frame.</summary>
    public void Offer(SKCanvas? canvas, bool lost)
    {
        Canvas = canvas;
        IsLost |= lost;
        IsDrawn = false;
    }
}
