namespace ZarnGame;

/// <summary>How much of a processor the server needs for a thousand people in battles against each other, who play at the pace of people.</summary>
internal static class CrowdInBattle
{
    private const int People = 1000;
    private const int StepsPerSecond = 4;
    private const int SecondsPerInput = 3;
    private const int Seconds = 60;

    public static void Measure()
    {
        using var server = new TestServer(static options => options with { VerifiesPeeks = false });
        List<TestClient> clients = [.. Enumerable.Range(0, People).Select(_ => server.LogIn())];
        double clientsBegan = 0, clientsTook = 0;
        server.Stepped += () => clientsBegan = ThreadClock.Now();
        List<TestFighter> fighters = [.. clients.Select((client, seed) => new TestFighter(server, client, seed))];
        server.Stepped += () => clientsTook += ThreadClock.Now() - clientsBegan;

        var decks = clients.ConvertAll(static client => client.Data.playerDeck!.Keys.First());
        // All at once, so that nobody waits long enough to get a computer's account.
        foreach (var (client, deck) in clients.Zip(decks))
            client.Send(new StartMatchmakingRequest(deck, EGameMode.PvP, []));
        var opening = ServerTime(() => fighters[0].PlayUntil(() => fighters.TrueForAll(static fighter => fighter.Battle != null), mostSeconds: 60));
        int inputs = Inputs(), steps = 0;
        List<double> times = [];
        var playing = ServerTime(() =>
        {
            for (; steps < Seconds * StepsPerSecond; steps++)
            {
                foreach (var (index, fighter) in fighters.Index())
                    fighter.Answers = (index / 2 + steps) % (SecondsPerInput * StepsPerSecond) == 0;
                times.Add(ServerTime(() => server.Step(TimeSpan.FromSeconds(1.0 / StepsPerSecond))));
            }
        });
        Console.WriteLine($"{People} people search at once: {opening:0} ms of the loop until all are in {Rooms().Count()} battles");
        Console.WriteLine($"{People} people in battle: {playing / Seconds / 10:0.0}% of one core for {(Inputs() - inputs) / Seconds} inputs a second; " +
            $"the slowest quarters of a second took {string.Join(", ", times.OrderDescending().Take(5).Select(static time => $"{time:0}"))} ms");

        IEnumerable<TestFighter> Rooms() => fighters.DistinctBy(static fighter => fighter.Room!.roomId);

        int Inputs() => Rooms().Sum(static fighter => fighter.Battle!.pastPIAQueue.Count);

        // Without what the clients do on the same thread after each step.
        double ServerTime(Action work)
        {
            var before = clientsTook;
            return ThreadClock.Time(work) - (clientsTook - before);
        }
    }
}
