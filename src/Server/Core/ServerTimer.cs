namespace ZarnGame.Server;

/// <summary>Work that runs once, in a transaction of its own. Timers don't survive a restart.</summary>
public sealed class ServerTimer
{
    private readonly GameServer server;

    internal ServerTimer(GameServer server, TimeSpan due, Action work) => (this.server, Due, Work) = (server, due, work);

    public TimeSpan Remaining => TimeSpan.FromTicks(Math.Max(0, (Due - server.Uptime).Ticks));

    internal TimeSpan Due { get; }

    /// <summary><c>null</c> once cancelled.</summary>
    internal Action? Work { get; private set; }

    /// <summary>Has no effect if the running transaction is rolled back.</summary>
    public void Cancel()
    {
        var work = Work;
        Work = null;
        server.OnRollback(() => Work = work);
    }
}
