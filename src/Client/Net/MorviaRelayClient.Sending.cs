using Relay;

namespace ZarnGame.Client;

public partial class MorviaRelayClient
{
    /// <summary>Ordered by operation id, so that a resent request goes ahead of newer ones.</summary>
    private readonly PriorityQueue<EncodedRequest, int> queued = new();
    private readonly UnansweredRequests unanswered;

    /// <summary>True while the client is connecting, waits for a response, or has messages that are not decoded yet.</summary>
    public bool IsWaiting
    {
        get
        {
            lock (gate) return !incoming.IsEmpty || state == RelayClientState.Connecting || state != RelayClientState.NotConnected && unanswered.IsAnswerDue;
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
        var encoded = new EncodedRequest(request);
        controller.Trace.Record(request);
        lock (gate)
        {
            if (request.operationId == OperationBase.UnassignedId) request.operationId = unanswered.NextId();
            unanswered.Add(encoded);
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

    /// <summary>The answer has been handled, so the request isn't sent again.</summary>
    internal void Complete(RequestBase request) => unanswered.Remove(request);

    /// <summary>Queues what the last connection has left unanswered, to be sent right after the login and before the player is loaded again.</summary>
    private void TakeOverUnanswered()
    {
        lock (gate)
        {
            foreach (var left in unanswered.TakeOver(controller.IsWantedAfterReconnect)) queued.Enqueue(left, left.Request.operationId);
        }
    }

    /// <summary>An older server would execute again what it has already executed.</summary>
    private void WithdrawSentBefore()
    {
        lock (gate)
        {
            List<EncodedRequest> waiting = [.. queued.UnorderedItems.Select(static entry => entry.Element)];
            queued.Clear();
            foreach (var request in waiting)
            {
                request.IsWithdrawn = request.IsSent;
                if (!request.IsWithdrawn) queued.Enqueue(request, request.Request.operationId);
            }
        }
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
        encoded.IsSent = true;
        return OperationBase.Split(encoded.Text).All(part => link.Send(new MessagePart(request.operationId, request.Code, part.Data, part.Index, part.IsLast)));
    }

    private void Resend(FailSequenceResponse range)
    {
        lock (gate)
        {
            foreach (var sent in unanswered.SentBetween(range.operationId, range.startOPId))
            {
                if (sent.Request is LogInRequest or VersionCheckRequest) SendRequestToServer(sent);
                else queued.Enqueue(sent, sent.Request.operationId);
            }
            SendQueued();
        }
    }
}
