using System.Collections.Concurrent;

namespace Engine;

/// <summary>
/// The one door from workers to the main thread, and where tasks continue. What is posted while the queue is
/// emptied waits for the next frame, so "yield" means exactly that.
/// </summary>
public sealed class PostedWork : SynchronizationContext
{
    private readonly ConcurrentQueue<(SendOrPostCallback Work, object? State)> queue = new();
    private readonly Thread home = Thread.CurrentThread;
    private int running;

    public bool IsBusy => !queue.IsEmpty || running > 0;

    public void Add(Action work) => Post(static state => ((Action)state!)(), work);

    public override void Post(SendOrPostCallback d, object? state) => queue.Enqueue((d, state));

    public override void Send(SendOrPostCallback d, object? state)
    {
        if (Thread.CurrentThread != home) throw new InvalidOperationException("Post the work: the main thread doesn't wait for workers, nor they for it");
        d(state);
    }

    public override SynchronizationContext CreateCopy() => this;

    /// <summary>Counts async methods without a task, which would otherwise be invisible to whoever waits for quiet.</summary>
    public override void OperationStarted() => Interlocked.Increment(ref running);

    public override void OperationCompleted() => Interlocked.Decrement(ref running);

    internal void Run()
    {
        for (var count = queue.Count; count > 0 && queue.TryDequeue(out var next); count--)
        {
            try
            {
                next.Work(next.State);
            }
            catch (Exception fault)
            {
                Log.Error("Posted work failed", fault);
            }
        }
    }
}
