using System.Diagnostics;
using System.Numerics;
using Engine;
using ZarnGame;

/// <summary>What a frame costs while a list of 1,000 rows is scrolled; 60 frames a second leave 16 ms.</summary>
internal static class ListScrolling
{
    private const int Frames = 300;

    public static void Measure()
    {
        GameContent.Load();
        using var world = new World();
        world.Screen.Set(1920, 1080);
        new WidgetsListsScene().Open();
        var list = world.FindComponent<WidgetsLists>()!.view;
        using var screen = new BenchScreen();

        foreach (var (what, canvas) in new[] { ("without drawing", null), ("drawn", screen) })
        {
            var times = Enumerable.Range(0, Frames).Select(_ => Step(world, list, canvas)).Order().ToArray();
            Console.WriteLine($"frame of a scrolled list, {what}: median {times[Frames / 2]:0.00} ms, one in twenty above {times[Frames * 19 / 20]:0.00} ms");
        }
    }

    private static double Step(World world, ScrollView list, BenchScreen? canvas)
    {
        list.Velocity = new Vector2(0, 3000);
        var start = Stopwatch.GetTimestamp();
        if (canvas is not null) canvas.Draw(world);
        else world.Step(1 / 60.0);
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
}
