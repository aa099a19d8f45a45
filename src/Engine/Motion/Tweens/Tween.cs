using System.Runtime.CompilerServices;

namespace Engine;

public enum LoopKind
{
    Restart,

    /// <summary>Every second loop runs backwards.</summary>
    BackAndForth,
}

/// <summary>
/// An animation made in code. It starts in the next frame, runs in game time and is killed at its end unless kept. Awaiting it completes however it
/// ended.
/// </summary>
public abstract class Tween
{
    private const double Tolerance = 1e-5;

    private readonly TweenSystem system;
    private TaskCompletionSource? over;
    private long playedIn;
    private double delay;
    private int loops = 1;
    private LoopKind loopKind;
    private Ease ease;
    private long lastLap;
    private bool touched;
    private bool kept;

    private protected Tween(Ease ease)
    {
        this.ease = ease;
        system = World.Current.System<TweenSystem>();
        Play();
    }

    /// <summary>Called when the end is reached. Like the other callbacks, assigning it replaces the previous one.</summary>
    public Action? Completed { get; set; }

    /// <summary>Called when the start is reached again.</summary>
    public Action? Rewound { get; set; }

    public Action? Killed { get; set; }

    /// <summary>Called after each step.</summary>
    public Action? Updated { get; set; }

    /// <summary>False once it is killed: it can't be used any more then.</summary>
    public bool IsActive { get; private set; } = true;

    public bool IsPlaying { get; private set; }

    public bool IsBackwards { get; private set; }

    public bool IsEndless => loops < 0;

    /// <summary>Seconds from the start, the delay included.</summary>
    public double Position { get; private set; }

    /// <summary>Seconds in all, with delay and loops.</summary>
    public double Duration => IsEndless ? double.PositiveInfinity : delay + Length * loops;

    /// <summary>The tween ends with this object, component or transform, and is found by it.</summary>
    public EngineObject? Owner { get; private set; }

    /// <summary>Seconds of one loop.</summary>
    private protected abstract double Length { get; }

    internal bool IsBusy => IsPlaying && !IsEndless;

    public Tween SetOwner(EngineObject owner)
    {
        Owner = owner;
        return this;
    }

    /// <summary>How each loop goes from its start to its end.</summary>
    public Tween SetEase(Ease how)
    {
        ease = how;
        return this;
    }

    public Tween SetDelay(float seconds)
    {
        delay = seconds;
        return this;
    }

    /// <summary>A negative number never ends.</summary>
    public Tween SetLoops(int count, LoopKind kind = LoopKind.Restart)
    {
        loops = count == 0 ? 1 : count;
        loopKind = kind;
        return this;
    }

    /// <summary>Keeps the tween after its end, to be replayed or reversed. The caller must kill it.</summary>
    public Tween Keep()
    {
        kept = true;
        return this;
    }

    public Tween Then(Action completed)
    {
        Completed = completed;
        return this;
    }

    /// <summary>Goes on in the direction it had.</summary>
    public void Play()
    {
        if (!IsActive) return;
        if (!IsPlaying) playedIn = Clock.FrameCount;
        IsPlaying = true;
        system.Add(this);
    }

    public void PlayForward()
    {
        IsBackwards = false;
        Play();
    }

    public void PlayBackwards()
    {
        IsBackwards = true;
        Play();
    }

    public void Pause() => IsPlaying = false;

    /// <summary>Jumps to the end. An endless one has none and goes on.</summary>
    public void Complete()
    {
        if (!IsActive || IsEndless) return;
        IsBackwards = false;
        MoveTo(Duration, back: false);
        Arrive();
    }

    /// <summary>Jumps to the start and waits there.</summary>
    public void Rewind()
    {
        if (!IsActive) return;
        IsPlaying = false;
        MoveTo(0, back: true);
        Tell(Rewound);
        TellWaiters();
    }

    /// <summary>Ends it where it stands.</summary>
    public void Kill()
    {
        if (!IsActive) return;
        IsActive = IsPlaying = false;
        OnKilled();
        Tell(Killed);
        TellWaiters();
    }

    /// <summary>Done when the end or, backwards or by a rewind, the start is reached, or when the tween is killed.</summary>
    public Task WhenOver()
    {
        if (!IsActive) return Task.CompletedTask;
        over ??= new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        return over.Task;
    }

    public TaskAwaiter GetAwaiter() => WhenOver().GetAwaiter();

    internal void Advance(double seconds)
    {
        // Begun in this frame: the start is what it shows.
        if (playedIn == Clock.FrameCount) return;
        MoveTo(Position + (IsBackwards ? -seconds : seconds), IsBackwards);
        Tell(Updated);
        if (IsPlaying && (IsBackwards ? Position <= 0 : Position >= Duration)) Arrive();
    }

    /// <summary>Steps the tween as part of a sequence; only its end callbacks are raised.</summary>
    /// <param name="back">The sequence has gone back to before the part's start.</param>
    internal void MoveAsPart(double to, bool back = false)
    {
        var before = touched;
        if (before && to == Position && !back) return;
        MoveTo(to, back);
        if (!touched && !before) return;
        Tell(Updated);
        if (!touched) Tell(Rewound);
        else if (Position >= Duration)
        {
            Tell(Completed);
            TellWaiters();
        }
    }

    /// <summary>From now on a sequence plays it.</summary>
    internal void BecomePart()
    {
        IsPlaying = false;
        system.Remove(this);
    }

    private protected abstract void Show(double time);

    /// <summary>Restores the initial value; for a zero-length tween this differs from its first moment.</summary>
    private protected abstract void ShowStart();

    private protected virtual void OnKilled() { }

    private void MoveTo(double to, bool back)
    {
        var end = Duration;
        Position = to >= end - Tolerance ? end : to <= Tolerance ? 0 : to;
        try
        {
            if (Position < delay || back && Position <= delay) ReturnToStart();
            else ShowAt(Position - delay);
        }
        catch (Exception fault)
        {
            Log.Error($"A tween of {Owner} failed", fault);
            Kill();
        }
    }

    private void ReturnToStart()
    {
        if (touched) ShowStart();
        touched = false;
        lastLap = 0;
    }

    private void ShowAt(double time)
    {
        touched = true;
        if (Length <= 0)
        {
            if (loopKind == LoopKind.BackAndForth && loops % 2 == 0) ShowStart();
            else Show(0);
            return;
        }
        var lap = (long)(time / Length);
        if (!IsEndless && lap >= loops) lap = loops - 1;
        if (lap > lastLap)
        {
            ShowEased(Length, lastLap);
            if (loopKind == LoopKind.Restart) ShowStart();
        }
        lastLap = lap;
        ShowEased(Math.Min(time - lap * Length, Length), lap);
    }

    private void ShowEased(double time, long lap)
    {
        if (loopKind == LoopKind.BackAndForth && lap % 2 == 1) time = Length - time;
        Show(Length * ease.At((float)(time / Length)));
    }

    private void Arrive()
    {
        IsPlaying = false;
        Tell(IsBackwards ? Rewound : Completed);
        // The callback may have started it again.
        if (IsPlaying) return;
        if (!kept && !IsBackwards) Kill();
        TellWaiters();
    }

    private void TellWaiters()
    {
        if (over is not null) over.TrySetResult();
        over = null;
    }

    private void Tell(Action? callback)
    {
        try
        {
            callback?.Invoke();
        }
        catch (Exception fault)
        {
            Log.Error($"The callback of a tween of {Owner} failed", fault);
        }
    }
}
