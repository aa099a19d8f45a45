using Engine;
using static ZarnGame.Game.ThreadClock;

/// <summary>Times the call that opens a screen and the frames that build and lay it out, without drawing.</summary>
internal static class ScreenOpening
{
    private const int Tries = 21;

    /// <summary>Enough for a screen to come in or go.</summary>
    private const int SettlingFrames = 30;

    /// <param name="frames">A panel is built when the lobby has faded out, and needs more than a popup.</param>
    public static void Report(World world, string what, Action open, Action close, int frames = 2)
    {
        var times = Enumerable.Range(0, Tries).Select(_ =>
        {
            var time = Time(open) + Time(() => Step(world, frames));
            Step(world, SettlingFrames);
            close();
            Step(world, SettlingFrames);
            return time;
        }).ToList();
        Console.WriteLine($"{what}, without drawing: first {times[0]:0.0} ms, second {times[1]:0.0} ms, later {times.Order().ElementAt(Tries / 2):0.00} ms");
    }

    public static void Step(World world, int frames)
    {
        for (var i = 0; i < frames; i++) world.Step(1 / 60.0);
    }
}
