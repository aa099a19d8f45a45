using Engine;

namespace ZarnGame;

/// <summary>One scene in a headless world of its own, for pictures and checks.</summary>
public sealed class SceneRun : IDisposable
{
    /// <summary>The name of the moment before the first step.</summary>
    public const string Opened = "opened";

    public SceneRun(Scene scene, string language, WindowShape shape)
    {
        Scene = scene;
        Host = new HeadlessHost(shape.Width, WindowShape.Height);
        GameLanguage.Preset(language);
    }

    public Scene Scene { get; }

    public HeadlessHost Host { get; }

    /// <summary>Opens the scene and does its steps. Yields the name of each when the screen has settled.</summary>
    public IEnumerable<string> Moments()
    {
        Scene.Open();
        Host.Settle();
        yield return Opened;
        foreach (var step in Scene.Steps)
        {
            step.Run();
            Host.Settle();
            yield return step.Name;
        }
    }

    public void Resize(WindowShape shape)
    {
        if (Host.World.Screen.Width == shape.Width) return;
        Host.World.Screen.Set(shape.Width, WindowShape.Height);
        // Some screens read their size a frame after the layout.
        Host.Step(2);
    }

    public void Dispose() => Host.Dispose();
}
