/*
 * Decouples the threads that produce statuses and parts from the one that services the link.
 * Adding queues an entry and sets an event, on which Wait blocks; Deliver empties the queue into
 * the listener.
 */
using System.Collections.Concurrent;

namespace Relay;

/// <summary>Holds what has arrived for a client link until the client services it.</summary>
internal sealed class LinkInbox(ILinkListener listener)
{
    private readonly ConcurrentQueue<(LinkStatus? Status, PartKind Kind, MessagePart Part)> entries = new();
    private readonly ManualResetEventSlim arrived = new(initialState: false, spinCount: 0);

    public void Add(LinkStatus status) => Add((status, default, default));

    public void Add(PartKind kind, MessagePart part) => Add((null, kind, part));

    public void Wait(TimeSpan timeout) => arrived.Wait(timeout);

    public void Clear() => entries.Clear();

    public void Deliver()
    {
        // Reset comes before the loop because an entry added meanwhile sets the event again.
        // Resetting afterwards could erase that signal and leave Wait blocking over a filled
        // queue.
        arrived.Reset();
        while (entries.TryDequeue(out var entry))
        {
            if (entry.Status is { } status) listener.OnStatusChanged(status);
            else if (entry.Kind == PartKind.Response) listener.OnResponsePart(entry.Part);
            else listener.OnEventPart(entry.Part);
        }
    }

    private void Add((LinkStatus?, PartKind, MessagePart) entry)
    {
        entries.Enqueue(entry);
        arrived.Set();
    }
}
