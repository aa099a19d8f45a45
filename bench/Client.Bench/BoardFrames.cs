using System.Diagnostics;
using Engine;
using SkiaSharp;
using ZarnGame;

/// <summary>What a frame of a battle costs in software while nothing moves, and while the figures breathe.</summary>
internal static class BoardFrames
{
    private const int Tries = 200;

    public static void Measure()
    {
        GameContent.Load();
        using var world = new World();
        world.Screen.Set(1920, 1080);
        var scene = new BattleScene();
        scene.Open();
        using var surface = SKSurface.Create(new SKImageInfo(1920, 1080));
        Report("still, the window keeps its picture", lost: false);
        Report("still, drawn anew", lost: true);
        foreach (var step in scene.Steps) step.Run();
        Report("figures breathe", lost: false);

        void Report(string what, bool lost)
        {
            for (var i = 0; i < 120; i++) Step(lost);
            var times = Enumerable.Range(0, Tries).Select(_ => Time(() => Step(lost))).Order().ToArray();
            Console.WriteLine($"battle, {what}: median {times[Tries / 2]:0.00} ms, one in twenty above {times[Tries * 19 / 20]:0.00} ms");
        }

        void Step(bool lost)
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
