namespace ZarnGame.Server;

/// <summary>A client without a screen: it sends requests to a <see cref="TestServer"/> and keeps the events that arrive.</summary>
public sealed class TestClient : ILinkListener
{
    private readonly TestServer server;
    private readonly GameContext decoding;
    private readonly DataPartTable responseParts = new();
    private readonly DataPartTable eventParts = new();
    private readonly Dictionary<int, ResponseBase?> responses = [];
    private readonly List<EventBase> events = [];
    private LinkStatus status;
    private int lastId;

    internal TestClient(TestServer server, LoginData credentials, string address)
    {
        this.server = server;
        Credentials = credentials;
        decoding = new GameContext(server.Clock, seed: 0, server.Server.Context.Tables);
        Links = new InProcessLinks(server.Endpoint) { Address = address };
        Link = Open();
    }

    public LoginData Credentials { get; }

    /// <summary>The account's key, once it is known.</summary>
    public string Key => Credentials.PlayerKey;

    /// <summary>For cutting the link, now or at a certain message.</summary>
    public InProcessLinks Links { get; }

    /// <summary>For sending parts that no real client would.</summary>
    public IClientLink Link { get; private set; }

    /// <summary>Sent with each login. If it isn't 0, the server knows a request again that comes with <see cref="AskAgain"/>.</summary>
    public long RequestSession { get; set; }

    /// <summary>Sent with each login: the highest id that will come with <see cref="AskAgain"/>.</summary>
    public int? LastSentId { get; set; }

    /// <summary>The last status of the link.</summary>
    public LinkStatus Status
    {
        get
        {
            Link.Service();
            return status;
        }
    }

    /// <summary>A copy of the player's data as it is stored now.</summary>
    public PlayerData Data => server.StoredAccount(Key).Data;

    public PlayerDBEntity Player => Data.playerDBEntity!;

    /// <summary>Changes the stored account directly, to set up a test.</summary>
    public void Change(Action<PlayerData> change) => server.Change(Key, change);

    public LogInResponse LogIn()
    {
        var answer = Ask<LogInResponse>(new LogInRequest(Credentials) { requestSession = RequestSession, lastSentId = LastSentId });
        if (answer.Result.IsGeneralSuccsess()) Credentials.PlayerKey = answer.loginData!.PlayerKey;
        return answer;
    }

    /// <summary>Hangs up if the link is still open, connects again and logs in.</summary>
    public void Reconnect()
    {
        Link.Dispose();
        responseParts.Clear();
        eventParts.Clear();
        Link = Open();
        LogIn().Require();
    }

    /// <summary>Sends the request and steps the server until it is answered, which takes at least one frame.</summary>
    public TResponse Ask<TResponse>(RequestBase request) where TResponse : ResponseBase => WaitForAnswer<TResponse>(Send(request), request);

    /// <summary>Sends the request under the id of an earlier one, as a client does after a reconnect.</summary>
    public TResponse AskAgain<TResponse>(int id, RequestBase request) where TResponse : ResponseBase
    {
        responses.Remove(id);
        Send(request, id);
        return WaitForAnswer<TResponse>(id, request);
    }

    /// <summary>Asks, and fails the test unless the request succeeds.</summary>
    public void Do(RequestBase request) => Ask<ResponseBase>(request).Require();

    /// <summary>Asks, and fails the test unless the request is refused and the account stays exactly as it was.</summary>
    /// <returns>The reason.</returns>
    public GameOPResultCode Refusal(RequestBase request)
    {
        var before = Key == "" ? null : Data;
        var result = Ask<ResponseBase>(request).ResultCode;
        if (result >= 0) throw new TestFault($"{request.GetType().Name} should have been refused, but was answered with {result}");
        if (before != null && !StoredForm.Write(before).AsSpan().SequenceEqual(StoredForm.Write(Data)))
            throw new TestFault($"{request.GetType().Name} was refused with {result}, but the account has changed");
        return result;
    }

    /// <summary>Sends without stepping the server.</summary>
    /// <returns>The id for <see cref="AnswerTo"/>.</returns>
    public int Send(RequestBase request)
    {
        Send(request, ++lastId);
        return lastId;
    }

    /// <summary><c>null</c> while the request isn't answered.</summary>
    public ResponseBase? AnswerTo(int id)
    {
        Link.Service();
        return responses.GetValueOrDefault(id);
    }

    /// <summary>Removes and returns the events of this class that have arrived, oldest first.</summary>
    public List<TEvent> TakeEvents<TEvent>() where TEvent : EventBase
    {
        Link.Service();
        List<TEvent> taken = [.. events.OfType<TEvent>()];
        events.RemoveAll(static arrived => arrived is TEvent);
        return taken;
    }

    /// <summary>Steps the server until an event of this class has arrived, then removes and returns the oldest.</summary>
    public TEvent WaitFor<TEvent>(double mostSeconds = 60) where TEvent : EventBase
    {
        server.WaitUntil(HasArrived, $"a {typeof(TEvent).Name} arrives", mostSeconds);
        var oldest = events.OfType<TEvent>().First();
        events.Remove(oldest);
        return oldest;

        bool HasArrived()
        {
            Link.Service();
            return events.Exists(static arrived => arrived is TEvent);
        }
    }

    void ILinkListener.OnStatusChanged(LinkStatus reported) => status = reported;

    void ILinkListener.OnResponsePart(MessagePart part)
    {
        if (Join(responseParts, part, OperationClient.DecodeResponse) is { } response && !responses.TryAdd(part.Id, response))
            throw new TestFault($"A request was answered twice with {response.GetType().Name}");
    }

    void ILinkListener.OnEventPart(MessagePart part)
    {
        if (Join(eventParts, part, OperationClient.DecodeEvent) is { } arrived) events.Add(arrived);
    }

    private TResponse WaitForAnswer<TResponse>(int id, RequestBase request) where TResponse : ResponseBase
    {
        server.WaitUntil(() => AnswerTo(id) != null || !Link.IsConnected, $"{request.GetType().Name} is answered");
        var answer = (TResponse?)AnswerTo(id) ?? throw new TestFault($"The link ended with {Status} before {request.GetType().Name} was answered");
        // The id stays, so that a second answer is noticed.
        responses[id] = null;
        return answer;
    }

    private void Send(RequestBase request, int id)
    {
        foreach (var (data, index, isLast) in OperationBase.Split(OperationBase.Serialize(request)))
            Link.Send(new MessagePart(id, request.Code, data, index, isLast));
    }

    private T? Join<T>(DataPartTable parts, MessagePart part, Func<int, int, string, T?> decode) where T : OperationBase
    {
        if (!parts.TryInsert(part.Id, part.Code, part.Data, part.Index, part.IsLast, out string? text))
            throw new TestFault($"The server sent an invalid part of message {part.Code}");
        // Some records read the clock and the tables while they are decoded.
        using var entered = decoding.Enter();
        return text == null ? null : decode(part.Code, part.Id, text) ?? throw new TestFault($"The server's message {part.Code} can't be decoded");
    }

    private IClientLink Open()
    {
        var link = Links.Create(this, LinkProtocol.Tcp);
        link.Connect("", "");
        return link;
    }
}
