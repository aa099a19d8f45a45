/*
 * Runs one named measurement, or without a name measures the game's links from end to end. The
 * default path times test fixtures, stores 200 veteran accounts in a folder, and then opens that
 * folder with a server inside the process and with a network server for each protocol. Clients log
 * in with the same accounts each time. Measure and Report turn elapsed times into percentiles,
 * while AskSteadily sends at a fixed rate. The servers take turns, because all of them use the one
 * folder.
 */
using System.Diagnostics;
using System.Net;
using ZarnGame;

// Run it in Release, on an idle machine. An argument names one of the measurements below, which give the loop's processor time. Without one it
// measures the links with veteran accounts, on the loopback address and a temporary folder.
const int Connections = 200;
// Each protocol uses up this many pairs of the 200 accounts. At least two are needed, because the
// first duel isn't reported.
const int Duels = 4;
const int RequestsPerSecond = 2000;
const int Seconds = 3;
Dictionary<string, Action> measurements = new()
{
    ["accounts"] = ManyAccounts.Measure,
    ["battles"] = CrowdInBattle.Measure,
    ["first"] = FirstRequests.Measure,
    ["first-unrehearsed"] = FirstRequests.MeasureTwice,
    ["noisy"] = NoisyNeighbours.Measure,
    ["return"] = LongBattle.Measure,
};
GameContent.Load();
// Matches exactly one argument.
if (args is [var name])
{
    if (measurements.TryGetValue(name, out var measure)) measure();
    else Console.Error.WriteLine($"There are: {string.Join(", ", measurements.Keys)}");
    return;
}

// Reported apart, because the first start also pays for compiling and loading.
Measure("the first TestGame with a veteran", 1, StartFixture);
Measure("a later one", 20, StartFixture);

using var prepared = new TestServer(options => options with { VerifiesPeeks = false });
var logins = Enumerable.Range(0, Connections).Select(_ => prepared.CreateAccount(AccountStage.Veteran)).ToList();
// The accounts must be on disk and the folder free before the servers below open it.
prepared.Stop();
// These clients act faster than people.
var options = new ServerOptions(prepared.DataFolder) { Limits = new() { RequestsPerSecond = 100_000, LoopShare = 1 } };
var serial = 0;

var inside = new GameServer(options);
using (new ServerThread(inside))
using (var client = new BenchClient(new InProcessLinks(new InProcessEndpoint { Acceptor = inside.Acceptor })))
{
    client.LogIn(logins[0]);
    Measure("inside the game: a stored request", 500, () => client.Ask(StoredRequest()));
    Measure("inside the game: all player data", 200, () => client.Ask(new GetAllPlayerDataRequest()));
    // Each level is asked once, so all the percentiles in its line show the same single time.
    foreach (var level in new[] { 1, 5, 10 })
    {
        var query = new GetListReplaySetting { replayType = EReplayListType.Top, arenaLv = level, limit = 10 };
        Measure($"inside the game: the first top list of arena {level}", 1, () => client.Ask(new GetListReplayRequest(query)));
    }
}

foreach (var protocol in Enum.GetValues<LinkProtocol>())
{
    using var server = new NetworkServer(options, IPAddress.Loopback, tcpPort: 0, udpPort: 0);
    var links = new NetworkLinks(new KnownServers(prepared.DataFolder));
    List<BenchClient> clients = [.. logins.Select(LogIn)];
    // Each battle takes a new pair, because recent opponents aren't matched again. The first one warms the code up.
    var duels = clients.Chunk(2).Skip(Duels * (int)protocol).Take(Duels).Select(BenchDuel.Play).ToList();
    Report($"{protocol}: a battle input reaches the opponent", [.. duels.Skip(1).SelectMany(static times => times)]);

    var watch = Stopwatch.StartNew();
    var requests = 0;
    for (; watch.Elapsed.TotalSeconds < Seconds; requests++)
    {
        var next = clients[requests % Connections];
        // Each connection has at most one open request here, so up to 200 are under way at once.
        next.WaitForAnswers();
        next.Send(StoredRequest());
    }
    // The rate below is worked out after this, so its time covers the answers to all requests
    // counted.
    clients.ForEach(static client => client.WaitForAnswers());
    Console.WriteLine($"{$"{protocol}: stored requests on {Connections} connections",-48} {requests / watch.Elapsed.TotalSeconds,8:0} a second");
    Report($"{protocol}: an answer at {RequestsPerSecond} stored requests a second", [.. AskSteadily(clients)]);
    clients.ForEach(static client => client.Dispose());

    BenchClient LogIn(LoginData credentials)
    {
        var client = new BenchClient(links, protocol, server.PortOf(protocol));
        client.LogIn(credentials);
        return client;
    }
}

// The growing number makes each request store a new value.
RequestBase StoredRequest() => new SetPlayerFlagRequest("Bench", $"{++serial}");

IEnumerable<double> AskSteadily(List<BenchClient> clients)
{
    // Forgets the times of the login, the duels and the throughput run.
    clients.ForEach(static client => client.AnswerTimes.Clear());
    var watch = Stopwatch.StartNew();
    for (var sent = 0; sent < RequestsPerSecond * Seconds || clients.Exists(static client => client.IsWaiting);)
    {
        // Sends what is due by the clock, whether or not answers have come: after half a second
        // 1000 requests, after three all 6000. A slow server therefore shows as longer times, not
        // as fewer requests.
        for (; sent < RequestsPerSecond * Math.Min(Seconds, watch.Elapsed.TotalSeconds); sent++) clients[sent % Connections].Send(StoredRequest());
        clients.ForEach(static client => client.Service());
    }
    return clients.SelectMany(static client => client.AnswerTimes);
}

static void StartFixture()
{
    // Disposed when the method ends, so the measured time includes closing the game.
    using var game = new TestGame();
    game.LogIn(AccountStage.Veteran);
}

static void Measure(string name, int count, Action act)
{
    var times = new double[count];
    for (var i = 0; i < count; i++)
    {
        var start = Stopwatch.GetTimestamp();
        act();
        times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
    Report(name, times);
}

static void Report(string name, double[] times)
{
    // Sorts the caller's array in place, which Within relies on.
    Array.Sort(times);
    Console.WriteLine($"{name,-56} {Within(50),8:0.00} ms, 95% within {Within(95):0.00} ms, 99% within {Within(99):0.00}");

    // Of 200 times, 95% gives index 190. Of 20, both 95% and 99% give index 19, the longest. An
    // empty array has no valid index.
    double Within(int percent) => times[times.Length * percent / 100];
}
