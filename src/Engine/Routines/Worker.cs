namespace Engine;

/// <summary>Runs work on the thread pool, for a caller on the main thread.</summary>
public static class Worker
{
    /// <summary>In a world that <see cref="World.WaitsForWorkers"/>, the result always arrives with the next posted work.</summary>
    public static Task<T> Run<T>(Func<T> work, CancellationToken token = default)
    {
        var task = Task.Run(work, token);
        return World.Exists && World.Current.WaitsForWorkers ? Finish(task) : task;
    }

    /// <inheritdoc cref="Run{T}"/>
    public static Task Run(Action work, CancellationToken token = default) => Run(() =>
    {
        work();
        return true;
    }, token);

    private static async Task<T> Finish<T>(Task<T> task)
    {
        Task.WaitAny(task);
        await Task.Yield();
        return await task;
    }
}
