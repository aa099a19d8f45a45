namespace ZarnGame.Server;

/// <summary>The one answer that a request is owed.</summary>
public class Reply
{
    private readonly GameServer server;
    private readonly int code;
    private readonly int id;

    internal Reply(GameServer server, ClientConnection connection, int code, int id)
    {
        this.server = server;
        this.code = code;
        this.id = id;
        Connection = connection;
        Message = CreateResponse();
    }

    public ClientConnection Connection { get; }

    /// <summary>The account that is logged in on the connection, free to be changed.</summary>
    public Account Sender => server.Accounts[SenderKey];

    public bool IsSent { get; private set; }

    internal bool IsRefusal { get; private set; }

    /// <summary>The id of the one that the request has waited for last.</summary>
    internal string? LastPreparation { get; private set; }

    /// <summary>The session in which the request may come again; 0 if it can't.</summary>
    internal long RequestSession { get; init; }

    private protected ResponseBase Message { get; }

    private string SenderKey => Connection.PlayerKey ?? throw new InvalidOperationException("The connection has no login.");

    /// <summary>
    /// Encodes the response now and sends it after the commit; later calls do nothing. A refusal sent this way doesn't roll the transaction back.
    /// If the transaction fails, a success is replaced by a failure.
    /// </summary>
    public void Send(GameOPResultCode result)
    {
        if (IsSent) return;
        // A response with two result fields keeps them if its handler has set them.
        if (Message.ResultCode == GameOPResultCode.NotExcute) Message.ResultCode = result;
        server.Transaction.Answers.Add((this, Encode(Message)));
        IsSent = true;
        IsRefusal = !result.IsGeneralSuccsess();
    }

    /// <summary>The account that is logged in on the connection, for reading only.</summary>
    internal Account PeekSender() => server.Accounts.Peek(SenderKey)!;

    /// <summary>Runs slow work on the thread pool, then <paramref name="finish"/> in a new transaction, as if it were the handler.</summary>
    /// <returns><c>null</c>, for the handler to return.</returns>
    public GameOPResultCode? SendAfter<T>(Func<T> work, Func<T, GameOPResultCode?> finish)
    {
        server.StartBackgroundWork(work, result => Connection.UseLoop(() => Transact(() => finish(result))), () => Refuse(GameOPResultCode.UnknowError));
        return null;
    }

    /// <summary>Runs the handler again when the preparation has ended, unless the player has left.</summary>
    /// <returns><c>null</c>, for the handler to return.</returns>
    internal GameOPResultCode? WaitFor(Preparation preparation, Func<GameOPResultCode?> handle)
    {
        LastPreparation = preparation.Id;
        var playerKey = Connection.PlayerKey;
        server.Get<Preparations>().Run(preparation, isDone =>
        {
            if (!isDone) Refuse(GameOPResultCode.UnknowError);
            else if (Connection.PlayerKey != playerKey) Refuse(GameOPResultCode.NotLogInError);
            else Connection.UseLoop(() => Transact(handle));
        });
        return null;
    }

    internal void Transact(Func<GameOPResultCode?> handle)
    {
        var kept = server.Transact(() =>
        {
            if (handle() is not { } result) return true;
            Send(result);
            return result.IsGeneralSuccsess();
        });
        if (!kept) Refuse(GameOPResultCode.UnknowError);
    }

    /// <summary>Answers outside a transaction, unless the request has its answer.</summary>
    internal void Refuse(GameOPResultCode result)
    {
        if (!IsSent) server.SendAfterCommit(Failure(result));
        IsSent = true;
    }

    /// <summary>An answer that carries nothing but the code.</summary>
    internal OutgoingMessage Failure(GameOPResultCode result)
    {
        var empty = CreateResponse();
        empty.ResultCode = result;
        return Encode(empty);
    }

    private ResponseBase CreateResponse() => (ResponseBase)Activator.CreateInstance(OperationClient.ResponseTypes[code])!;

    private OutgoingMessage Encode(ResponseBase response) => new(Connection.Link, PartKind.Response, id, code, OperationBase.Serialize(response));
}

public sealed class Reply<TResponse> : Reply where TResponse : ResponseBase
{
    internal Reply(GameServer server, ClientConnection connection, int code, int id) : base(server, connection, code, id) { }

    /// <summary>To be filled in before the reply is sent.</summary>
    public TResponse Response => (TResponse)Message;
}
