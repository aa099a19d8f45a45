using Engine;

namespace ZarnGame;

/// <summary>A scene with the manager of the game's interface, for screens that are opened as in the game.</summary>
public abstract class InterfaceScene : Scene
{
    protected OverlapUIManager Manager { get; private set; } = null!;

    protected sealed override void Build()
    {
        Draw(LobbySheet.Draw);
        Manager = MakeManager(Canvas);
        BuildScreens();
    }

    /// <summary>Opens the first screen and names the steps.</summary>
    protected abstract void BuildScreens();

    public static OverlapUIManager MakeManager(Canvas canvas) =>
        StaticDataGetter.Templates.Instantiate(nameof(OverlapUIManager), canvas.Transform)!.GetComponent<OverlapUIManager>()!;
}
