/*
 * Drives one connection to a server from the caller's own thread and measures how long answers
 * take. Send splits a request into parts and notes the time; the callbacks count answers and queue
 * decoded events while WaitUntil or Service works the link. Answers are matched to requests by
 * order alone, so they must arrive in the order of sending. Nothing here is locked, so each client
 * belongs to one thread.
 */
using System.Diagnostics;

namespace ZarnGame;

/// <summary>A client in real time that counts answers and keeps events.</summary>
internal sealed class BenchClient : ILinkListener, IDisposable
{
    private readonly IClientLink link;
    private readonly DataPartTable eventParts = new();
    private readonly Queue<EventBase> events = [];
    private readonly Queue<long> sendTimes = [];
    private int sent;
    private string lastAnswer = "";

    public BenchClient(ILinkFactory links, LinkProtocol protocol = default, int port = 0)
    {
        // Returns only when connected. A link that fails throws from OnStatusChanged instead.
        link = links.Create(this, protocol);
        link.Connect($"127.0.0.1:{port}", "");
        WaitUntil(() => link.IsConnected);
    }

    public int Answers { get; private set; }

    public string Key { get; private set; } = "";

    public bool IsWaiting => Waiting > 0;

    /// <summary>Requests without an answer.</summary>
    public int Waiting => sent - Answers;

    /// <summary>In milliseconds, from sending to decoding.</summary>
    public List<double> AnswerTimes { get; } = [];

    public void LogIn(LoginData credentials)
    {
        Ask<LogInResponse>(new LogInRequest(credentials)).Require();
        Key = credentials.PlayerKey;
    }

    public void Send(RequestBase request)
    {
        // Taken before serializing, so that work counts towards the answer's time.
        sendTimes.Enqueue(Stopwatch.GetTimestamp());
        // Raised before the parts are made: the first request has number 1, and all its parts
        // carry it.
        sent++;
        foreach (var (data, index, isLast) in OperationBase.Split(OperationBase.Serialize(request)))
            link.Send(new MessagePart(sent, request.Code, data, index, isLast));
    }

    /// <summary>Takes what has arrived, without waiting.</summary>
    public void Service() => link.Service();

    public void Ask(RequestBase request)
    {
        Send(request);
        WaitForAnswers();
    }

    public TResponse Ask<TResponse>(RequestBase request) where TResponse : ResponseBase
    {
        // Waits for all open requests, so lastAnswer then belongs to the one just sent.
        Ask(request);
        return OperationBase.Deserialize<TResponse>(lastAnswer)!;
    }

    public void WaitForAnswers() => WaitUntil(() => Answers == sent);

    /// <summary>Waits for the next event of this class, and drops those of other classes before it.</summary>
    public TEvent Next<TEvent>() where TEvent : EventBase
    {
        while (true)
        {
            WaitUntil(() => events.Count > 0);
            if (events.Dequeue() is TEvent wanted) return wanted;
        }
    }

    public void WaitUntil(Func<bool> condition)
    {
        // There is no overall time limit: the second only bounds one wait before the condition is
        // checked again.
        for (link.Service(); !condition(); link.Service()) link.WaitForInput(TimeSpan.FromSeconds(1));
    }

    public void Dispose() => link.Dispose();

    public void OnStatusChanged(LinkStatus status)
    {
        // Throwing is what ends a WaitUntil whose answer can no longer come.
        if (status is not (LinkStatus.Connected or LinkStatus.EncryptionEstablished)) throw new IOException($"The link ended with {status}. {link.Problem}");
    }

    public void OnResponsePart(MessagePart part)
    {
        // Each part replaces the one before, so the typed Ask needs an answer that fits into one
        // part.
        lastAnswer = part.Data;
        if (!part.IsLast) return;
        Answers++;
        // The clock stops when the link hands over the last part, so time spent between two calls
        // of Service is included.
        AnswerTimes.Add(Stopwatch.GetElapsedTime(sendTimes.Dequeue()).TotalMilliseconds);
    }

    public void OnEventPart(MessagePart part)
    {
        // The text stays null until the event's parts are complete.
        if (eventParts.TryInsert(part.Id, part.Code, part.Data, part.Index, part.IsLast, out string? text) && text != null)
            events.Enqueue(OperationClient.DecodeEvent(part.Code, part.Id, text)!);
    }
}
