using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>How the toy routine finishes an icon.</summary>
/// <param name="Outline">Width of the outline as a share of the icon's size.</param>
/// <param name="OutlineColor">Ink, unless the icon stands far behind.</param>
/// <param name="Shading">Strength of light and shade, 0 to 1.</param>
public sealed record ToyLook(float Outline, SKColor OutlineColor, float Shading = 1)
{
    public static readonly ToyLook Large = new(.035f, Palette.Ink);

    /// <summary>Small icons need a stronger outline to be read.</summary>
    public static readonly ToyLook Small = new(.05f, Palette.Ink);

    public static ToyLook For(float size) => size < 64 ? Small : Large;
}
