using SkiaSharp;

namespace Engine;

/// <summary>A texture that cameras draw into.</summary>
public sealed class RenderTexture : Texture
{
    private readonly TextureSurface surface;
    private SKRect content;

    public RenderTexture(int width, int height, string name = "") : base(name)
    {
        Width = Math.Max(width, 1);
        Height = Math.Max(height, 1);
        surface = new TextureSurface(this, Width, Height);
    }

    public override int Width { get; }

    public override int Height { get; }

    /// <summary>Valid until the texture is drawn into again.</summary>
    public override SKImage Image => surface.Image;

    internal override SKRect Content => content;

    /// <summary>Records the area that a camera drew after clearing the texture to transparent.</summary>
    internal void SetContent(SKRect drawn) => content = drawn;

    /// <summary>Call before each drawing, and <see cref="EndDrawing"/> after it.</summary>
    /// <param name="showsItself">True if the current picture is an input of the new one.</param>
    internal SKCanvas BeginDrawing(bool showsItself = false)
    {
        content = new SKRect(0, 0, Width, Height);
        return surface.Begin(showsItself);
    }

    internal void EndDrawing()
    {
        surface.ForgetImage();
        Stamp = ChangeStamp.Next();
    }

    private protected override void OnDestroying() => surface.Release();
}
