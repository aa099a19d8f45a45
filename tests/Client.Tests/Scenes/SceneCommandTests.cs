/*
 * Opens a scene whose Build throws, and checks that the error is logged once while the program
 * keeps running.
 */
using Engine;

namespace ZarnGame;

public class SceneCommandTests
{
    [Fact]
    public void ASceneThatFailsIsReportedAndTheProgramGoesOn()
    {
        // The host would otherwise fail the test at the logged error, which is what is wanted
        // here.
        using var host = new HeadlessHost { FailsOnErrors = false };
        var scene = new FailingScene();

        SceneCommands.Open(scene);
        host.Step();

        // TakeErrors hands over the logged errors, and there must be exactly one.
        Assert.Contains("no template", Assert.Single(host.TakeErrors()), StringComparison.Ordinal);
    }

    private sealed class FailingScene : Scene
    {
        protected override void Build() => throw new InvalidOperationException("no template");
    }
}
