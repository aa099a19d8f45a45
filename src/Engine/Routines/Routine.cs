using System.Collections;

namespace Engine;

public enum RoutineState
{
    Running,
    Done,
    Failed,
    Stopped,
}

/// <summary>The handle of a started routine. Waiting for it completes however it ended.</summary>
public sealed class Routine
{
    private readonly IEnumerator steps;
    private readonly RoutineRunner runner;
    private Action<Routine>? ended;
    private Routine? inner;
    private bool stepping;
    private Wait? waiting;
    private double until;
    private double asleepSince;

    internal Routine(RoutineRunner runner, Component owner, IEnumerator steps)
    {
        this.runner = runner;
        this.steps = steps;
        Owner = owner;
    }

    public RoutineState State { get; private set; }

    public bool IsRunning => State == RoutineState.Running;

    /// <summary>Why it failed.</summary>
    public Exception? Fault { get; private set; }

    internal Component Owner { get; }

    /// <summary>False while it waits for another routine, which wakes it, and when it has ended.</summary>
    internal bool IsAsleep => waiting is not null;

    /// <summary>Calls back when the routine ends; at once when it has ended.</summary>
    public void WhenEnded(Action<Routine> call)
    {
        if (IsRunning) ended += call;
        else call(this);
    }

    public void Stop()
    {
        if (IsRunning) End(RoutineState.Stopped);
    }

    /// <summary>Whether the wait is over. No wait ends in the frame or fixed step in which it began.</summary>
    internal bool IsDue(WorldClock clock)
    {
        if (waiting is not { } wait || asleepSince == Moment(wait, clock)) return false;
        try
        {
            return wait.IsOver(clock, until);
        }
        catch (Exception fault)
        {
            Log.Error($"The condition that a routine of {Owner} waits for failed", fault);
            return true;
        }
    }

    internal void Advance()
    {
        waiting = null;
        inner = null;
        stepping = true;
        try
        {
            if (!steps.MoveNext())
            {
                stepping = false;
                if (IsRunning) End(RoutineState.Done);
                return;
            }
        }
        catch (Exception fault)
        {
            stepping = false;
            Fault = fault;
            Log.Error($"A routine of {Owner} failed", fault);
            if (IsRunning) End(RoutineState.Failed);
            return;
        }
        stepping = false;
        if (IsRunning) WaitFor(steps.Current);
        else Release();
    }

    private void WaitFor(object? what)
    {
        switch (what)
        {
            case null:
                Sleep(Wait.NextFrame);
                break;
            case Wait wait:
                Sleep(wait);
                break;
            case IEnumerator more:
                inner = runner.Start(Owner, more);
                WaitFor(inner);
                break;
            case Routine { IsRunning: true } other:
                other.WhenEnded(Wake);
                break;
            case Task { IsCompleted: false } task:
                Sleep(Wait.Until(() => task.IsCompleted));
                break;
            case Routine or Task:
                Sleep(Wait.NextFrame);
                break;
            default:
                Log.Error($"A routine of {Owner} waits for a {what.GetType().Name}, which nobody knows how to wait for");
                Sleep(Wait.NextFrame);
                break;
        }
    }

    private void Sleep(Wait wait)
    {
        waiting = wait;
        until = wait.Begin(runner.Clock);
        asleepSince = Moment(wait, runner.Clock);
        runner.Park(this, wait.Phase);
    }

    private static double Moment(Wait wait, WorldClock clock) => wait.Phase switch
    {
        RoutinePhase.Frame => clock.FrameCount,
        RoutinePhase.FixedStep => clock.FixedTime,
        _ => double.NaN,
    };

    private void Wake(Routine other)
    {
        if (!IsRunning) return;
        if (other.State != RoutineState.Stopped)
        {
            Advance();
            return;
        }
        // The code that stopped the other routine may be about to stop this one too.
        Sleep(Wait.NextFrame);
        asleepSince = double.NaN;
    }

    private void End(RoutineState how)
    {
        State = how;
        waiting = null;
        runner.Forget(this);
        // A yielded iterator belongs to this routine, so stop it too.
        inner?.Stop();
        if (!stepping) Release();
        var callbacks = ended;
        ended = null;
        foreach (var call in Delegate.EnumerateInvocationList(callbacks)) Tell(call);
    }

    private void Tell(Action<Routine> call)
    {
        try
        {
            call(this);
        }
        catch (Exception fault)
        {
            Log.Error($"What was to follow a routine of {Owner} failed", fault);
        }
    }

    /// <summary>Runs the iterator's finally blocks; one that stops itself does so when it has yielded.</summary>
    private void Release()
    {
        try
        {
            (steps as IDisposable)?.Dispose();
        }
        catch (Exception fault)
        {
            Log.Error($"A routine of {Owner} failed while it ended", fault);
        }
    }
}
