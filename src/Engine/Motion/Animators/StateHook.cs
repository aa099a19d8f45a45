namespace Engine;

/// <summary>
/// Code attached to a state of an animator. Every state that was entered is left, early or at its end, and
/// tells so; only switching the whole object off ends it in silence.
/// </summary>
public abstract class StateHook
{
    protected internal virtual void OnEnter(Animator animator, AnimatorStateInfo state) { }

    /// <summary>Each frame, after the clip's events.</summary>
    protected internal virtual void OnUpdate(Animator animator, AnimatorStateInfo state) { }

    protected internal virtual void OnExit(Animator animator, AnimatorStateInfo state) { }

    internal StateHook Copy() => (StateHook)MemberwiseClone();
}
