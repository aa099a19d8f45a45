using System.Diagnostics;
using Engine;
using ZarnGame;

/// <summary>What the story's screens cost: the dearest frame while each opens, and a frame of the map with its six figures.</summary>
internal static class StoryOpening
{
    private const int OpeningFrames = 30;
    private const int Frames = 120;

    public static void Measure()
    {
        BenchStart.LikeTheGame();
        using var server = new TestServer();
        var key = server.CreateAccount(AccountStage.Veteran).PlayerKey;

        using var world = new World();
        world.Screen.Set(1920, 1080);
        GameWorld.Enter();
        var manager = InterfaceScene.MakeManager(new SceneObject("Canvas", rect: true).AddComponent<Canvas>());
        ClientDataController.Instance.Install(server.PlayerDataOf(key));
        foreach (string visit in (string[])["first", "second"])
        {
            Open($"challenge popup, {visit} time", ChallengePopup.Open);
            Open($"story map, {visit} time", () => manager.ShowPanel<PvEStoryModePanel>());
            Open($"series page, {visit} time", static () => StoryModeCharPagePopup.Open(1));
            manager.ClearPopUp();
            Open(null, () => manager.HidePanel<PvEStoryModePanel>());
        }

        Open(null, () => manager.ShowPanel<PvEStoryModePanel>());
        using var screen = new BenchScreen();
        var times = Enumerable.Range(0, Frames).Select(_ => Time(() =>
        {
            screen.Draw(world);
        })).Order().ToArray();
        Console.WriteLine($"frame of the map, drawn: median {times[Frames / 2]:0.0} ms");

        void Open(string? what, Action open)
        {
            double time = Time(open) + Enumerable.Range(0, OpeningFrames).Max(_ => Time(() => world.Step(1 / 60.0)));
            if (what is not null) Console.WriteLine($"{what}, without drawing: {time:0.0} ms");
        }
    }

    private static double Time(Action work)
    {
        var start = Stopwatch.GetTimestamp();
        work();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
}
