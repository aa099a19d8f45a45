using System.Diagnostics;
using Engine;
using SkiaSharp;
using ZarnGame;

/// <summary>
/// What a frame of a battle costs in software: the picture of one while nothing moves and while the figures breathe, and
/// a real board with its cameras.
/// </summary>
internal static class BoardFrames
{
    private const int Tries = 200;

    public static void Measure()
    {
        GameContent.Load();
        using (World world = new())
        {
            var scene = new BattleScene();
            scene.Open();
            Report(world, "picture, still, the window keeps it", lost: false);
            Report(world, "picture, still, drawn anew", lost: true);
            foreach (var step in scene.Steps) step.Run();
            Report(world, "picture, figures breathe", lost: false);
        }
        using (World world = new())
        {
            BattleBoardScene scene = new();
            scene.Open();
            scene.Steps.Single(static step => step.Name == "PartyPier").Run();
            Report(world, "board, figures breathe", lost: false);
            scene.Steps.Single(static step => step.Name == "Walk").Run();
            Report(world, "board, everybody walks", lost: false);
        }
    }

    private static void Report(World world, string what, bool lost)
    {
        world.Screen.Set(1920, 1080);
        using var surface = SKSurface.Create(new SKImageInfo(1920, 1080));
        for (var i = 0; i < 120; i++) Step();
        var times = Enumerable.Range(0, Tries).Select(_ => Time(Step)).Order().ToArray();
        Console.WriteLine($"{what}: median {times[Tries / 2]:0.00} ms, one in twenty above {times[Tries * 19 / 20]:0.00} ms");

        void Step()
        {
            world.Picture.Offer(surface.Canvas, lost);
            world.Step(1 / 60.0);
        }
    }

    private static double Time(Action work)
    {
        var start = Stopwatch.GetTimestamp();
        work();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
}
