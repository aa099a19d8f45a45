using System.Diagnostics;

namespace ZarnGame;

/// <summary>
/// How long requests hold the loop that find no computer accounts, boards or battles yet. Each has a new server. The commits aren't counted, and a
/// piece of work during which garbage was collected is given apart.
/// </summary>
internal static class FirstRequests
{
    /// <summary>As players meet a server: a few seconds after its start it has rehearsed them.</summary>
    public static void Measure()
    {
        var rehearsal = ThreadClock.Time(static () => Rehearsal.Run(GameContent.Tables));
        Console.WriteLine($"The rehearsal takes {rehearsal:0} ms");
        MeasureTwice();
    }

    /// <summary>The second round shows what is left when the code has been compiled.</summary>
    public static void MeasureTwice()
    {
        for (var round = 0; round < 2; round++)
        {
            foreach (var (subject, make) in Rehearsal.Requests(replays: 10))
                Ask(subject, make);
        }
    }

    private static void Ask(string subject, Func<TestClient, RequestBase> make)
    {
        using var server = Rehearsal.NewServer(static options => options with { RunsBackgroundWorkInline = false });
        // The virtual clock must not outrun the pool.
        server.Stepped += static () => Thread.Sleep(1);
        var client = Rehearsal.LogIn(server);
        Measure(subject, server, client, make);
        // Now everything exists, but has to be read.
        server.Restart();
        client.Reconnect();
        Measure("  after a restart", server, client, make);
    }

    public static void Measure(string subject, TestServer server, TestClient client, Func<TestClient, RequestBase> make)
    {
        using var entered = server.Server.Context.Enter();
        var request = client.Send(make(client));
        var (asked, longest, collecting, whole) = (Stopwatch.GetTimestamp(), 0.0, 0.0, 0.0);
        while (client.AnswerTo(request) == null)
        {
            server.Server.WaitForWork();
            var collections = GC.CollectionCount(0);
            var time = ThreadClock.Time(server.Server.RunDueWork);
            server.Server.EndBatch();
            whole += time;
            if (GC.CollectionCount(0) == collections) longest = Math.Max(longest, time);
            else collecting = Math.Max(collecting, time);
        }
        Console.WriteLine($"{subject,-28} held the loop for {longest,6:0.0} ms at once, {collecting,6:0.0} with a collection, {whole,6:0.0} in all; " +
            $"answered after {Stopwatch.GetElapsedTime(asked).TotalMilliseconds,6:0} ms");
    }
}
