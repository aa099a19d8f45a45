using SkiaSharp;

namespace Engine;

/// <summary>A texture that cameras draw into.</summary>
public sealed class RenderTexture : Texture
{
    private SKSurface? surface;
    private SKImage? image;
    private SKRect content;
    private readonly int width;
    private readonly int height;

    public RenderTexture(int width, int height, string name = "") : base(name)
    {
        this.width = Math.Max(width, 1);
        this.height = Math.Max(height, 1);
    }

    public override int Width => width;

    public override int Height => height;

    /// <summary>Good until something is drawn into the texture again.</summary>
    public override SKImage Image => image ??= Surface.Snapshot();

    internal override SKRect Content => content;

    /// <summary>What a camera has drawn after clearing the whole to nothing.</summary>
    internal void SetContent(SKRect drawn) => content = drawn;

    internal SKSurface Surface => surface ??= DrawingSystem.MakeSurface(width, height);

    /// <summary>To be called before each drawing; <see cref="EndDrawing"/> follows.</summary>
    /// <param name="showsItself">The present picture is needed for the new one.</param>
    internal SKCanvas BeginDrawing(bool showsItself = false)
    {
        // A picture that nobody holds any more saves the surface from copying itself.
        if (!showsItself) ForgetImage();
        content = new SKRect(0, 0, width, height);
        return Surface.Canvas;
    }

    internal void EndDrawing()
    {
        ForgetImage();
        Stamp = ChangeStamp.Next();
    }

    private protected override void OnDestroying()
    {
        ForgetImage();
        surface?.Dispose();
        surface = null;
    }

    private void ForgetImage()
    {
        image?.Dispose();
        image = null;
    }
}
