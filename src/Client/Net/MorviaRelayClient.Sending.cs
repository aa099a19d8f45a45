using Relay;

namespace ZarnGame.Client;

public partial class MorviaRelayClient
{
    /// <summary>Ordered by operation id, so that a resent request goes ahead of newer ones.</summary>
    private readonly PriorityQueue<EncodedRequest, int> queued = new();
    private readonly Dictionary<int, EncodedRequest> unanswered = [];
    private int lastOperationId = OperationBase.UnassignedId;

    /// <summary>True while the client is connecting, waits for a response, or has messages that are not decoded yet.</summary>
    public bool IsWaiting
    {
        get
        {
            lock (gate) return !incoming.IsEmpty || state == RelayClientState.Connecting || state != RelayClientState.NotConnected && unanswered.Count > 0;
        }
    }

    /// <summary>
    /// Sends a request, or queues it until the login has succeeded. It is encoded at once, so later changes to its records don't
    /// travel, and a request that cannot be encoded throws here. May be called from any thread.
    /// </summary>
    /// <param name="passQueue">Sends even before the login.</param>
    public void SendRequest(RequestBase request, bool passQueue = false)
    {
        if (controller.HeldRequests.TryHold(request)) return;
        var encoded = new EncodedRequest(request, OperationBase.Serialize(request));
        controller.Trace.Record(request);
        lock (gate)
        {
            if (request.operationId == OperationBase.UnassignedId) request.operationId = GetOperationID();
            if (request is LogInRequest login) loginData = login.loginData;
            if (request is LogInRequest or VersionCheckRequest && state != RelayClientState.NotConnected)
            {
                state = request is LogInRequest ? RelayClientState.Logging : RelayClientState.VersionChecking;
                passQueue = true;
            }

            if (passQueue) SendRequestToServer(encoded);
            else queued.Enqueue(encoded, request.operationId);
            SendQueued();
        }
    }

    public int GetOperationID()
    {
        lock (gate)
        {
            if (lastOperationId == int.MaxValue) ResetOperationIds();
            return ++lastOperationId;
        }
    }

    private void ResetOperationIds()
    {
        lastOperationId = OperationBase.UnassignedId;
        foreach (var sent in unanswered.Values) sent.Request.operationId = OperationBase.UnassignedId;
        unanswered.Clear();
        arePartsStale = true;
    }

    private void SendQueued()
    {
        while (queued.TryPeek(out var next, out _) && MaySend(next.Request) && SendRequestToServer(next)) queued.Dequeue();
    }

    private bool MaySend(RequestBase request) =>
        state == (request is LogInRequest or LoginServantRequest or BackstageLoginRequest ? RelayClientState.Connected : RelayClientState.LoggedIn);

    private bool SendRequestToServer(EncodedRequest encoded)
    {
        if (Peer is not { IsConnected: true } link) return false;
        var request = encoded.Request;
        unanswered[request.operationId] = encoded;
        return OperationBase.Split(encoded.Text).All(part => link.Send(new MessagePart(request.operationId, request.Code, part.Data, part.Index, part.IsLast)));
    }

    private void Resend(FailSequenceResponse range)
    {
        lock (gate)
        {
            foreach (var (id, request) in unanswered.Where(sent => sent.Key > range.operationId && sent.Key <= range.startOPId).OrderBy(sent => sent.Key))
            {
                if (request.Request is LogInRequest or VersionCheckRequest) SendRequestToServer(request);
                else queued.Enqueue(request, id);
            }
            SendQueued();
        }
    }

    /// <summary><c>null</c> if no request with the response's id and code is waiting.</summary>
    private RequestBase? TakeAnswered(ResponseBase response)
    {
        lock (gate) return unanswered.Remove(response.operationId, out var sent) && sent.Request.Code == response.Code ? sent.Request : null;
    }

    private sealed record EncodedRequest(RequestBase Request, string Text);
}
