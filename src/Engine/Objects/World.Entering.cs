namespace Engine;

// Several worlds may live on one thread. One of them is current: new objects, clocks and awaits belong to it.
public sealed partial class World
{
    [ThreadStatic] private static World? current;
    [ThreadStatic] private static List<World>? living;

    /// <summary>What the thread had before its first world.</summary>
    private readonly Surroundings outside;
    private ExecutionContext? asyncLocals;

    /// <summary>Raised on its thread when a world has been made and is current.</summary>
    public static event Action? Created;

    /// <summary>The current world of this thread.</summary>
    public static World Current =>
        current ?? throw new InvalidOperationException("The engine layer lives on its main thread; workers hand results over with World.Posted");

    public static bool Exists => current is not null;

    /// <summary>Leaving an async method resets the thread's synchronization context, but not <see cref="current"/>, so both are checked.</summary>
    private bool IsEntered => ReferenceEquals(current, this) && ReferenceEquals(SynchronizationContext.Current, Posted);

    /// <summary>Makes this the current world until another one is.</summary>
    public void MakeCurrent()
    {
        if (IsEntered) return;
        CheckThread();
        new Surroundings(this, Posted, asyncLocals).Restore();
    }

    /// <summary>Makes this the current world until the scope is disposed.</summary>
    public Scope Enter()
    {
        if (IsEntered) return default;
        var scope = new Scope(Surroundings.Now);
        MakeCurrent();
        return scope;
    }

    /// <summary>No world is current until the scope is disposed: for a server that is stepped on the same thread.</summary>
    public static Scope Leave()
    {
        if (current is null) return default;
        var scope = new Scope(Surroundings.Now);
        current.outside.Restore();
        return scope;
    }

    /// <summary>The caller's <see cref="AsyncLocal{T}"/> values become this world's: they are restored whenever it is made current.</summary>
    public void KeepAsyncLocals() => asyncLocals = ExecutionContext.Capture();

    private void BeginLife()
    {
        (living ??= []).Add(this);
        asyncLocals = outside.AsyncLocals;
        MakeCurrent();
    }

    private void EndLife()
    {
        living!.Remove(this);
        if (living.Count > 0) living[^1].MakeCurrent();
        else outside.Restore();
    }

    public readonly struct Scope : IDisposable
    {
        private readonly Surroundings? before;

        internal Scope(Surroundings before) => this.before = before;

        public void Dispose() => before?.Restore();
    }

    internal readonly record struct Surroundings(World? World, SynchronizationContext? Continuations, ExecutionContext? AsyncLocals)
    {
        public static Surroundings Now => new(current, SynchronizationContext.Current, ExecutionContext.Capture());

        public void Restore()
        {
            current = World;
            SynchronizationContext.SetSynchronizationContext(Continuations);
            if (AsyncLocals is not null) ExecutionContext.Restore(AsyncLocals);
        }
    }
}
