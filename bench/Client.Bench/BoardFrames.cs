/*
 * Opens the board scene, runs its step "PartyPier" and later "Walk" in the same world, and times
 * 200 drawn frames after each. The second result therefore builds on what the first step left on
 * the board.
 */
using Engine;
using ZarnGame;
using static ZarnGame.Game.ThreadClock;

/// <summary>What a frame of a board with its cameras costs in software.</summary>
internal static class BoardFrames
{
    private const int Tries = 200;

    public static void Measure()
    {
        GameContent.Load();
        using World world = new();
        BattleBoardScene scene = new();
        scene.Open();
        scene.Steps.Single(static step => step.Name == "PartyPier").Run();
        Report(world, "board, figures breathe");
        scene.Steps.Single(static step => step.Name == "Walk").Run();
        Report(world, "board, everybody walks");
    }

    private static void Report(World world, string what)
    {
        world.Screen.Set(1920, 1080);
        using var screen = new BenchScreen();
        // Two seconds of world time pass untimed, since Report runs right after a scene step.
        for (var i = 0; i < 120; i++) Step();
        FrameTimes.Report(what, Enumerable.Range(0, Tries).Select(_ => Time(Step)));

        void Step() => screen.Draw(world);
    }
}
