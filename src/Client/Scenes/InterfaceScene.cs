using Engine;
using SkiaSharp;

namespace ZarnGame;

/// <summary>A scene with the manager of the game's interface, for screens that are opened as in the game.</summary>
public abstract class InterfaceScene : Scene
{
    protected OverlapUIManager Manager { get; private set; } = null!;

    protected sealed override void Build()
    {
        Draw(DrawBackdrop);
        Manager = MakeManager(Canvas);
        BuildScreens();
    }

    /// <summary>What lies behind the screens.</summary>
    protected virtual void DrawBackdrop(SKCanvas canvas) => LobbySheet.Draw(canvas);

    /// <summary>Opens the first screen and names the steps.</summary>
    protected abstract void BuildScreens();

    public static OverlapUIManager MakeManager(Canvas canvas) =>
        StaticDataGetter.Templates.Instantiate(nameof(OverlapUIManager), canvas.Transform)!.GetComponent<OverlapUIManager>()!;
}
