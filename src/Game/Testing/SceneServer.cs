/*
 * Logs the current world in to a server in the same process, and steps that world until the
 * player's data has arrived. The world's Stepper holds the server and advances it with the frames,
 * so the login is answered only while the world is stepped. Resetting the Stepper disposes the
 * server.
 */
using Engine;
using Relay;

namespace ZarnGame.Game;

/// <summary>Runs a <see cref="TestServer"/> on the frames of a scene's world, headless or in the window.</summary>
internal sealed class SceneServer : ISceneServer
{
    private const int MostLoginFrames = 60;

    public void LogIn(AccountStage stage, DateTime? date)
    {
        var world = World.Current;
        // A second login in the same world reuses the server, and its date then has no effect.
        var server = world.System<Stepper>().Server ??= new TestServer(startedAt: date ?? world.Clock.Now);
        ServerRoute.Current.Links = new InProcessLinks(server.Endpoint);
        var isLoaded = false;
        ConnectionController.Instance.SendLoginRequest(server.CreateAccount(stage), getAllCallback: _ => isLoaded = true, shouldHashPwd: false);
        for (var frame = 0; !isLoaded; frame++)
        {
            if (frame == MostLoginFrames) throw new TestFault("The scene's login isn't answered");
            world.Step(HeadlessHost.FrameTime);
        }
    }

    private sealed class Stepper : FrameSystem
    {
        public TestServer? Server { get; set; }

        protected override void Arrange() => Server?.Step(TimeSpan.FromSeconds(World.Clock.RealFrameTime));

        protected override void Reset() => Server?.Dispose();
    }
}
