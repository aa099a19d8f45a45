namespace ZarnGame;

/// <summary>
/// The time that players and timers of one battle wait in. The rules never read it. A test, the server or a screen
/// steps it, so nothing here depends on the machine's clock.
/// </summary>
public sealed class BattleClock
{
    private readonly PriorityQueue<Action, (double due, int order)> m_waiting = new();
    private List<Action> m_forNextStep = [];
    private int m_order;

    /// <summary>Seconds since the battle was made.</summary>
    public double Now { get; private set; }

    /// <summary>Runs the action after the given seconds; actions due at the same time run in the order they were added.</summary>
    public void After(double seconds, Action action) => m_waiting.Enqueue(action, (Now + Math.Max(0, seconds), m_order++));

    public Task Wait(double seconds)
    {
        var wait = new TaskCompletionSource();
        After(seconds, wait.SetResult);
        return wait.Task;
    }

    /// <summary>Completes the next time the clock advances; lets long work run in slices.</summary>
    public Task NextStep()
    {
        var wait = new TaskCompletionSource();
        m_forNextStep.Add(wait.SetResult);
        return wait.Task;
    }

    public void Step(double seconds)
    {
        var due = m_forNextStep;
        m_forNextStep = [];
        foreach (var action in due) action();

        var end = Now + seconds;
        while (m_waiting.TryPeek(out _, out var next) && next.due <= end)
        {
            var action = m_waiting.Dequeue();
            Now = next.due;
            action();
        }
        Now = end;
    }
}
