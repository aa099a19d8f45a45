/*
 * Opens the widget scene with the long list and times 300 scrolled frames, first by stepping the
 * world alone and then with a canvas. Both passes use the same list, so the drawn one goes on
 * where the other stopped.
 */
using System.Numerics;
using Engine;
using ZarnGame;
using static ZarnGame.Game.ThreadClock;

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
            FrameTimes.Report($"frame of a scrolled list, {what}", Enumerable.Range(0, Frames).Select(_ =>
            {
                // Renewed before every frame, so that the list does not slow down during the
                // measurement. This is not timed.
                list.Velocity = new Vector2(0, 3000);
                return Time(() => Step(canvas));
            }));
        }

        void Step(BenchScreen? canvas)
        {
            if (canvas is not null) canvas.Draw(world);
            else world.Step(1 / 60.0);
        }
    }
}
