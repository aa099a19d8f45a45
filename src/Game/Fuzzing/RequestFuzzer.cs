using Relay;

namespace ZarnGame.Game;

/// <summary>
/// Sends a server made-up and damaged requests. None may make it log an error, change anything when refused, take anything from a bystander,
/// push a balance below zero, or pay again and again. <see cref="Greedy"/>, <see cref="Noisy"/> and <see cref="Nosy"/> look for what takes more than
/// one request, for what holds up others, and for what is nobody else's business.
/// </summary>
public sealed class RequestFuzzer : IDisposable
{
    private const int MessagesForOneAccount = 1000;
    /// <summary>A request that pays this often in a row without costing anything makes something from nothing.</summary>
    private const int SuspiciousRepeats = 20;

    /// <summary>Developers' requests are refused before they are read.</summary>
    private static readonly List<Type> Requests = [.. OperationClient.RequestTypes
        .Where(static entry => entry.Key < (int)RelayOperationCode.BackstageLoginOperation).OrderBy(static entry => entry.Key).Select(static e => e.Value)];

    /// <summary>Clients know these from their lessons, not from the server.</summary>
    private static readonly List<string> TutorialCodes = [.. typeof(TutorialCheatGOPBase).Assembly.GetTypes()
        .Where(static type => type.IsSubclassOf(typeof(TutorialCheatGOPBase)))
        .Select(static type => type.GetField("FLAG_NAME")?.GetValue(null)).OfType<string>()];

    private readonly TestServer server = new();
    private readonly FuzzValues values = new();
    private readonly TestClient bystander;

    /// <summary>Of every account that sends requests.</summary>
    private readonly TestClient friend;

    private readonly Greedy greedy;
    private readonly Noisy noisy;
    private readonly Nosy nosy;
    private readonly Action<Type> onSuccess;
    private TestClient client = null!;
    private string lastRequest = "";
    private RequestBase? latestGain;
    private bool hasBattleEnded;

    private RequestFuzzer(Action<Type> onSuccess)
    {
        this.onSuccess = onSuccess;
        bystander = server.LogIn(AccountStage.WeekOld);
        friend = server.LogIn(AccountStage.WeekOld);
        // What the requests are made of must not hold the secrets, since some answers repeat a part of their request.
        values.Learn(server.PlayerDataOf(bystander.Key));
        TutorialCodes.ForEach(code => values.Learn(new TutorialCheatRequest(code)));
        nosy = new Nosy(server, bystander);
        greedy = new Greedy(server, values, (sender, request) => Ask(sender, request) != null && !hasBattleEnded);
        noisy = new Noisy(request => client.Link.IsConnected && Ask(client, request) != null);
    }

    public static IReadOnlyList<Type> RequestTypes => Requests;

    /// <param name="onSuccess">Told the class of each request that the server accepted.</param>
    /// <returns>What went wrong first, or <c>null</c>. The same seed repeats it.</returns>
    public static string? Run(int seed, int messages, Action<Type>? onSuccess = null)
    {
        using var context = new GameContext(TimeProvider.System, seed, GameContent.Tables).Enter();
        using var fuzzer = new RequestFuzzer(onSuccess ?? (static _ => { }));
        var sent = 0;
        try
        {
            for (; sent < messages; sent++) fuzzer.Step(sent);
            return null;
        }
        catch (TestFault fault)
        {
            return $"{fuzzer.lastRequest}: {fault.Message}\nTo repeat it: ./run fuzz --runs 1 --seed {seed} --messages {sent + 1}";
        }
    }

    public void Dispose()
    {
        server.FailsOnErrors = false;
        server.Dispose();
    }

