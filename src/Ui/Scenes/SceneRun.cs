using Engine;

namespace ZarnGame.Ui;

/// <summary>One scene in a headless world of its own, for pictures and checks.</summary>
public sealed class SceneRun : IDisposable
{
    /// <summary>The name of the moment before the first step.</summary>
    public const string Opened = "opened";

    private const int FramesBetweenGlimpses = 30;
    private const int MostGlimpses = 10;

    public SceneRun(Scene scene, string language, WindowShape shape)
    {
        Scene = scene;
        Host = new HeadlessHost(shape.Width, WindowShape.Height);
        GameLanguage.Preset(language);
    }

    public Scene Scene { get; }

    public HeadlessHost Host { get; }

    /// <summary>Opens the scene and does its steps. Yields the name of each when the screen has settled.</summary>
    /// <param name="glimpse">Called now and then while a step is still moving, since toasts and cut-ins are gone when it has settled.</param>
    public IEnumerable<string> Moments(Action<string>? glimpse = null)
    {
        Scene.Open();
        Settle(Opened, glimpse);
        yield return Opened;
        foreach (var step in Scene.Steps)
        {
            step.Run();
            Settle(step.Name, glimpse);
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

    private void Settle(string step, Action<string>? glimpse)
    {
        for (var i = 0; i < MostGlimpses && !Host.Settle(FramesBetweenGlimpses - 1); i++) glimpse?.Invoke(step);
    }
}
