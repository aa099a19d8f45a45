using System.Diagnostics;
using System.Numerics;
using Engine;
using ZarnGame;

/// <summary>What the screens of friends and mail cost: opening each twice, and a frame while a full friend list is scrolled.</summary>
internal static class FriendScreens
{
    private const int Frames = 300;

    public static void Measure()
    {
        BenchStart.LikeTheGame();
        using var server = new TestServer(static options => options with { VerifiesPeeks = false });
        string key = server.CreateAccount(AccountStage.Veteran).PlayerKey;
        server.Run(() =>
        {
            var friendships = server.Get<Friendships>();
            foreach (string other in server.Get<ComputerPlayers>().All().Select(static account => account.Key).Except(friendships.Of(key)).Take(60).ToList())
                friendships.Add(key, other);
        });

        using var world = new World();
        world.Screen.Set(1920, 1080);
        GameWorld.Enter();
        var manager = InterfaceScene.MakeManager(new SceneObject("Canvas", rect: true).AddComponent<Canvas>());
        ClientDataController.Instance.Install(server.PlayerDataOf(key));
        foreach (var popup in (Type[])[typeof(MailBoxPanel), typeof(MailBoxPanel), typeof(FriendPanel), typeof(FriendPanel)])
        {
            manager.ClearStack_ForceVer();
            Console.WriteLine($"opening {popup.Name}, without drawing: {Time(() => manager.PopupDirectly(popup)) + Time(() => world.Step(1 / 60.0)):0.0} ms");
        }

        using var screen = new BenchScreen();
        var list = manager.GetPopup<FriendPanel>().GetComponentInChildren<ScrollView>(includeInactive: true)!;
        var times = Enumerable.Range(0, Frames).Select(frame => Time(() =>
        {
            list.Velocity = new Vector2(0, frame / 30 % 2 == 0 ? 2500 : -2500);
            screen.Draw(world);
        })).Order().ToArray();
        Console.WriteLine($"scrolled frame, drawn: median {times[Frames / 2]:0.0} ms, one in twenty above {times[Frames * 19 / 20]:0.0} ms");
    }

    private static double Time(Action work)
    {
        var start = Stopwatch.GetTimestamp();
        work();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
}
