/*
 * Fills a union's chat through a member's requests, times searches by a second client, then opens
 * the union panel with the member's data. The chat is written before that data is fetched for the
 * client. Opening the tabs ends on the chat, which the two scrolling rounds then use: one only
 * steps the world, the other also draws, so comparing them shows the price of drawing.
 */
using System.Numerics;
using Morvia.Game.Relay.Operations;
using ZarnGame;
using static ZarnGame.Game.ThreadClock;

/// <summary>What a union costs: the server's answers, opening its tabs, and a frame while a full chat is scrolled.</summary>
internal static class UnionChat
{
    private const int Frames = 900;

    public static void Measure()
    {
        BenchStart.LikeTheGame();
        using var server = new TestServer(static options => options with { VerifiesPeeks = false });
        var (member, stranger) = (server.LogIn(AccountStage.Veteran), server.LogIn(AccountStage.WeekOld));
        // Stops ten lines short of the log's capacity. Select is lazy, so each request is sent and
        // timed only as the sequence is read.
        FrameTimes.Report("a chat line, with codec and commit", Enumerable.Range(0, UnionLogs.Capacity - 10).Select(line =>
            Time(() => member.Do(new AddUnionLogRequest(new UnionChatLogData($"Line {line} of a long evening in the union's chat"))))));
        FrameTimes.Report("a search", Enumerable.Range(0, 20).Select(_ => Time(() => stranger.Do(new SearchUnionRequest("")))));

        using var world = BenchStart.MakeWorld();
        var player = server.PlayerDataOf(member.Key);
        // Nothing is unread, so the panel sends no request.
        player.playerDBEntity!.LastReadUnionMsgTime = player.playerDBEntity.LastReadUnionCardMsgTime = DateTime.MaxValue;
        TimeControl.SetServerDatetime(server.Now);
        var screens = BenchStart.Enter(player);
        Console.WriteLine($"opening the panel, without drawing: {Time(() => screens.ShowPanel<UnionPanel>()) + Time(Step):0.0} ms");
        var panel = screens.GetPanel<UnionPanel>();
        // The three tabs come round twice, so the first opening of each can be set against the
        // second.
        foreach (var tab in Enumerable.Repeat<EUnionSubType[]>([EUnionSubType.RequireCard, EUnionSubType.Info, EUnionSubType.Chat], 2).SelectMany(tabs => tabs))
            Console.WriteLine($"opening {tab}: {Time(() => panel.OpenPanelNew(tab)) + Time(Step):0.0} ms");

        using var screen = new BenchScreen();
        foreach (var isDrawn in (bool[])[false, true])
        {
            panel.ChatSubPanel.UpdateLogPanel();
            FrameTimes.Report(isDrawn ? "scrolled frame, drawn" : "scrolled frame, without drawing", Enumerable.Range(0, Frames).Select(frame => Time(() =>
            {
                // Set again in every frame, so the speed doesn't depend on what the view has made
                // of it: 600 frames at -2500, then 300 at 2500.
                panel.ChatSubPanel.scrollRect.Velocity = new Vector2(0, frame < Frames * 2 / 3 ? -2500 : 2500);
                if (isDrawn) screen.Draw(world, Step);
                else Step();
            })));
        }
        Console.WriteLine($"entries in the list: {panel.ChatSubPanel.EntryCount}");

        void Step() => world.Step(1 / 60.0);
    }
}
