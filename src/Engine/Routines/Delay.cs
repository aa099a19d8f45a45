namespace Engine;

/// <summary>Waiting inside tasks. Tasks belong to no object: whoever starts one cancels it.</summary>
public static class Delay
{
    /// <summary>Continues in the next frame.</summary>
    public static async Task NextFrame(CancellationToken cancel = default)
    {
        cancel.ThrowIfCancellationRequested();
        var frame = Clock.FrameCount;
        do
        {
            await Task.Yield();
            cancel.ThrowIfCancellationRequested();
        }
        while (Clock.FrameCount == frame);
    }

    /// <summary>Real time, whatever the time scale.</summary>
    public static async Task Seconds(double seconds, CancellationToken cancel = default)
    {
        var until = Clock.RealTime + seconds;
        while (Clock.RealTime < until) await NextFrame(cancel);
    }

    public static async Task Until(Func<bool> condition, CancellationToken cancel = default)
    {
        while (!condition()) await NextFrame(cancel);
    }

    /// <summary>Lets a task run on its own; a failure is logged, a cancellation is no failure.</summary>
    public static async void Forget(this Task task)
    {
        try
        {
            await task;
        }
        catch (OperationCanceledException)
        {
        }
        catch (Exception fault)
        {
            Log.Error("A task failed", fault);
        }
    }
}
