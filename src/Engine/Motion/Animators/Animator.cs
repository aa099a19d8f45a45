namespace Engine;

/// <summary>
/// Runs a state machine on its object. Switching the object off and on begins anew with the start state and
/// the default parameters; switching off only this component pauses it.
/// </summary>
public sealed class Animator : Component, IMoving
{
    private AnimatorDefinition? definition;
    [NotCopied] private AnimatorParameters? parameters;
    [NotCopied] private LayerRun[] layers = [];
    [NotCopied] private int deactivations;
    [NotCopied] private bool byHand;

    public AnimatorDefinition? Definition
    {
        get => definition;
        set
        {
            if (ReferenceEquals(definition, value)) return;
            foreach (var layer in layers) layer.Reset(giveBack: true);
            definition = value;
            parameters = null;
            layers = [];
            if (IsActiveAndEnabled) ShowStart();
        }
    }

    public bool HasDefinition => definition is not null;

    /// <summary>0 stands still.</summary>
    public float Speed { get; set; } = 1;

    public IReadOnlyList<AnimationClip> Clips => definition is null ? [] : definition.Clips;

    /// <summary>False as soon as a hook or event has switched this off or destroyed it.</summary>
    internal bool MayRun =>
        (IsActiveAndEnabled || byHand && Object.ActiveInHierarchy) && deactivations == Object.Deactivations && !Dying && !Destroyed;

    bool IMoving.IsBusy
    {
        get
        {
            foreach (var layer in Layers)
            {
                if (layer.IsBusy) return true;
            }
            return false;
        }
    }

    private LayerRun[] Layers
    {
        get
        {
            if (parameters is null && definition is not null) Build(definition);
            if (deactivations != Object.Deactivations) Restart();
            return layers;
        }
    }

    /// <summary>Where a layer is; the start state can be read as soon as the object is on.</summary>
    public AnimatorStateInfo State(int layer = 0) => layer < Layers.Length ? layers[layer].Info : new AnimatorStateInfo("", "", 0, 0);

    /// <summary>By the state's name, alone or with its layer's: "Base Layer.Draw".</summary>
    public bool IsInState(string name)
    {
        foreach (var layer in Layers)
        {
            if (layer.Info.Is(name)) return true;
        }
        return false;
    }

    /// <summary>Returns false if the object is inactive or has no such trigger; a caller that waits for the animation must then go on without it.</summary>
    public bool SetTrigger(string trigger) => Set(trigger, ParameterKind.Trigger, 1);

    /// <summary>Whether the definition has this trigger.</summary>
    public bool HasTrigger(string name) => Layers.Length > 0 && parameters!.Has(name, ParameterKind.Trigger);

    public void ResetTrigger(string name)
    {
        if (HasTrigger(name)) parameters!.Set(name, 0);
    }

    public bool SetBool(string name, bool value) => Set(name, ParameterKind.Bool, value ? 1 : 0);

    public bool SetFloat(string name, float value) => Set(name, ParameterKind.Float, value);

    /// <summary>Goes to a state with the next step, at a share of its clip's length.</summary>
    public void Play(string state, float share = 0) => CrossFade(state, 0, share);

    /// <summary>
    /// Turns the present pose into another state's within some seconds. To see it in this very moment, follow
    /// with an <see cref="Update"/> of 0 seconds.
    /// </summary>
    public void CrossFade(string state, float seconds, float share = 0)
    {
        if (!IsOn($"go to {state}")) return;
        foreach (var layer in Layers)
        {
            if (layer.GoTo(state, share, seconds)) return;
        }
        Log.Error($"The animator of {Object.Path} has no state {state}");
    }

    /// <summary>Steps by hand, also while disabled.</summary>
    public void Update(float seconds)
    {
        var before = byHand;
        byHand = !IsActiveAndEnabled;
        var run = Layers;
        for (var i = 0; i < run.Length && MayRun; i++) run[i].Begin();
        if (MayRun)
        {
            foreach (var layer in run) layer.TakeTransition();
            foreach (var layer in run) layer.UseTriggers();
        }
        for (var i = 0; i < run.Length && MayRun; i++) run[i].Step(seconds);
        byHand = before;
    }

    /// <summary>The first hook of a class, in the order of layers and states.</summary>
    public T? GetHook<T>() where T : StateHook => GetHooks<T>().FirstOrDefault();

    public List<T> GetHooks<T>() where T : StateHook => Layers.SelectMany(layer => layer.Hooks).OfType<T>().ToList();

    void IMoving.Move(float seconds) => Update(seconds);

    protected internal override void OnEnabled()
    {
        Object.World.System<MotionSystem>().Add(this);
        ShowStart();
    }

    protected internal override void OnDisabled()
    {
        Object.World.System<MotionSystem>().Remove(this);
        foreach (var layer in layers) layer.Interrupt();
        if (!Object.ActiveInHierarchy) Restart();
    }

    private void Build(AnimatorDefinition from)
    {
        var made = parameters = new AnimatorParameters(from);
        layers = [.. from.Layers.Select(layer => new LayerRun(this, layer, made))];
        deactivations = Object.Deactivations;
    }

    private void ShowStart()
    {
        foreach (var layer in Layers) layer.ShowStart();
    }

    private void Restart()
    {
        deactivations = Object.Deactivations;
        if (parameters is not null) parameters.Reset();
        foreach (var layer in layers) layer.Reset(giveBack: !Dying);
    }

    private bool Set(string name, ParameterKind kind, float value)
    {
        if (definition is null || !IsOn($"set {name}")) return false;
        if (Layers.Length > 0 && parameters!.Has(name, kind))
        {
            parameters.Set(name, value);
            return true;
        }
        Log.Warning($"The animator of {Object.Path} has no {kind} {name}");
        return false;
    }

    /// <summary>
    /// Checks the active flags rather than the hierarchy's activity: parents are activated first, and their hooks may set up animators that are about to
    /// become active.
    /// </summary>
    private bool IsOn(string wish)
    {
        for (var at = Object; at is not null; at = at.Parent)
        {
            if (at.Active) continue;
            Log.Warning($"Can't {wish}: the animator's object {Object.Path} is off");
            return false;
        }
        return true;
    }
}
