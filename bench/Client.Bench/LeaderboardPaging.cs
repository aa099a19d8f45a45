/*
 * Asks a test server three times for all leaderboards and then shows the last answer in a board
 * view built from its template, without the screen around it. Three boards are shown and timed
 * with one frame each. At the end the first board is shown again and scrolled while its frames are
 * drawn.
 */
using System.Numerics;
using Engine;
using Morvia.Game.Entity;
using Morvia.Game.Relay.Operations;
using ZarnGame;
using static ZarnGame.Game.ThreadClock;

/// <summary>What the general leaderboards cost: the server's answer, showing a page, and a frame while a page is scrolled.</summary>
internal static class LeaderboardPaging
{
    private const int Frames = 300;

    public static void Measure()
    {
        BenchStart.LikeTheGame();
        using var server = new TestServer(static options => options with { VerifiesPeeks = false });
        var client = server.LogIn(AccountStage.Veteran);
        var ids = server.Run(static () => LeaderboardDisplayExcelManager.Instance.GetAllLeaderboardIDs());
        // Filled inside the timed action; each visit replaces it, so the view below gets the third
        // answer.
        Dictionary<string, GeneralLeaderboardData>? boards = null;
        foreach (var visit in (string[])["first", "second", "third"])
        {
            // Made outside the timed action, so only asking and reading the answer count.
            var request = new GeneralLeaderboardRequest(ids);
            var time = Time(() => boards = client.Ask<GeneralLeaderboardResponse>(request).leaderboardData);
            Console.WriteLine($"{visit} request for all {ids.Count} boards, with codec and commit: {time:0.0} ms");
        }

        using var world = BenchStart.MakeWorld();
        var canvas = new SceneObject("Canvas", rect: true).AddComponent<Canvas>();
        ClientDataController.Instance.Install(server.PlayerDataOf(client.Key));
        var view = StaticDataGetter.Templates.Instantiate(nameof(GeneralBoardView), canvas.Transform)!.GetComponent<GeneralBoardView>()!;
        view.Store(boards);
        foreach (var id in ids.Take(3))
            Console.WriteLine($"showing {id}, without drawing: {Time(() => view.ShowLeaderboardOnPage(id, 0)) + Time(() => world.Step(1 / 60.0)):0.0} ms");

        using var screen = new BenchScreen();
        var list = view.Object.GetComponentsInChildren<ScrollView>()[0];
        // The loop above has left another board on the page if there are several, so the first is
        // chosen again. This needs at least one id.
        view.ShowLeaderboardOnPage(ids[0], 0);
        FrameTimes.Report("scrolled frame, drawn", Enumerable.Range(0, Frames).Select(frame => Time(() =>
        {
            // Over 300 frames the list gets ten stretches of 30, five in each direction, so it
            // keeps moving instead of running to one end and resting there.
            list.Velocity = new Vector2(0, frame / 30 % 2 == 0 ? 2500 : -2500);
            screen.Draw(world);
        })));
    }
}
