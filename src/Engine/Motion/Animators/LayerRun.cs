using System.Numerics;

namespace Engine;

/// <summary>
/// The running state of one animator layer. Hooks and clip events may disable the animator, change its state or even step it; <see cref="turn"/> then
/// changes, which aborts the interrupted step.
/// </summary>
internal sealed class LayerRun
{
    /// <summary>More state changes than this in one frame indicate a loop without delay.</summary>
    private const int MostStatesPerFrame = 16;

    private readonly Animator animator;
    private readonly AnimatorLayer layer;
    private readonly AnimatorParameters parameters;
    private readonly DrivenValues values;
    private readonly Dictionary<string, StateRun> states = [];
    private readonly ClipCursor cursor = new();
    private readonly List<DrivenValue<Vector4>> returning = [];
    private readonly StateRun start;

    private StateRun current;
    private bool entered;
    private int turn;
    private bool justEntered;
    private Move? wanted;
    private AnimatorTransition? taken;
    private Move coming;
    private double faded;
    private double shownTime = double.NaN;

    public LayerRun(Animator animator, AnimatorLayer layer, AnimatorParameters parameters)
    {
        this.animator = animator;
        this.layer = layer;
        this.parameters = parameters;
        values = new DrivenValues(animator.Object);
        foreach (var state in layer.States) states[state.Name] = new StateRun(state, values);
        if (states.Count == 0) states[""] = new StateRun(new AnimatorState(), values);
        start = states.TryGetValue(layer.Start, out var named) ? named : states[layer.States.Count > 0 ? layer.States[0].Name : ""];
        current = start;
        coming = new Move(start, 0, 0);
        ReportDeadEnds();
    }

    public IEnumerable<StateHook> Hooks => states.Values.SelectMany(state => state.Hooks);

    public AnimatorStateInfo Info
    {
        get
        {
            var speed = Math.Abs(Speed);
            var length = current.State.Clip is { } clip ? clip.Length / (speed > 0 ? speed : 1) : 0;
            return new AnimatorStateInfo(layer.Name, current.State.Name, (float)length, entered ? (float)cursor.Elapsed : (float)coming.Share);
        }
    }

    /// <summary>Whether it will change by itself: a clip that will end or a state that will be left.</summary>
    public bool IsBusy
    {
        get
        {
            if (!entered || wanted is not null || Choose() is not null) return true;
            if (Speed == 0) return false;
            return OpenAtEnd() is not null || current.State is { Clip.Loop: false, TimeFrom: null } && !cursor.AtEnd;
        }
    }

    private float SpeedFactor => current.State.SpeedFrom is { } name ? parameters.Get(name) : 1;

    private double Speed => animator.Speed * current.State.Speed * SpeedFactor;

    /// <summary>A state entered at speed 0 still has a direction, and so an end to start from.</summary>
    private bool RunsBackwards => animator.Speed < 0 ^ current.State.Speed < 0 ^ SpeedFactor < 0;

    public bool GoTo(string name, float share, float fade)
    {
        var dot = name.StartsWith(layer.Name + ".") ? layer.Name.Length + 1 : 0;
        if (!states.TryGetValue(name[dot..], out var state)) return false;
        wanted = new Move(state, share, fade);
        return true;
    }

    /// <summary>What is going on stops: the animator was switched off or destroyed.</summary>
    public void Interrupt() => turn++;

    /// <summary>Returns to the start state without calling hooks.</summary>
    public void Reset(bool giveBack)
    {
        turn++;
        if (giveBack) values.GiveBack();
        returning.Clear();
        wanted = null;
        current = start;
        coming = new Move(start, 0, 0);
        entered = false;
    }

    /// <summary>Shows the start state's first moment, so that no frame is drawn without it.</summary>
    public void ShowStart()
    {
        if (entered || current.Bind(reportMissing: false) is not { } clip) return;
        clip.Take();
        cursor.Start(current.State.Clip, coming.Share, RunsBackwards, current.State.Clip is { Loop: true });
        clip.Show((float)cursor.Time, 1);
    }

    /// <summary>Enters the start state, which after an activation is only shown.</summary>
    public void Begin()
    {
        if (!entered && wanted is null) Enter();
    }

    /// <summary>Decides on the transition that the parameters open now.</summary>
    public void TakeTransition()
    {
        if (wanted is not null) return;
        taken = Choose();
        if (taken is not null) Want(taken);
    }

    /// <summary>Uses up the triggers only when every layer has seen them.</summary>
    public void UseTriggers()
    {
        if (taken is not null) parameters.UseTriggers(taken);
        taken = null;
    }

    /// <summary>A state's first frame shows its start; time passes from the next one on.</summary>
    public void Step(double seconds)
    {
        var begins = justEntered || wanted is not null;
        FollowWishes();
        justEntered = false;
        if (begins) return;
        Play(seconds);
        FollowWishes();
        justEntered = false;
    }

    private AnimatorTransition? Choose()
    {
        AnimatorTransition? first = null;
        var firstSince = long.MaxValue;
        foreach (var transition in layer.FromAnywhere) Consider(transition, fromAnywhere: true);
        foreach (var transition in current.State.Transitions) Consider(transition, fromAnywhere: false);
        return first;

        void Consider(AnimatorTransition transition, bool fromAnywhere)
        {
            if (transition.AtEnd || transition.Conditions.Count == 0 || !parameters.Open(transition, out var since)) return;
            // A bool stays true, so it must not re-enter the current state every frame.
            if (fromAnywhere && since == long.MaxValue && transition.To == current.State.Name) return;
            if (first is not null && since >= firstSince) return;
            first = transition;
            firstSince = since;
        }
    }

