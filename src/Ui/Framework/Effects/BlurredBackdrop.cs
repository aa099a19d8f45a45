using Engine;

namespace ZarnGame.Ui;

/// <summary>Shows a still, blurred picture of the whole screen, the interface included. <see cref="BlurEffect"/> alone sees only one camera.</summary>
[NeedsRect]
public sealed class BlurredBackdrop : BlurEffect
{
    /// <summary>The blur removes all detail, so a small picture is enough.</summary>
    private const int Width = 480, Height = 270;

    [Part] private RawImage picture = null!;

    /// <summary>Call it before the screen that holds the backdrop is shown.</summary>
    public void TakePicture()
    {
        var drawing = Object.World.System<DrawingSystem>();
        var sharp = drawing.Capture(Width, Height);
        if (screenShotTex == null) screenShotTex = new RenderTexture(Width, Height, "backdrop");
        drawing.Copy(sharp, screenShotTex);
        sharp.DestroyNow();
        BlurTexture(screenShotTex);
        picture.Texture = screenShotTex;
    }

    protected override void OnDestroyed()
    {
        if (screenShotTex != null) screenShotTex.DestroyNow();
    }
}