    private void Step(int number)
    {
        if (number % MessagesForOneAccount == 0) ChangeAccount();
        if (FuzzValues.Below(200) == 0) server.MoveDate(TimeSpan.FromMinutes(FuzzValues.Below(3000)));
        else if (FuzzValues.Below(50) == 0) server.Step(TimeSpan.FromSeconds(FuzzValues.Below(30)));
        if (!client.Link.IsConnected || !server.Server.Presence.OnlineKeys.Contains(client.Key)) client.Reconnect();

        var request = (RequestBase)values.Make(FuzzValues.Pick(Requests))!;
        lastRequest = request.GetType().Name;
        var theirs = FuzzWealth.Of(server, bystander);
        switch (FuzzValues.Below(20))
        {
            case 0:
                SendDamaged(request, -1 - number);
                break;
            case 1:
                SendAsStranger(request);
                break;
            case 2 when latestGain is { } paid:
                latestGain = null;
                greedy.Repeat(client, paid);
                break;
            case 3:
                noisy.Send(request);
                break;
            default:
                SendWhileItPays(request);
                break;
        }
        if (FuzzWealth.HasShrunk(theirs, FuzzWealth.Of(server, bystander))) throw new TestFault("Another player has lost something");
    }

    private void ChangeAccount()
    {
        client?.Link.Dispose();
        client = server.LogIn(FuzzValues.Pick(Enum.GetValues<AccountStage>()));
        server.Run(() => server.Get<Friendships>().Add(client.Key, friend.Key));
        greedy.Forget();
        latestGain = null;
        values.Learn(server.PlayerDataOf(client.Key));
    }

    private void SendDamaged(RequestBase request, int id)
    {
        foreach (var (data, index, isLast) in OperationBase.Split(Damage.OfBody(OperationBase.Serialize(request))))
            client.Link.Send(new MessagePart(id, request.Code, data, index, isLast));
        server.Step(TestServer.Frame);
    }

    private void SendAsStranger(RequestBase request)
    {
        var stranger = server.Connect();
        stranger.Send(request);
        server.Step(TestServer.Frame);
        stranger.Link.Dispose();
    }

    private void SendWhileItPays(RequestBase request)
    {
        var friends = FuzzWealth.Of(server, friend);
        for (var repeats = 0; repeats < SuspiciousRepeats; repeats++)
        {
            var before = FuzzWealth.Of(server, client);
            if (Ask(client, request) is not { } answer) return;
            var after = FuzzWealth.Of(server, client);
            if (after.Min() < 0) throw new TestFault($"A balance is below zero: {string.Join(", ", after)}");
            // It has paid meanwhile, whatever the request was.
            if (hasBattleEnded) return;
            if (answer.ResultCode < 0 && !before.SequenceEqual(after))
                throw new TestFault($"Refused with {answer.ResultCode}, but {string.Join(", ", before)} has become {string.Join(", ", after)}");
            if (answer.ResultCode < 0) return;
            onSuccess(request.GetType());
            values.Learn(answer);
            greedy.Note(request);
            if (FuzzWealth.HasGrown(friends, FuzzWealth.Of(server, friend))) greedy.SendFromNewAccounts(request, friend);
            if (!FuzzWealth.HasGrown(before, after)) return;
            // What has paid may pay again behind another request, such as one that names the same things.
            values.Learn(request);
            latestGain = request;
        }
        throw new TestFault("It pays each time that it is sent");
    }

    /// <returns><c>null</c> if the server hung up.</returns>
    private ResponseBase? Ask(TestClient sender, RequestBase request)
    {
        var id = sender.Send(request);
        server.WaitUntil(() => sender.AnswerTo(id) != null || !sender.Link.IsConnected, "the request is answered");
        var events = sender.TakeEvents<EventBase>();
        events.ForEach(nosy.Read);
        events.ForEach(values.Learn);
        hasBattleEnded = events.Exists(static arrived => arrived is FinishBattleEvent);
        bystander.TakeEvents<EventBase>();
        friend.TakeEvents<EventBase>();
        if (sender.AnswerTo(id) is not { } answer) return null;
        nosy.Read(answer);
        return answer;
    }
}
