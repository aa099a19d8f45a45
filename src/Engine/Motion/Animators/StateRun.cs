namespace Engine;

/// <summary>A state as one animator has it: its own hooks, and the clip tied to the animator's objects.</summary>
internal sealed class StateRun(AnimatorState state, DrivenValues values)
{
    private BoundClip? bound;
    private bool reported;

    public AnimatorState State => state;

    public StateHook[] Hooks { get; } = [.. state.Hooks.Select(hook => hook.Copy())];

    public BoundClip? Bound => bound;

    /// <summary>Ties the clip to the objects as they are now.</summary>
    public BoundClip? Bind(bool reportMissing)
    {
        if (state.Clip is null) return null;
        if (bound is null || bound.IsStale)
        {
            bound = new BoundClip(state.Clip, values, reportMissing && !reported);
            reported |= reportMissing;
        }
        return bound;
    }
}
