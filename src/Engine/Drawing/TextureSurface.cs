using SkiaSharp;

namespace Engine;

/// <summary>
/// What a <see cref="RenderTexture"/> draws on. The drawing system holds it, too: surfaces of the graphics card may
/// be given up on the main thread only, not whenever the garbage collector finds a forgotten texture.
/// </summary>
internal sealed class TextureSurface(RenderTexture owner, int width, int height)
{
    private readonly WeakReference<RenderTexture> owner = new(owner);
    private SKSurface? surface;
    private SKImage? image;

    public bool IsForgotten => !owner.TryGetTarget(out _);

    public SKImage Image => image ??= Surface.Snapshot();

    private SKSurface Surface => surface ??= World.Current.System<DrawingSystem>().MakeSurface(this, width, height);

    /// <param name="showsItself">The present picture is needed for the new one.</param>
    public SKCanvas Begin(bool showsItself)
    {
        // A picture that nobody holds any more saves the surface from copying itself.
        if (!showsItself) ForgetImage();
        return Surface.Canvas;
    }

    public void ForgetImage()
    {
        image?.Dispose();
        image = null;
    }

    /// <summary>A texture that is still used makes itself a new one.</summary>
    public void Release()
    {
        ForgetImage();
        surface?.Dispose();
        surface = null;
    }
}
