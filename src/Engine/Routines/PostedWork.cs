using System.Collections.Concurrent;

namespace Engine;

/// <summary>
/// The queue from workers to the main thread, where tasks also continue. Work posted while the queue is being drained waits for the next frame.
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

    /// <summary>Counts async void methods, which would otherwise be invisible to code that waits for idleness.</summary>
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
