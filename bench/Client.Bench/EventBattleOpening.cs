/*
 * Starts a test game on a fixed Saturday and logs in twice: a player with a host that steps
 * screens, and a client that only sends requests. The requests are timed through the client, then
 * the screens and their boards are opened twice through the player. The board of the fair fight
 * stays open at the end, and its list is scrolled for the drawn frames.
 */
using Engine;
using Morvia.Core.Relay.Operations;
using Morvia.Game.Relay.Operations;
using ZarnGame;
using static ZarnGame.Game.ThreadClock;

/// <summary>What the single battle and the fair fight cost: their requests, the opening of their screens, and a frame of a scrolled board.</summary>
internal static class EventBattleOpening
{
    private const int OpeningFrames = 30;
    private const int Tries = 100;

    /// <summary>Late in the week, when the boards are full, and within the fair fight's opening hours.</summary>
    private static readonly DateTime Saturday = new(2026, 1, 31, 19, 30, 0);

    /// <summary>
    /// Looks the manager up at each use, so it is the one that is current when the passed action
    /// runs.
    /// </summary>
    private static OverlapUIManager Screens => OverlapUIManager.Instance;

    public static void Measure()
    {
        using var game = new TestGame(configure: static options => options with { VerifiesPeeks = false }, startedAt: Saturday);
        GameSprites.Store.Bake().GetAwaiter().GetResult();
        var (player, client) = (game.LogIn(AccountStage.Veteran), game.Server.LogIn(AccountStage.Veteran));
        // Single throws unless the veteran has exactly one single battle, so the account stage has
        // to provide one.
        var (run, occurrence) = (player.Data.SingleBattle_Current!.Values.Single(), player.Data.currentPvPFairFightEvent!);
        Ask("the run", new GetSingleBattleInfoRequest(run.singleBattleId));
        Ask("the run's board", new GetLeaderBoardRequest(ELeaderBoardType.SingleBattle, mainKey: run.key, itemCount: 20));
        Ask("the fair fight's board",
            new GetLeaderBoardRequest(ELeaderBoardType.FairFight, ELeaderBoardTarget.TotalWinCount, mainKey: occurrence.key, itemCount: 20));

        player.Do(static () => Screens.ShowPanel<MainPanel>());
        player.WaitFor<MainPanel>();
        foreach (var visit in (string[])["first", "second"])
        {
            Open($"single battle, {visit} time", () => SingleModeMatchMakingPanel.Open(run));
            Open($"its board, {visit} time", static () => Screens.PopupDirectly<SingleBattle_LeaderBoardPopup>());
            player.Do(static () => Screens.ClearPopUp());
            Open($"fair fight, {visit} time", () =>
            {
                Screens.GetPanel<PvPFairMatchMakingPanel>().SetData(occurrence);
                Screens.ShowPanel<PvPFairMatchMakingPanel>();
            });
            player.Do(static () => Screens.ClearPopUp());
            Open($"its board, {visit} time", static () => FairFight_LeaderBoardPopup.Open(onJoin: null));
            // After the second visit the board's popup stays, because the scroll measurement takes
            // its list from currentPopup.
            if (visit == "first") player.Do(static () => Screens.ClearPopUp());
        }

        using var screen = new BenchScreen();
        var list = player.Read(static () => Screens.currentPopup!.Object.GetComponentsInChildren<ScrollView>()[0]);
        var frame = Median(() =>
        {
            // Moves by a twentieth of the list each frame and wraps at 1, so 100 tries go through
            // the list about five times.
            player.Do(() => list.VerticalPosition = (list.VerticalPosition + 0.05f) % 1);
            // The host does the stepping here, so the time of a frame covers the host's step and
            // not just the world's.
            screen.Draw(player.Host.World, () => player.Host.Step());
        });
        Console.WriteLine($"scrolled board, drawn: median {frame:0.0} ms");

        // The same request object is sent 101 times: once for the first figure, then 100 times for
        // the median.
        void Ask(string what, RequestBase request) => Console.WriteLine(
            $"{what}, with codec and commit: first {Time(() => client.Do(request)):0.0} ms, then median {Median(() => client.Do(request)):0.0} ms");

        void Open(string what, Action open)
        {
            // Adds the slowest of the 30 frames to the call, not their sum: a call of 4 ms with
            // frames of 1, 9 and 2 ms gives 13 ms.
            var time = Time(() => player.Do(open)) + Enumerable.Range(0, OpeningFrames).Max(_ => Time(() => player.Host.Step()));
            Console.WriteLine($"{what}, with the server's work, without drawing: {time:0.0} ms");
        }
    }

    private static double Median(Action work) => FrameTimes.Median(Tries, work);
}
