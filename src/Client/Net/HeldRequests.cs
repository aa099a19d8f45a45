namespace ZarnGame.Client;

/// <summary>Keeps the requests that are sent while the <see cref="ReconnectBar"/> is up. Thread-safe.</summary>
public sealed class HeldRequests
{
    private readonly Lock gate = new();
    private List<RequestBase>? held;

    public bool IsHolding => held != null;

    public bool IsEmpty => held is not { Count: > 0 };

    public bool Contains<T>() where T : RequestBase
    {
        lock (gate) return held?.Exists(static request => request is T) == true;
    }

    public void Begin()
    {
        lock (gate) held ??= [];
    }

    /// <summary>Stops holding and returns what was held, in order.</summary>
    public List<RequestBase> End()
    {
        lock (gate)
        {
            var requests = held ?? [];
            held = null;
            return requests;
        }
    }

    public bool TryHold(RequestBase request)
    {
        // Reconnecting needs the first of these, and a held logout would end the new connection.
        if (request is LogInRequest or LoginServantRequest or VersionCheckRequest or GetAllPlayerDataRequest or GetResumeBattleRoomRequest
            or EnterBattleRoomRequest or LogOutRequest) return false;
        lock (gate)
        {
            if (held == null) return false;
            request.operationId = OperationBase.UnassignedId;
            held.Add(request);
            return true;
        }
    }
}
