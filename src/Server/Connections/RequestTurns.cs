namespace ZarnGame;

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

    public void Add(ClientConnection connection, int id, int code, string text)
    {
        if (!connection.IsOpen)
            return;
        connection.Waiting.Enqueue((id, code, text));
        if (connection.Waiting.Count == 1)
            ServeNext(connection);
        else if (connection.Waiting.Count > Limits.RequestsWaiting || LengthOf(connection.Waiting) > MostFullRequests * Limits.MessageLength)
            Get<Connections>().Drop(connection, "too many requests waiting");
    }

    /// <summary>The account's share goes on where its last connection has left it.</summary>
    public void OnLoggedIn(ClientConnection connection) =>
        connection.LoopTime = (shares ??= new Allowances(Limits.LoopSeconds, Limits.LoopShare)).Of(connection.PlayerKey!, Server.Uptime);

    private static int LengthOf(IEnumerable<(int Id, int Code, string Text)> requests) => requests.Sum(static request => request.Text.Length);

    private void ServeNext(ClientConnection connection)
    {
        if (!connection.IsOpen)
            return;
        if (connection.LoopTime.DebtAt(Server.Uptime) is var debt && debt > TimeSpan.Zero)
        {
            Server.After(debt, () => Server.Enqueue(() => ServeNext(connection)));
            return;
        }

        var (id, code, text) = connection.Waiting.Peek();
        connection.UseLoop(() => Get<RequestDispatcher>().Dispatch(connection, id, code, text));
        connection.Waiting.Dequeue();
        if (connection.Waiting.Count > 0)
            Server.Enqueue(() => ServeNext(connection));
    }
}
