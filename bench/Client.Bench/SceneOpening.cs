using Engine;
using ZarnGame;

/// <summary>What the steps of some scenes cost, first and second time, and a frame while a list of them is scrolled.</summary>
internal static class SceneOpening
{
    private const int Frames = 100;

    /// <summary>Enough for a panel that waits for the former one to fade, and for the server's answer.</summary>
    private const int OpeningFrames = 60;

    public static void Measure()
    {
        BenchStart.LikeTheGame();
        MeasureReplayList();
        foreach (var make in (Func<Scene>[])[() => new GachaScene(), () => new LotteryScene(), () => new ReplayListScene(), () => new RewardMapScene()])
        {
            foreach (var visit in (string[])["first", "second"]) Measure(make(), visit);
        }
    }

    /// <summary>From the lobby, as a player opens it.</summary>
    private static void MeasureReplayList()
    {
        using var world = new World();
        world.Screen.Set(1920, 1080);
        ClientClock client = new(world, new LobbyScene().Open);
        for (var i = 0; i < OpeningFrames; i++) world.Step(1 / 60.0);
        foreach (var visit in (string[])["first", "second", "third"])
        {
            var time = client.Time(() => OverlapUIManager.Instance.Popup<NewReplayListPopup>());
            time += Enumerable.Range(0, OpeningFrames).Max(_ => client.Time(() => world.Step(1 / 60.0)));
            Console.WriteLine($"the replay list from the lobby, {visit} time, without drawing: {time:0.0} ms");
            OverlapUIManager.Instance.ClearPopUp();
            for (var i = 0; i < OpeningFrames; i++) world.Step(1 / 60.0);
        }
    }

    private static void Measure(Scene scene, string visit)
    {
        using var world = new World();
        world.Screen.Set(1920, 1080);
        // The scene logs in first, which is no part of the screen.
        ClientClock client = new(world, scene.Open);
        Report("opened", static () => { });
        foreach (var step in scene.Steps) Report(step.Name, step.Run);
        if (visit == "first") return;

        using var screen = new BenchScreen();
        var rest = Median(static () => { });
        Console.WriteLine($"{scene.Name}, frame of the last step, drawn: median {rest:0.0} ms");
        if (world.FindComponent<ScrollView>() is not { } list) return;
        var scrolled = Median(() => list.VerticalPosition = (list.VerticalPosition + 0.05f) % 1);
        Console.WriteLine($"{scene.Name}, scrolled, drawn: median {scrolled:0.0} ms");

        void Report(string what, Action run)
        {
            var time = client.Time(run) + Enumerable.Range(0, OpeningFrames).Max(_ => client.Time(() => world.Step(1 / 60.0)));
            Console.WriteLine($"{scene.Name}, {what}, {visit} time, without drawing: {time:0.0} ms");
        }

        double Median(Action change) => FrameTimes.Median(Frames, () =>
        {
            change();
            screen.Draw(world);
        });
    }
}
