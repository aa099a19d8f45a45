namespace ZarnGame.Server;

/// <summary>
/// Lets the connections take turns on the loop, one request at a time. Those who have used much of its time lately share one turn in each batch, and who
/// has used up their share waits until it has come back. What others receive counts, too. So nobody depends on how many requests others send, and how
/// dear they are.
/// </summary>
internal sealed class RequestTurns : ServerService
{
    /// <summary>So many of the longest requests may wait.</summary>
    private const int MostFullRequests = 4;

    /// <summary>Those who have used more than this part of <see cref="ConnectionLimits.LoopSeconds"/>.</summary>
    private const double MuchUsed = 0.1;

    private readonly Queue<ClientConnection> busy = [];
    private Allowances? shares;

    private ConnectionLimits Limits => Server.Options.Limits;

    /// <summary>Called on the link's thread. However many requests wait, the connection has one place in the loop's queue.</summary>
    public void Add(ClientConnection connection, MessagePart lastPart, string text)
    {
        var waiting = connection.Waiting;
        lock (waiting)
        {
            waiting.Enqueue((lastPart.Id, lastPart.Code, text));
            if (waiting.Count > Limits.RequestsWaiting || waiting.Sum(static request => request.Text.Length) > MostFullRequests * Limits.MessageLength)
                Server.Enqueue(() => Get<Connections>().Drop(connection, "too many requests waiting"));
            else if (waiting.Count == 1) Server.Enqueue(() => TakeTurn(connection));
        }
    }

    /// <summary>Called on the link's thread when it has closed. What the player sent before is still served, and then the work runs.</summary>
    public void AfterLast(ClientConnection connection, Action work)
    {
        lock (connection.Waiting)
        {
            if (connection.Waiting.Count > 0) connection.AfterLastRequest = work;
            else Server.Enqueue(work);
        }
    }

    /// <summary>The account's share goes on where its last connection has left it.</summary>
    public void OnLoggedIn(ClientConnection connection) => connection.LoopTime = ShareOf(connection.PlayerKey!);

    /// <summary>How long the account has to wait until its next turn.</summary>
    public TimeSpan DebtOf(string playerKey) => ShareOf(playerKey).DebtAt(Server.Uptime);

    private Allowance ShareOf(string playerKey) =>
        (shares ??= new Allowances(Limits.LoopSeconds, Limits.LoopShare)).Of(playerKey, Server.Uptime);

    private void TakeTurn(ClientConnection connection)
    {
        if (connection.LoopTime.DebtAt(Server.Uptime) is var debt && debt > TimeSpan.Zero)
        {
            Server.After(debt, () => Server.Enqueue(() => TakeTurn(connection)));
            return;
        }
        if (connection.LoopTime.UsedAt(Server.Uptime) <= MuchUsed * Limits.LoopSeconds)
        {
            ServeNext(connection);
            return;
        }
        busy.Enqueue(connection);
        if (busy.Count == 1) Server.Enqueue(ServeNextBusy);
    }

    private void ServeNextBusy()
    {
        ServeNext(busy.Peek());
        busy.Dequeue();
        if (busy.Count > 0) Server.Enqueue(ServeNextBusy);
    }

    private void ServeNext(ClientConnection connection)
    {
        if (!connection.IsOpen) return;
        var waiting = connection.Waiting;
        (int Id, int Code, string Text) next;
        lock (waiting)
            next = waiting.Peek();
        connection.UseLoop(() => Get<RequestDispatcher>().Dispatch(connection, next.Id, next.Code, next.Text));
        lock (waiting)
        {
            waiting.Dequeue();
            if (waiting.Count > 0) Server.Enqueue(() => TakeTurn(connection));
            else if (connection.AfterLastRequest is { } work) Server.Enqueue(work);
        }
    }
}
