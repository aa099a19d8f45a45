using Engine;

namespace ZarnGame;

public class SceneTests
{
    public static TheoryData<string> Names => [.. SceneCatalog.Names];

    /// <summary>An exception or a logged error anywhere ends the run.</summary>
    [Theory]
    [MemberData(nameof(Names))]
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
