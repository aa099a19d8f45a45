namespace ZarnGame;

/// <summary>
/// Helpers for tasks of which only the newest may run (each start renews the token and cancels the previous one), and for tasks that just wait to be
/// cancelled.
/// </summary>
public static class TaskUtil
{
    public static CancellationToken RefreshToken([System.Diagnostics.CodeAnalysis.NotNull] ref CancellationTokenSource? source)
    {
        CancelToken(ref source);
        source = new CancellationTokenSource();
        return source.Token;
    }

    public static void CancelToken(ref CancellationTokenSource? source)
    {
        var held = source;
        // Cleared first, because cancellation callbacks may renew the token.
        source = null;
        held?.Cancel();
        held?.Dispose();
    }

    /// <summary>Completes normally when the token is cancelled.</summary>
    public static async Task EmptyTask(CancellationToken token)
    {
        var cancelled = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        await using var registration = token.Register(cancelled.SetResult);
        await cancelled.Task;
    }

    /// <summary>The same, with a result.</summary>
    public static async Task<T> EmptyTask<T>(T returnValue, CancellationToken token)
    {
        await EmptyTask(token);
        return returnValue;
    }

    /// <summary>Ends as cancelled when the token is.</summary>
    public static async Task Cancel(CancellationToken token)
    {
        await EmptyTask(token);
        token.ThrowIfCancellationRequested();
    }

    /// <summary>Fire and forget; an exception surfaces in the caller's synchronisation context.</summary>
    public static async void WhenTasks(params Task[] tasks) => await Task.WhenAll(tasks);
}
