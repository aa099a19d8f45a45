using System.Collections;

namespace Engine;

public enum RoutineState
{
    Running,
    Done,
    Failed,
    Stopped,
}

/// <summary>The handle of a started routine. Whoever waits for it goes on however it ended.</summary>
public sealed class Routine
{
    private readonly IEnumerator steps;
    private readonly RoutineRunner runner;
    private Action<Routine>? ended;
    private bool stepping;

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

    /// <summary>What it waits for; null while it waits for another routine or a task, which wake it.</summary>
    internal Wait? Waiting { get; private set; }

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

    internal void Advance()
    {
        Waiting = null;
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
            case IEnumerator inner:
                WaitFor(runner.Start(Owner, inner));
                break;
            case Routine { IsRunning: true } other:
                other.WhenEnded(_ => Wake());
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
        wait.Begin(runner.Clock);
        Waiting = wait;
        runner.Park(this, wait.Phase);
    }

    private void Wake()
    {
        if (IsRunning) Advance();
    }

    private void End(RoutineState how)
    {
        State = how;
        Waiting = null;
        runner.Forget(this);
        if (!stepping) Release();
        var callbacks = ended;
        ended = null;
        callbacks?.Invoke(this);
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
