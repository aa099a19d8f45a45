using SkiaSharp;

namespace Engine;

/// <summary>A texture that cameras draw into.</summary>
public sealed class RenderTexture : Texture
{
    private SKSurface? surface;
    private SKImage? image;
    private readonly int width;
    private readonly int height;

    public RenderTexture(int width, int height, string name = "") : base(name)
    {
        this.width = Math.Max(width, 1);
        this.height = Math.Max(height, 1);
    }

    public override int Width => width;

    public override int Height => height;

    public override SKImage Image => image ??= Surface.Snapshot();

    /// <summary>A still copy: later drawing does not change it.</summary>
    public Texture Copy()
    {
        using var pixels = Image.ToRasterImage(ensurePixelData: true);
        // A new image of its own, so that neither texture disposes the other's.
        return new Texture(SKImage.FromPixelCopy(pixels.PeekPixels()), Name);
    }

    internal SKSurface Surface => surface ??= DrawingSystem.MakeSurface(width, height);

    /// <summary>To be called around each drawing: what was handed out before keeps its picture.</summary>
    internal SKCanvas BeginDrawing()
    {
        image = null;
        Stamp = ChangeStamp.Next();
        return Surface.Canvas;
    }

    private protected override void OnDestroying()
    {
        surface?.Dispose();
        surface = null;
    }
}
