namespace ZarnGame.Game;

/// <summary>
/// Makes the most of what has paid once: sends it again behind each other request, and has new accounts send it for a friend. What pays every time makes
/// something from nothing.
/// </summary>
/// <param name="ask">Sends a request as that client. False if it has ended a battle, which may pay.</param>
internal sealed class Greedy(TestServer server, FuzzValues values, Func<TestClient, RequestBase, bool> ask)
{
    private const int Rounds = 12;
    private const int MostKept = 30;

    private readonly List<RequestBase> accepted = [];
    private readonly HashSet<Type> repeated = [];

    /// <summary>Call it for each account: its requests name its own records.</summary>
    public void Forget()
    {
        accepted.Clear();
        repeated.Clear();
    }

    public void Note(RequestBase request)
    {
        accepted.Add(request);
        if (accepted.Count > MostKept) accepted.RemoveAt(0);
    }

    /// <summary>Another request may undo what keeps this one from paying again: one that names the same thing, or any that was accepted.</summary>
    public void Repeat(TestClient client, RequestBase paid)
    {
        if (!repeated.Add(paid.GetType())) return;
        var texts = FuzzValues.ContentsOf(paid).Select(static part => part.Value).OfType<string>().Where(static text => text != "").Distinct().ToList();
        var others = texts.SelectMany(text => RequestFuzzer.RequestTypes.Select(type => values.MakeAbout(type, text))).OfType<RequestBase>();
        foreach (var other in others.Concat(accepted).ToList())
        {
            if (!client.Link.IsConnected) return;
            if (PaysAgain(client, other, paid)) throw new TestFault($"With {other.GetType().Name} in between, {paid.GetType().Name} pays each time");
        }
    }

    public void SendFromNewAccounts(RequestBase request, TestClient friend)
    {
        for (var round = 0; round < Rounds; round++)
        {
            var helper = server.LogIn();
            server.Run(() => server.Get<Friendships>().Add(helper.Key, friend.Key));
            var before = FuzzWealth.Of(server, friend);
            var goesOn = ask(helper, request);
            helper.Link.Dispose();
            if (!goesOn || !FuzzWealth.HasGrown(before, FuzzWealth.Of(server, friend))) return;
        }
        throw new TestFault("It pays a friend from each new account");
    }

    private bool PaysAgain(TestClient client, RequestBase other, RequestBase paid)
    {
        for (var round = 0; round < Rounds; round++)
        {
            var before = FuzzWealth.Of(server, client);
            if (!ask(client, other) || !ask(client, paid) || !FuzzWealth.HasGrown(before, FuzzWealth.Of(server, client))) return false;
        }
        return true;
    }
}
