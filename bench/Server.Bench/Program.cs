using System.Diagnostics;
using System.Net;
using ZarnGame;

// Measures the server with veteran accounts, on the loopback address and a temporary folder. Run it in Release, on an idle machine.
const int Connections = 200;
GameContent.Load();

Measure("the first TestGame with a veteran", 1, StartFixture);
Measure("a later one", 20, StartFixture);

using var prepared = new TestServer(options => options with { VerifiesPeeks = false });
var logins = Enumerable.Range(0, Connections).Select(_ => prepared.CreateAccount(AccountStage.Veteran)).ToList();
prepared.Stop();
var options = new ServerOptions(prepared.DataFolder) { ExtraServices = [typeof(RelayingHandler)], Limits = new() { RequestsPerSecond = 100_000 } };
int serial = 0;

var inside = new GameServer(options);
using (new ServerThread(inside))
using (var client = new BenchClient(new InProcessLinks(new InProcessEndpoint { Acceptor = inside.Acceptor })))
{
    client.LogIn(logins[0]);
    Measure("inside the game: a stored request", 500, () => client.Ask(StoredRequest()));
    Measure("inside the game: all player data", 200, () => client.Ask(new GetAllPlayerDataRequest()));
}

foreach (var protocol in Enum.GetValues<LinkProtocol>())
{
    using var server = new NetworkServer(options, IPAddress.Loopback, tcpPort: 0, udpPort: 0);
    var links = new NetworkLinks(new KnownServers(prepared.DataFolder));
    List<BenchClient> clients = [.. logins.Take(2).Select(LogIn)];
    Measure($"{protocol}: stored and passed to another client", 500, () =>
    {
        int before = clients[1].Events;
        clients[0].Send(new SendNotifyStateChangeRequest());
        clients[1].WaitUntil(() => clients[1].Events > before);
    });

    clients.AddRange(logins.Skip(2).Select(LogIn));
    var watch = Stopwatch.StartNew();
    int requests = 0;
    for (; watch.Elapsed.TotalSeconds < 3; requests++)
    {
        var next = clients[requests % Connections];
        next.WaitForAnswers();
        next.Send(StoredRequest());
    }
    clients.ForEach(static client => client.WaitForAnswers());
    Console.WriteLine($"{$"{protocol}: stored requests on {Connections} connections",-48} {requests / watch.Elapsed.TotalSeconds,8:0} a second");
    clients.ForEach(static client => client.Dispose());

    BenchClient LogIn(LoginData credentials)
    {
        var client = new BenchClient(links, protocol, server.PortOf(protocol));
        client.LogIn(credentials);
        return client;
    }
}

RequestBase StoredRequest() => new SetPlayerFlagRequest("Bench", $"{++serial}");

static void StartFixture()
{
    using var game = new TestGame();
    game.LogIn(AccountStage.Veteran);
}

static void Measure(string name, int count, Action act)
{
    double[] times = new double[count];
    for (int i = 0; i < count; i++)
    {
        long start = Stopwatch.GetTimestamp();
        act();
        times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
    Array.Sort(times);
    Console.WriteLine($"{name,-48} {times[count / 2],8:0.00} ms, 95% within {times[count * 95 / 100]:0.00} ms");
}
