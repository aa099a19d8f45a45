using Morvia.Game.EntityData;
using Relay;

namespace ZarnGame;

/// <summary>A server that answers logins by itself and leaves every other request to the test, which can answer late, out of order or never.</summary>
public sealed class ScriptedServer : ILinkAcceptor
{
    private readonly DataPartTable parts = new();
    private readonly List<RequestBase> requests = [];
    private int lastEventId;

    public ScriptedServer() => Links = new InProcessLinks(new InProcessEndpoint { Acceptor = this });

    public InProcessLinks Links { get; }

    public PlayerData Player { get; set; } = new() { playerDBEntity = new PlayerDBEntity { PlayerKey = "7" } };

    /// <summary><c>null</c> leaves logins unanswered.</summary>
    public GameOPResultCode? LoginResult { get; set; } = GameOPResultCode.Success;

    /// <summary>False leaves the player's data to the test.</summary>
    public bool SendsPlayer { get; set; } = true;

    /// <summary>False for a server that executes again what is sent again.</summary>
    public bool KnowsRequestSession { get; set; } = true;

    /// <summary>The link that sent the last part or was opened last.</summary>
    public IServerLink Link { get; private set; } = null!;

    public int LinksOpened { get; private set; }

    public List<T> Received<T>() where T : RequestBase
    {
        lock (requests) return [.. requests.OfType<T>()];
    }

    public void Answer(RequestBase request, ResponseBase response) => Send(PartKind.Response, request.operationId, response);

    public void SendPlayer(RequestBase request) => Answer(request, new GetAllPlayerDataResponse(GameOPResultCode.Success, Player));

    public void Push(EventBase serverEvent) => Send(PartKind.Event, ++lastEventId, serverEvent);

    public void Send(PartKind kind, int id, OperationBase message)
    {
        foreach (var (data, index, isLast) in OperationBase.Split(OperationBase.Serialize(message)))
            Link.Send(kind, new MessagePart(id, message.Code, data, index, isLast));
    }

    public void OnOpened(IServerLink link)
    {
        Link = link;
        LinksOpened = LinksOpened + 1;
    }

    public void OnClosed(IServerLink link) { }

    public void OnPart(IServerLink link, MessagePart part)
    {
        if (!parts.TryInsert(part.Id, part.Code, part.Data, part.Index, part.IsLast, out string? text) || text == null) return;
        var request = OperationClient.DecodeRequest(part.Code, part.Id, text)!;
        if (request is not LogOutRequest) Link = link;
        lock (requests) requests.Add(request);
        if (request is LogInRequest login && LoginResult is { } result)
            Answer(request, new LogInResponse(result, login.loginData, new DateTime(2030, 1, 1)) { knowsRequestSession = KnowsRequestSession });
        if (request is LoginServantRequest) Answer(request, new LoginServantResponse(GameOPResultCode.Success));
        if (request is GetAllPlayerDataRequest && SendsPlayer) SendPlayer(request);
    }
}
