/*
 * Adds one blank texture of 256 by 256 pixels per frame while isActive is set, and shows how many
 * there are. Toggle switches between running and paused; the textures stay in the list either way.
 */
using Engine;
using SkiaSharp;

namespace ZarnGame.Unseen;

/// <summary>Fills the memory with a texture per frame until it is stopped.</summary>
public class Vundo_TexutreLoaderTest : Component
{
    private const int Side = 256;

    public bool isActive;
    [Part] public Text txtButton = null!;
    [Part] public Text txtCount = null!;
    [NotCopied] private readonly List<Texture> _textures = [];

    public void Toggle()
    {
        isActive = !isActive;
        txtButton.Content = isActive ? "Running" : "Start";
    }

    protected override void OnStarted()
    {
        // Toggle flips this to false, so the test begins paused with "Start" on its button.
        isActive = true;
        txtCount.Content = "";
        Toggle();
    }

    protected override void OnFrame()
    {
        if (!isActive) return;
        using var pixels = new SKBitmap(Side, Side);
        _textures.Add(new Texture(SKImage.FromBitmap(pixels)));
        txtCount.Content = $"{_textures.Count}";
    }
}
