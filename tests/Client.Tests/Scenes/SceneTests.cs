using Engine;

namespace ZarnGame;

public class SceneTests
{
    /// <summary>An exception or a logged error anywhere ends the run.</summary>
    [EveryScene]
    public void EverySceneOpensDoesItsStepsAndDraws(string name)
    {
        using var host = new HeadlessHost(960, 540);
        var scene = SceneCatalog.Make(name)!;
        scene.Open();
        host.Settle();
        host.Picture();
        foreach (var step in scene.Steps)
        {
            step.Run();
            host.Settle();
        }
        if (scene.Steps.Count > 0) host.Picture();
    }
}
