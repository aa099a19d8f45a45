namespace ZarnGame.Client;

/// <summary>
/// The requests that the server hasn't answered yet. They outlive the connection: after a reconnect they are sent again under their old ids, by
/// which the server recognises those that it has already executed. Thread-safe.
/// </summary>
public sealed class UnansweredRequests
{
    /// <summary>How many are sent again at most. The server remembers more answers than that.</summary>
    public const int MostResent = 50;

    private readonly Lock gate = new();
    private readonly SortedDictionary<int, EncodedRequest> requests = [];
    private int lastId = OperationBase.UnassignedId;

    /// <summary>Tells the server which ids belong together.</summary>
    public long Session { get; private set; } = NewSession();

    /// <summary>False once every answer has arrived, also if none has been handled yet.</summary>
    public bool IsAnswerDue
    {
        get
        {
            lock (gate) return requests.Values.Any(static sent => !sent.HasAnswer && !sent.IsWithdrawn);
        }
    }

    /// <summary>The newest request that a connection has sent and whose answer hasn't been handled; <c>null</c> if there is none.</summary>
    public int? LastSentId
    {
        get
        {
            lock (gate) return requests.Values.LastOrDefault(static sent => sent.IsSent)?.Request.operationId;
        }
    }

    /// <summary>In the order in which they were sent.</summary>
    internal List<RequestBase> All
    {
        get
        {
            lock (gate) return [.. requests.Values.Select(static sent => sent.Request)];
        }
    }

    public bool Contains<T>() where T : RequestBase
    {
        lock (gate) return requests.Values.Any(static sent => sent.Request is T);
    }

    public int NextId()
    {
        lock (gate)
        {
            if (++lastId == OperationBase.UnassignedId) ++lastId;
            return lastId;
        }
    }

    /// <summary>Forgets everything, for another login. Ids begin again, in a new session.</summary>
    public void Restart()
    {
        lock (gate)
        {
            foreach (var sent in requests.Values) sent.Request.operationId = OperationBase.UnassignedId;
            requests.Clear();
            lastId = OperationBase.UnassignedId;
            Session = NewSession();
        }
    }

    internal void Add(EncodedRequest request)
    {
        lock (gate) requests[request.Request.operationId] = request;
    }

    /// <summary>The request that the arriving response belongs to; <c>null</c> if it isn't waiting.</summary>
    internal RequestBase? Receive(ResponseBase response)
    {
        lock (gate)
        {
            if (!requests.TryGetValue(response.operationId, out var sent) || sent.Request.Code != response.Code) return null;
            sent.HasAnswer = true;
            return sent.Request;
        }
    }

    /// <summary>Call it when the answer is handled. Until then a lost connection may still take the answer away.</summary>
    internal void Remove(RequestBase request)
    {
        lock (gate)
        {
            if (requests.Remove(request.operationId)) request.operationId = OperationBase.UnassignedId;
        }
    }

    /// <summary>What has been sent of the ids after <paramref name="after"/>, up to and including <paramref name="last"/>.</summary>
    internal List<EncodedRequest> SentBetween(int after, int last)
    {
        lock (gate) return [.. requests.Where(entry => entry.Key > after && entry.Key <= last && entry.Value.IsSent).Select(static entry => entry.Value)];
    }

    /// <summary>
    /// Forgets what meant something on the lost connection only, withdraws what nobody wants any more, and returns the rest in the order in which
    /// it was sent.
    /// </summary>
    internal List<EncodedRequest> TakeOver(Predicate<RequestBase> isWanted)
    {
        lock (gate)
        {
            foreach (var id in requests.Keys.Where(id => requests[id].Request.EndsWithConnection).ToArray()) requests.Remove(id);
            foreach (var (index, sent) in requests.Values.Reverse().Index())
            {
                sent.HasAnswer = false;
                sent.IsWithdrawn |= index >= MostResent || !isWanted(sent.Request);
            }
            return [.. requests.Values.Where(static sent => !sent.IsWithdrawn)];
        }
    }

    /// <summary>Removes and returns the withdrawn requests, whose senders still have to be told.</summary>
    public List<RequestBase> TakeWithdrawn()
    {
        lock (gate)
        {
            List<RequestBase> withdrawn = [.. requests.Values.Where(static sent => sent.IsWithdrawn).Select(static sent => sent.Request)];
            withdrawn.ForEach(request => requests.Remove(request.operationId));
            return withdrawn;
        }
    }

    private static long NewSession() => BitConverter.ToInt64(System.Security.Cryptography.RandomNumberGenerator.GetBytes(sizeof(long)));
}

/// <summary>A request with its text, which later changes to its records don't reach.</summary>
internal sealed class EncodedRequest(RequestBase request)
{
    public RequestBase Request => request;

    public string Text { get; } = OperationBase.Serialize(request);

    /// <summary>The server may have received it.</summary>
    public bool IsSent { get; set; }

    public bool HasAnswer { get; set; }

    /// <summary>It isn't sent again, and waits for <see cref="UnansweredRequests.TakeWithdrawn"/>.</summary>
    public bool IsWithdrawn { get; set; }
}
