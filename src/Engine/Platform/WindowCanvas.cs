using SkiaSharp;

namespace Engine;

/// <summary>Where a window's pictures are drawn: on the graphics card, or in memory where there is none.</summary>
internal abstract class WindowCanvas : IDisposable
{
    /// <summary>The canvas keeps the last picture, so that a frame needs to draw only what has changed.</summary>
    public virtual bool KeepsPicture => false;

    /// <summary>The canvas for one picture of this size in pixels.</summary>
    public abstract SKCanvas Begin(int width, int height);

    /// <summary>Shows what was drawn; waits for the display where it can.</summary>
    /// <param name="changed">What is new since the last call, for a canvas that keeps the rest.</param>
    public abstract void Present(ChangedArea changed);

    public abstract void Dispose();
}
