/*
 * Opens the challenge popup, the story map and a series page twice in one world, so the first
 * visit can be set against a later one. The local Open runs each action and steps the world
 * without drawing. After each round the popups are cleared and the map hidden. At the end the map
 * is shown again and drawn frames are timed.
 */
using ZarnGame;
using static ZarnGame.Game.ThreadClock;

/// <summary>What the story's screens cost: the slowest frame while each opens, and a frame of the map with its six figures.</summary>
internal static class StoryOpening
{
    private const int OpeningFrames = 30;
    private const int Frames = 120;

    public static void Measure()
    {
        BenchStart.LikeTheGame();
        using var server = new TestServer();
        var key = server.CreateAccount(AccountStage.Veteran).PlayerKey;

        using var world = BenchStart.MakeWorld();
        var manager = BenchStart.Enter(server.PlayerDataOf(key));
        foreach (var visit in (string[])["first", "second"])
        {
            Open($"challenge popup, {visit} time", ChallengePopup.Open);
            Open($"story map, {visit} time", () => manager.ShowPanel<PvEStoryModePanel>());
            Open($"series page, {visit} time", static () => StoryModeCharPagePopup.Open(1));
            manager.ClearPopUp();
            Open(null, () => manager.HidePanel<PvEStoryModePanel>());
        }

        Open(null, () => manager.ShowPanel<PvEStoryModePanel>());
        using var screen = new BenchScreen();
        Console.WriteLine($"frame of the map, drawn: median {FrameTimes.Median(Frames, () => screen.Draw(world)):0.0} ms");

        void Open(string? what, Action open)
        {
            // The call runs first, then 30 steps of which only the slowest counts: a call of 12 ms
            // and a slowest step of 5 ms print as 17.0 ms.
            var time = Time(open) + Enumerable.Range(0, OpeningFrames).Max(_ => Time(() => world.Step(1 / 60.0)));
            if (what is not null) Console.WriteLine($"{what}, without drawing: {time:0.0} ms");
        }
    }
}
