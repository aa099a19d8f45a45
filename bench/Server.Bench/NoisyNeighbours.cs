/*
 * Measures one player's answer times over TCP, first alone and then beside eight clients that keep
 * the server busy. Measure prepares the accounts and requests on a test server, stops it and opens
 * a network server on the same data folder. Play paces the quiet player, while MakeNoise runs on
 * one thread per neighbour until isOver is set. Each thread has its own client, but all of them
 * send the same prepared requests.
 */
using System.Diagnostics;
using System.Net;

namespace ZarnGame;

/// <summary>How long a player waits for answers while others send the dearest requests that they may, as fast as the server takes them.</summary>
internal static class NoisyNeighbours
{
    private const int Neighbours = 8;
    private const int Seconds = 30;

    /// <summary>With more, the server would hang up.</summary>
    private const int MostWaiting = 60;

    private static readonly TimeSpan Pause = TimeSpan.FromMilliseconds(20);

    public static void Measure()
    {
        using var prepared = new TestServer(static options => options with { VerifiesPeeks = false }, DateTime.Now);
        // One account more than there are neighbours: the last is the player's, the others make
        // noise.
        List<LoginData> logins = [.. Enumerable.Range(0, Neighbours + 1).Select(_ => prepared.CreateAccount(AccountStage.Veteran))];
        var requests = DearestOf(prepared, logins[0]);
        // Stopped before the next server opens its folder, but disposed only at the end of the
        // method, because the folder is still in use.
        prepared.Stop();

        using var server = new NetworkServer(new ServerOptions(prepared.DataFolder), IPAddress.Loopback, tcpPort: 0, udpPort: 0);
        var links = new NetworkLinks(new KnownServers(prepared.DataFolder));
        using var player = LogIn(logins[^1]);
        // Play returns the client's own list, which the next Play clears, so each report has to be
        // printed before the player goes on.
        Report("alone", Play(player));
        var (isOver, answers) = (false, 0);
        List<Thread> noise = [.. logins.SkipLast(1).Select(login => new Thread(() => MakeNoise(login)))];
        noise.ForEach(static neighbour => neighbour.Start());
        Report($"beside {Neighbours} noisy ones", Play(player));
        isOver = true;
        // Only after Join are all the neighbours' answers added up.
        noise.ForEach(static neighbour => neighbour.Join());
        Console.WriteLine($"They got {answers / Seconds} answers a second");

        BenchClient LogIn(LoginData credentials)
        {
            var client = new BenchClient(links, LinkProtocol.Tcp, server.PortOf(LinkProtocol.Tcp));
            client.LogIn(credentials);
            return client;
        }

        void MakeNoise(LoginData credentials)
        {
            using var client = LogIn(credentials);
            for (var sent = 0; !isOver; client.Service())
            {
                // Sends at most one request per pass, so about 66 a second for each neighbour, and
                // none while 60 are unanswered.
                if (client.Waiting < MostWaiting) client.Send(requests[sent++ % requests.Count]);
                Thread.Sleep(15);
            }
            // The neighbours end at about the same time and share this sum.
            Interlocked.Add(ref answers, client.Answers);
        }
    }

    /// <summary>Those that look at many records, and the largest that changes one.</summary>
    private static List<RequestBase> DearestOf(TestServer server, LoginData login)
    {
        var client = server.Connect(login);
        client.LogIn().Require();
        var placed = client.Data.playerDecoDeck![0].DecosInDeck[0];
        // Repeats one decoration that the account has already placed 3000 times, so the account
        // needs at least one.
        var edits = new Homeland_EditDataItem { editMode = EHomelandEditMode.Change, newDecoCombination = [.. Enumerable.Repeat(placed, 3000)] };
        var readings = Rehearsal.Requests(replays: 10).Select(request => request.Make(client));
        return [.. readings, new GetAllPlayerDataRequest(), new ChangePlayerNowUseDecoRequest([edits])];
    }

    private static List<double> Play(BenchClient player)
    {
        // Drops the times of the login and of an earlier round.
        player.AnswerTimes.Clear();
        // Each request waits for its answer and then pauses for 20 ms, so the player never queues
        // behind its own requests.
        for (var watch = Stopwatch.StartNew(); watch.Elapsed.TotalSeconds < Seconds; Thread.Sleep(Pause))
            player.Ask(new SetPlayerFlagRequest("Bench", $"{watch.ElapsedTicks}"));
        return player.AnswerTimes;
    }

    private static void Report(string when, List<double> times)
    {
        times.Sort();
        // Of 1000 sorted times, the 99% figure is at index 990, so ten are as long or longer.
        Console.WriteLine($"{when,-24} {times[times.Count / 2],7:0.0} ms, 99% within {times[times.Count * 99 / 100]:0.0} ms, the longest {times[^1]:0.0}");
    }
}
