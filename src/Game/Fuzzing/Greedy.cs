namespace ZarnGame.Game;

/// <summary>
/// Makes the most of what has paid once: sends it together with other requests in any order, and has new accounts send it for a friend. What pays every
/// time makes something from nothing.
/// </summary>
/// <param name="ask">Sends a request as that client. False if it has ended a battle, which may pay.</param>
internal sealed class Greedy(TestServer server, Func<TestClient, RequestBase, bool> ask)
{
    private const int Rounds = 12;
    private const int MostKept = 30;

    private readonly List<RequestBase> accepted = [];

    /// <summary>Call it for each account: its requests name its own records.</summary>
    public void Forget() => accepted.Clear();

    public void Note(RequestBase request)
    {
        accepted.Add(request);
        if (accepted.Count > MostKept) accepted.RemoveAt(0);
    }

    public void Repeat(TestClient client, RequestBase paid)
    {
        List<RequestBase> sequence = [paid, .. Enumerable.Range(0, 1 + FuzzValues.Below(3)).Select(_ => FuzzValues.Pick(accepted))];
        RandomGenerator.GetRandomSortList(sequence);
        for (int round = 0; round < Rounds; round++)
        {
            long[] before = FuzzWealth.Of(server, client);
            if (!sequence.TrueForAll(request => ask(client, request)) || !FuzzWealth.HasGrown(before, FuzzWealth.Of(server, client))) return;
        }
        throw new TestFault($"In turn, {string.Join(", ", sequence.Select(static request => request.GetType().Name))} pay each time that they are sent");
    }

    public void SendFromNewAccounts(RequestBase request, TestClient friend)
    {
        for (int round = 0; round < Rounds; round++)
        {
            var helper = server.LogIn();
            server.Run(() => server.Get<Friendships>().Add(helper.Key, friend.Key));
            long[] before = FuzzWealth.Of(server, friend);
            bool goesOn = ask(helper, request);
            helper.Link.Dispose();
            if (!goesOn || !FuzzWealth.HasGrown(before, FuzzWealth.Of(server, friend))) return;
        }
        throw new TestFault("It pays a friend from each new account");
    }
}
