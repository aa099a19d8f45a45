namespace ZarnGame.Server;

/// <summary>
/// Joins one connection's parts into requests and holds it to its limits. It runs on the link's thread, so that a flood never reaches the
/// loop's queue.
/// </summary>
internal sealed class RequestIntake(ConnectionLimits limits)
{
    private readonly DataPartTable unfinished = new(limits.MessageLength);
    private readonly Allowance requests = new(limits.RequestBurst, limits.RequestsPerSecond);

    /// <summary>The limit that was broken; <c>null</c> while there is none.</summary>
    public string? Violation { get; private set; }

    /// <returns>The text of the request if this part completes it, otherwise <c>null</c>.</returns>
    public string? Add(MessagePart part, TimeSpan now)
    {
        if (!requests.TryUse(1, now)) Violation = "too many requests";
        else if (unfinished.TryInsert(part.Id, part.Code, part.Data, part.Index, part.IsLast, out string? text)) return text;
        else Violation = "a message that is too long, or too many unfinished ones";
        return null;
    }
}
