using Engine;

namespace ZarnGame.Ui;

/// <summary>In the window, Page Down does a scene's next step.</summary>
public sealed class SceneKeys : Component
{
    private int next;

    public Scene? Scene { get; init; }

    protected override void OnFrame()
    {
        if (Scene is null || next == Scene.Steps.Count || !Object.World.Input.WentDown(Key.PageDown)) return;
        var step = Scene.Steps[next++];
        Console.WriteLine($"{next}/{Scene.Steps.Count} {step.Name}");
        step.Run();
    }
}
