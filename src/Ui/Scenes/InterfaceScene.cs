using Engine;
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>A scene with the manager of the game's interface, for screens that are opened as in the game.</summary>
public abstract class InterfaceScene : Scene
{
    /// <summary>Drawn once: the screen check paints the backdrop of hundreds of scenes several times for each step.</summary>
    private static readonly Lazy<SKImage> Sky =
        new(() => PictureFile.Draw(1920, 1080, static canvas => canvas.DrawPiece(SheetDrawing.PieceOf("Sprite/BattleBG/Dusk"), 0, 0)));

    protected OverlapUIManager Manager { get; private set; } = null!;

    /// <summary>In the game nothing lies behind a full-screen panel, so by default a scene doesn't paint for it either.</summary>
    protected virtual bool ShowsBackdropBehindPanels => false;

    protected sealed override void Build()
    {
        var backdrop = Draw(DrawBackdrop);
        Manager = MakeManager(Canvas);
        if (!ShowsBackdropBehindPanels) backdrop.Object.AddComponent(new HiddenBehindPanels(backdrop, Manager));
        BuildScreens();
    }

    /// <summary>What lies behind the screens.</summary>
    protected virtual void DrawBackdrop(SKCanvas canvas) => canvas.DrawImage(Sky.Value, 0, 0, Brush.Smooth);

    /// <summary>Opens the first screen and names the steps.</summary>
    protected abstract void BuildScreens();

    public static OverlapUIManager MakeManager(Canvas canvas) =>
        StaticDataGetter.Templates.Instantiate(nameof(OverlapUIManager), canvas.Transform)!.GetComponent<OverlapUIManager>()!;

    private sealed class HiddenBehindPanels(Graphic backdrop, OverlapUIManager manager) : Component
    {
        protected override void OnLateFrame() => backdrop.Enabled = manager.currentPanel is not { IsShow: true };
    }
}
