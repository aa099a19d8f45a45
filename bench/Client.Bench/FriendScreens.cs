/*
 * Makes a veteran with up to 60 added friends on a test server, installs the player's data in a
 * client world, and times the mail and friend popups there. Both are opened twice in a row, so the
 * second figure shows what is left once a popup has been open. The friend popup comes last because
 * its list is then scrolled.
 */
using System.Numerics;
using Engine;
using ZarnGame;
using static ZarnGame.Game.ThreadClock;

/// <summary>What the screens of friends and mail cost: opening each twice, and a frame while a full friend list is scrolled.</summary>
internal static class FriendScreens
{
    private const int Frames = 300;

    public static void Measure()
    {
        BenchStart.LikeTheGame();
        using var server = new TestServer(static options => options with { VerifiesPeeks = false });
        var key = server.CreateAccount(AccountStage.Veteran).PlayerKey;
        server.Run(() =>
        {
            var friendships = server.Get<Friendships>();
            // ToList ends the reading of friendships before the loop adds to them.
            foreach (var other in server.Get<ComputerPlayers>().All().Select(static account => account.Key).Except(friendships.Of(key)).Take(60).ToList())
                friendships.Add(key, other);
        });

        using var world = BenchStart.MakeWorld();
        var manager = BenchStart.Enter(server.PlayerDataOf(key));
        foreach (var popup in (Type[])[typeof(MailBoxPanel), typeof(MailBoxPanel), typeof(FriendPanel), typeof(FriendPanel)])
        {
            manager.ClearStack_ForceVer();
            Console.WriteLine($"opening {popup.Name}, without drawing: {Time(() => manager.PopupDirectly(popup)) + Time(() => world.Step(1 / 60.0)):0.0} ms");
        }

        using var screen = new BenchScreen();
        var list = manager.GetPopup<FriendPanel>().GetComponentInChildren<ScrollView>(includeInactive: true)!;
        FrameTimes.Report("scrolled frame, drawn", Enumerable.Range(0, Frames).Select(frame => Time(() =>
        {
            // Set anew before each frame; the direction turns every 30 frames: 2500 for frames 0
            // to 29, -2500 for 30 to 59.
            list.Velocity = new Vector2(0, frame / 30 % 2 == 0 ? 2500 : -2500);
            screen.Draw(world);
        })));
    }
}
