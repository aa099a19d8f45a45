namespace Engine;

/// <summary>
/// A state machine as data, shared by all animators that use it. A state shows the object as its template has
/// it, changed by what the state's clip moves.
/// </summary>
public sealed class AnimatorDefinition
{
    public string Name { get; set; } = "";

    /// <summary>
    /// Parameters with a default or with others to clear. Those that conditions name needn't be listed.
    /// </summary>
    public List<AnimatorParameter> Parameters { get; } = [];

    /// <summary>Each layer is in one state at a time. A later layer overrides values that an earlier one also animates.</summary>
    public List<AnimatorLayer> Layers { get; } = [];

    public List<AnimationClip> Clips { get; } = [];
}
