namespace Engine;

/// <summary>Code attached to an animator state. Every entered state reports its exit, early or not, unless the whole object is deactivated.</summary>
public abstract class StateHook
{
    protected internal virtual void OnEnter(Animator animator, AnimatorStateInfo state) { }

    /// <summary>Each frame, after the clip's events.</summary>
    protected internal virtual void OnUpdate(Animator animator, AnimatorStateInfo state) { }

    protected internal virtual void OnExit(Animator animator, AnimatorStateInfo state) { }

    internal StateHook Copy() => (StateHook)MemberwiseClone();
}
