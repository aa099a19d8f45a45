namespace ZarnGame;

/// <summary>How long a player who returns to a battle after a restart holds the loop, by the battle's length.</summary>
internal static class LongBattle
{
    private static readonly int[] Lengths = [15, 60, 120, 180];

    public static void Measure()
    {
        // As a server's thread does at its start.
        OperationClient.InitializeAsync();
        Rehearsal.Run(GameContent.Tables);
        // Twice, because the first round compiles what is left.
        foreach (var length in Lengths.Concat(Lengths)) Measure(length);
    }

    private static void Measure(int length)
    {
        using var server = Rehearsal.NewServer(static options => options with { RunsBackgroundWorkInline = false });
        server.Stepped += static () => Thread.Sleep(1);
        var client = server.LogIn();
        var fighter = new TestFighter(server, client, seed: length).Search();
        fighter.PlayUntil(() => fighter.Battle?.pastPIAQueue.Count >= length || fighter.Conclusion != null);
        fighter.Dispose();
        var (room, inputs) = (fighter.Room!, fighter.Battle!.pastPIAQueue.ToList());
        using (server.Server.Context.Enter())
        {
            var time = ThreadClock.Time(() => new RoomBattle(room.battleSetting, static _ => { }).Start(inputs));
            Console.WriteLine($"{inputs.Count} inputs{(fighter.Conclusion == null ? "" : " to the end")} take {time:0.0} ms to run again");
        }
        server.Restart();
        client.Reconnect();
        FirstRequests.Measure("  a return to that battle", server, client, _ => new EnterBattleRoomRequest(room.roomId, room.password, client.Key));
    }
}
