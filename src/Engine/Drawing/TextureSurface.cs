using SkiaSharp;

namespace Engine;

/// <summary>
/// The surface of a <see cref="RenderTexture"/>. The drawing system also references it, because GPU surfaces may only be released on the main thread, not
/// by the garbage collector.
/// </summary>
internal sealed class TextureSurface(RenderTexture owner, int width, int height)
{
    private readonly WeakReference<RenderTexture> owner = new(owner);
    private SKSurface? surface;
    private SKImage? image;

    public bool IsForgotten => !owner.TryGetTarget(out _);

    public SKImage Image => image ??= Surface.Snapshot();

    private SKSurface Surface => surface ??= World.Current.System<DrawingSystem>().MakeSurface(this, width, height);

    /// <param name="showsItself">True if the current picture is an input of the new one.</param>
    public SKCanvas Begin(bool showsItself)
    {
        // Dropping the snapshot first avoids a copy-on-write of the surface.
        if (!showsItself) ForgetImage();
        return Surface.Canvas;
    }

    public void ForgetImage()
    {
        image?.Dispose();
        image = null;
    }

    /// <summary>Releases the surface; a texture that is still in use creates a new one.</summary>
    public void Release()
    {
        ForgetImage();
        surface?.Dispose();
        surface = null;
    }
}
