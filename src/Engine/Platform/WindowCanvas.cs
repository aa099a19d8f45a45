using SkiaSharp;

namespace Engine;

/// <summary>Where a window's pictures are drawn: on the graphics card, or in memory where there is none.</summary>
internal abstract class WindowCanvas : IDisposable
{
    /// <summary>The canvas for one picture of this size in pixels. What was drawn before may be gone.</summary>
    public abstract SKCanvas Begin(int width, int height);

    /// <summary>Shows what was drawn; waits for the display where it can.</summary>
    public abstract void Present();

    public abstract void Dispose();
}
