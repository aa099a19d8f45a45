using Relay;

namespace ZarnGame.Game;

/// <summary>
/// Sends a server made-up and damaged requests. None may make it log an error, change anything when refused, touch a bystander's possessions,
/// push a balance below zero, or pay again and again.
/// </summary>
public sealed class RequestFuzzer : IDisposable
{
    private const int MessagesForOneAccount = 1000;
    /// <summary>A request that pays this often in a row without costing anything makes something from nothing.</summary>
    private const int SuspiciousRepeats = 20;

    /// <summary>Developers' requests are refused before they are read.</summary>
    private static readonly List<Type> Requests = [.. OperationClient.RequestTypes
        .Where(static entry => entry.Key < (int)RelayOperationCode.BackstageLoginOperation).OrderBy(static entry => entry.Key).Select(static e => e.Value)];

    private readonly TestServer server = new();
    private readonly FuzzValues values = new();
    private readonly TestClient bystander;
    private readonly Action<Type> onSuccess;
    private TestClient client = null!;
    private string lastRequest = "";
    private bool hasBattleEnded;

    private RequestFuzzer(Action<Type> onSuccess) => (this.onSuccess, bystander) = (onSuccess, server.LogIn(AccountStage.WeekOld));

    public static IReadOnlyList<Type> RequestTypes => Requests;

    /// <param name="onSuccess">Told the class of each request that the server accepted.</param>
    /// <returns>What went wrong first, or <c>null</c>. The same seed repeats it.</returns>
    public static string? Run(int seed, int messages, Action<Type>? onSuccess = null)
    {
        using var context = new GameContext(TimeProvider.System, seed, GameContent.Tables).Enter();
        using var fuzzer = new RequestFuzzer(onSuccess ?? (static _ => { }));
        int sent = 0;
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

    private static long[] Possessions(PlayerData data) =>
    [
        data.playerDBEntity!.AccountMoney, data.playerDBEntity.AccountDiamond, data.playerDBEntity.AccountSoul, data.playerDBEntity.AccountGachaTicket,
        data.playerCard?.Values.Sum(static card => (long)card.CardPiece) ?? 0, data.playerDBEntity.AccountExp,
    ];

    private void Step(int number)
    {
        if (number % MessagesForOneAccount == 0) ChangeAccount();
        if (FuzzValues.Below(200) == 0) server.MoveDate(TimeSpan.FromMinutes(FuzzValues.Below(3000)));
        else if (FuzzValues.Below(50) == 0) server.Step(TimeSpan.FromSeconds(FuzzValues.Below(30)));
        if (!client.Link.IsConnected || !server.Server.Presence.OnlineKeys.Contains(client.Key)) client.Reconnect();

        var request = (RequestBase)values.Make(FuzzValues.Pick(Requests))!;
        lastRequest = request.GetType().Name;
        long[] theirs = Possessions(bystander.Data);
        switch (FuzzValues.Below(20))
        {
            case 0:
                SendDamaged(request, -1 - number);
                break;
            case 1:
                SendAsStranger(request);
                break;
            default:
                SendWhileItPays(request);
                break;
        }
        if (!theirs.SequenceEqual(Possessions(bystander.Data))) throw new TestFault("The possessions of another player have changed");
    }

    private void ChangeAccount()
    {
        client?.Link.Dispose();
        client = server.LogIn(FuzzValues.Pick(Enum.GetValues<AccountStage>()));
        values.Learn(server.PlayerDataOf(bystander.Key));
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
        for (int repeats = 0; repeats < SuspiciousRepeats; repeats++)
        {
            long[] before = Possessions(client.Data);
            if (Ask(request) is not { } answer) return;
            long[] after = Possessions(client.Data);
            if (after.Min() < 0) throw new TestFault($"A balance is below zero: {string.Join(", ", after)}");
            // It has paid meanwhile, whatever the request was.
            if (hasBattleEnded) return;
            if (answer.ResultCode < 0 && !before.SequenceEqual(after))
                throw new TestFault($"Refused with {answer.ResultCode}, but {string.Join(", ", before)} has become {string.Join(", ", after)}");
            if (answer.ResultCode < 0) return;
            onSuccess(request.GetType());
            values.Learn(answer);
            if (before.SequenceEqual(after) || before.Zip(after).Any(static pair => pair.Second < pair.First)) return;
        }
        throw new TestFault("It pays each time that it is sent");
    }

    /// <returns><c>null</c> if the server hung up.</returns>
    private ResponseBase? Ask(RequestBase request)
    {
        int id = client.Send(request);
        server.WaitUntil(() => client.AnswerTo(id) != null || !client.Link.IsConnected, "the request is answered");
        var events = client.TakeEvents<EventBase>();
        events.ForEach(arrived => values.Learn(arrived));
        hasBattleEnded = events.Exists(static arrived => arrived is FinishBattleEvent);
        bystander.TakeEvents<EventBase>();
        return client.AnswerTo(id);
    }
}