    private void Play(double seconds)
    {
        for (var i = 0; i < MostStatesPerFrame; i++)
        {
            var now = turn;
            var speed = Speed;
            var rest = 0.0;
            List<ClipEvent>? passed = null;
            if (current.State.TimeFrom is { } share) cursor.JumpTo(parameters.Get(share));
            else if (speed != 0) rest = cursor.Move(seconds * speed, OpenAtEnd() is not null, ref passed) / Math.Abs(speed);
            faded += seconds * animator.Speed;
            ShowPose();
            if (!Call(passed, now)) return;
            if (!CallHooks(current, static (hook, on, info) => hook.OnUpdate(on, info), now)) return;

            if (!cursor.AtEnd || seconds <= 0 || speed == 0 || OpenAtEnd() is not { } next) return;
            parameters.UseTriggers(next);
            Want(next);
            FollowWishes();
            seconds = rest;
            if (turn != now + 1 || !entered || seconds <= 0 || cursor.Length <= 0) return;
        }
    }

    private void Want(AnimatorTransition transition) => GoTo(transition.To, 0, transition.Fade);

    /// <summary>Reports transitions to unknown states; they are never taken, which may leave a caller waiting.</summary>
    private void ReportDeadEnds()
    {
        foreach (var transition in layer.FromAnywhere.Concat(layer.States.SelectMany(state => state.Transitions)))
        {
            if (!states.ContainsKey(transition.To)) Log.Error($"The animator of {animator.Object.Path} has no state {transition.To}");
        }
    }

    private void FollowWishes()
    {
        for (var i = 0; i < MostStatesPerFrame && wanted is { } move && animator.MayRun; i++)
        {
            wanted = null;
            Leave(move);
        }
    }

    private void Leave(Move move)
    {
        var now = ++turn;
        var (old, info, wasEntered) = (current, Info, entered);
        returning.Clear();
        current = move.To;
        coming = move;
        entered = false;
        if (wasEntered)
        {
            // Call every hook whatever the earlier ones do, because callers wait for them.
            foreach (var hook in old.Hooks) Guard(hook, static (hook, on, info) => hook.OnExit(on, info), info);
        }
        if (!entered && !IsOver(now)) Enter();
    }

    private void Enter()
    {
        var now = turn;
        entered = justEntered = true;
        var clip = current.Bind(reportMissing: true);
        values.GiveBack(clip, coming.Fade > 0 ? returning : null);
        if (clip is not null) clip.Take();
        cursor.Start(current.State.Clip, coming.Share, RunsBackwards, current.State.Clip is { Loop: true });
        if (current.State.TimeFrom is { } share) cursor.JumpTo(parameters.Get(share));
        faded = 0;
        shownTime = double.NaN;
        ShowPose();
        if (!CallHooks(current, static (hook, on, info) => hook.OnEnter(on, info), now)) return;
        List<ClipEvent>? passed = null;
        cursor.Move(0, stopAtEnd: true, ref passed);
        Call(passed, now);
    }

    private void ShowPose()
    {
        var fading = faded < coming.Fade;
        if (!fading && shownTime == cursor.Time) return;
        var blend = fading ? (float)(faded / coming.Fade) : 1;
        if (current.Bound is { } clip) clip.Show((float)cursor.Time, blend);
        // Index loop: a write may switch objects whose hooks clear the list.
        for (var i = 0; i < returning.Count; i++) returning[i].Write(Vector4.Lerp(returning[i].Before, returning[i].Rest, blend));
        if (fading) return;
        foreach (var value in returning) value.Release();
        returning.Clear();
        shownTime = cursor.Time;
    }

    private AnimatorTransition? OpenAtEnd()
    {
        foreach (var transition in current.State.Transitions)
        {
            if ((transition.AtEnd || transition.Conditions.Count == 0) && parameters.Open(transition, out _)) return transition;
        }
        return null;
    }

    /// <summary>Returns false if a called method left this state; the remaining events are then dropped.</summary>
    private bool Call(List<ClipEvent>? events, int now)
    {
        if (events is null) return true;
        foreach (var call in events)
        {
            if (!animator.Object.SendMessage(call.Call, call.Argument))
                Log.Warning($"The clip {current.State.Clip!.Name} calls {call.Call}, which {animator.Object.Path} doesn't have");
            if (IsOver(now)) return false;
        }
        return true;
    }

    private bool CallHooks(StateRun state, Action<StateHook, Animator, AnimatorStateInfo> call, int now)
    {
        foreach (var hook in state.Hooks)
        {
            Guard(hook, call, Info);
            if (IsOver(now)) return false;
        }
        return true;
    }

    private bool IsOver(int now) => turn != now || wanted is not null || !animator.MayRun;

    private void Guard(StateHook hook, Action<StateHook, Animator, AnimatorStateInfo> call, AnimatorStateInfo info)
    {
        try
        {
            call(hook, animator, info);
        }
        catch (Exception fault)
        {
            Log.Error($"{hook.GetType().Name} of state {info.Name} of {animator.Object.Path} failed", fault);
        }
    }

    private readonly record struct Move(StateRun To, double Share, float Fade);
}
