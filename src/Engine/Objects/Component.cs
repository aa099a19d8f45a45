using System.Collections;

namespace Engine;

/// <summary>A part of a <see cref="SceneObject"/>. The world calls the hooks below; their bodies are empty, so overrides needn't call the base.</summary>
public abstract class Component : EngineObject
{
    internal readonly HookSet Hooks;
    internal readonly int[] StepPlaces = [-1, -1, -1];
    internal bool Created;
    internal bool Started;

    /// <summary>Names of the fields that the template set; copies of a living object take them along.</summary>
    internal HashSet<string>? FilledByTemplate;

    private bool enabled = true;
    private SceneObject? owner;

    protected Component() => Hooks = HookSet.Of(GetType());

    public SceneObject Object
    {
        get
        {
            if (owner is null) throw new InvalidOperationException($"{GetType().Name} is not on an object yet");
            owner.World.CheckThread();
            return owner;
        }
    }

    public Transform Transform => Object.Transform;

    public string Name => Object.Name;

    /// <summary>The component's own flag; see <see cref="IsActiveAndEnabled"/>.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value) return;
            enabled = value;
            if (owner is not null) SyncActivity();
        }
    }

    /// <summary>Enabled, and its object is active in the hierarchy.</summary>
    public bool IsActiveAndEnabled { get; private set; }

    public T? GetComponent<T>() where T : class => Object.GetComponent<T>();

    public T? GetComponentInChildren<T>(bool includeInactive = false) where T : class => Object.GetComponentInChildren<T>(includeInactive);

    public T? GetComponentInParent<T>(bool includeInactive = false) where T : class => Object.GetComponentInParent<T>(includeInactive);

    /// <summary>Starts a routine; its first step runs inside this call.</summary>
    public Routine StartRoutine(IEnumerator steps) => Object.World.Routines.Start(this, steps);

    public void StopRoutine(Routine? routine) => routine?.Stop();

    public void StopAllRoutines() => Object.World.Routines.StopAll(this);

    /// <summary>Once, inside the call that makes the object, or when the object first becomes active.</summary>
    protected internal virtual void OnCreated() { }

    protected internal virtual void OnEnabled() { }

    protected internal virtual void OnDisabled() { }

    /// <summary>Once, before the component's first frame step: its maker has set its fields by then.</summary>
    protected internal virtual void OnStarted() { }

    protected internal virtual void OnFixedStep() { }

    protected internal virtual void OnFrame() { }

    /// <summary>After the animators: sees this frame's animated values.</summary>
    protected internal virtual void OnLateFrame() { }

    protected internal virtual void OnDestroyed() { }

    protected internal virtual void OnFocusChanged(bool focused) { }

    protected internal virtual void OnPauseChanged(bool paused) { }

    /// <summary>Once, before anything is destroyed, also when the window is closed.</summary>
    protected internal virtual void OnQuit() { }

    /// <summary>
    /// For the engine's own components; called before the public hook, so that their bookkeeping survives a derived class overriding the hooks.
    /// </summary>
    private protected virtual void ActivityChanged() { }

    public override string ToString() => owner is null ? GetType().Name : $"{Object.Path} ({GetType().Name})";

    internal void Attach(SceneObject to) => owner = to;

    /// <summary>Calls what the present state of flags asks for: creation, enabling or disabling.</summary>
    internal void SyncActivity()
    {
        if (Object.ActiveInHierarchy && !Created && !Dying)
        {
            Created = true;
            Hooks.Call(Hook.Created, this);
        }
        var wanted = enabled && Object.ActiveInHierarchy && !Destroyed;
        // A component that is about to be destroyed is not enabled again.
        if (wanted == IsActiveAndEnabled || (wanted && Dying)) return;
        IsActiveAndEnabled = wanted;
        if (wanted)
        {
            Object.World.Steps.Add(this);
            ActivityChanged();
            Hooks.Call(Hook.Enabled, this);
        }
        else
        {
            Object.World.Steps.Remove(this);
            ActivityChanged();
            Hooks.Call(Hook.Disabled, this);
        }
    }

    private protected override void OnDestroying()
    {
        Dying = true;
        if (IsActiveAndEnabled)
        {
            IsActiveAndEnabled = false;
            Object.World.Steps.Remove(this);
            ActivityChanged();
            Hooks.Call(Hook.Disabled, this);
        }
        Object.World.Routines.StopAll(this);
        if (Created) Hooks.Call(Hook.Destroyed, this);
        Object.Forget(this);
    }
}
