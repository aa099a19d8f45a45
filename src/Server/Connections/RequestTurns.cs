namespace ZarnGame.Server;

/// <summary>
/// Lets the connections take turns on the loop, one request at a time. Whoever has used up their share of its time waits until it has come back. So
/// nobody's answers depend on how many requests others send, and how dear they are.
/// </summary>
internal sealed class RequestTurns : ServerService
{
    /// <summary>So many of the longest requests may wait.</summary>
    private const int MostFullRequests = 4;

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
            else if (waiting.Count == 1)
                Server.Enqueue(() => ServeNext(connection));
        }
    }

    /// <summary>Called on the link's thread when it has closed. What the player sent before is still served, and then the work runs.</summary>
    public void AfterLast(ClientConnection connection, Action work)
    {
        lock (connection.Waiting)
        {
            if (connection.Waiting.Count > 0)
                connection.AfterLastRequest = work;
            else
                Server.Enqueue(work);
        }
    }

    /// <summary>The account's share goes on where its last connection has left it.</summary>
    public void OnLoggedIn(ClientConnection connection) =>
        connection.LoopTime = (shares ??= new Allowances(Limits.LoopSeconds, Limits.LoopShare)).Of(connection.PlayerKey!, Server.Uptime);

    private void ServeNext(ClientConnection connection)
    {
        if (!connection.IsOpen)
            return;
        if (connection.LoopTime.DebtAt(Server.Uptime) is var debt && debt > TimeSpan.Zero)
        {
            Server.After(debt, () => Server.Enqueue(() => ServeNext(connection)));
            return;
        }

        var waiting = connection.Waiting;
        (int Id, int Code, string Text) next;
        lock (waiting)
            next = waiting.Peek();
        connection.UseLoop(() => Get<RequestDispatcher>().Dispatch(connection, next.Id, next.Code, next.Text));
        lock (waiting)
        {
            waiting.Dequeue();
            if (waiting.Count > 0)
                Server.Enqueue(() => ServeNext(connection));
            else if (connection.AfterLastRequest is { } work)
                Server.Enqueue(work);
        }
    }
}
