/*
 * Times two requests to a test server, then runs two scenes, each in a world of its own. For a
 * scene, the ClientClock opens it, the frames that follow are stepped, and a list is scrolled
 * while drawing. Only then do the scene's steps run, in their order and on that same world.
 */
using Engine;
using Morvia.Core.Relay.Operations;
using Morvia.Game.Relay.Operations;
using ZarnGame;
using static ZarnGame.Game.ThreadClock;

/// <summary>What the union activities cost: the server's boards, every step of their scenes, and a frame of a scrolled list of members.</summary>
internal static class UnionActivityOpening
{
    private const int OpeningFrames = 30;
    private const int Tries = 100;

    public static void Measure()
    {
        BenchStart.LikeTheGame();
        using (var server = new TestServer(static options => options with { VerifiesPeeks = false }, new DateTime(2026, 1, 1, 21, 0, 0)))
        {
            var client = server.LogIn(AccountStage.Veteran);
            Ask("territory standings", new GetTerritoryUnionRecordRequest(-1));
            Ask("shopping board", new GetUnionShopActLeaderboardRequest(-1, 0, default));

            // The holes of the string are filled from left to right, so the first request is timed
            // before the median repeats the same request object.
            void Ask(string what, RequestBase request) => Console.WriteLine(
                $"{what}, with codec and commit: first {Time(() => client.Do(request)):0.0} ms, then median {Median(() => client.Do(request)):0.0} ms");
        }

        Measure(new ShoppingEventScene());
        Measure(new TerritoryWarScene());
    }

    private static void Measure(Scene scene)
    {
        using var world = new World();
        world.Screen.Set(1920, 1080);
        ClientClock client = new(world, scene.Open);
        Console.WriteLine($"{scene.Name}, the tab's slowest frame: {SlowestFrame():0.0} ms");

        using var screen = new BenchScreen();
        var list = UnionPanel.Shown!.CurrentSubPanel!.Object.GetComponentsInChildren<ScrollView>()[0];
        var frame = Median(() =>
        {
            // Moves on by a twentieth each frame and wraps at 1, so 100 tries pass over the list
            // about five times.
            list.VerticalPosition = (list.VerticalPosition + 0.05f) % 1;
            screen.Draw(world);
        });
        Console.WriteLine($"{scene.Name}, scrolled members, drawn: median {frame:0.0} ms");

        foreach (var step in scene.Steps)
            Console.WriteLine($"{scene.Name}, {step.Name}, first time, without drawing: {client.Time(step.Run) + SlowestFrame():0.0} ms");

        // Steps half a second of game time and keeps the slowest of the 30 frames. It has to run
        // right after the action whose frames it is to catch.
        double SlowestFrame() => Enumerable.Range(0, OpeningFrames).Max(_ => client.Time(() => world.Step(1 / 60.0)));
    }

    private static double Median(Action work) => FrameTimes.Median(Tries, work);
}
