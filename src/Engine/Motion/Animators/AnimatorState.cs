namespace Engine;

public sealed class AnimatorState
{
    public string Name { get; set; } = "";

    /// <summary>What plays; without a clip the state shows the object as its template has it.</summary>
    public AnimationClip? Clip { get; set; }

    /// <summary>Backwards when negative.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>A float parameter that multiplies the speed.</summary>
    public string? SpeedFrom { get; set; }

    /// <summary>A float parameter that says which share of the clip is shown; time then has no say.</summary>
    public string? TimeFrom { get; set; }

    /// <summary>Patterns: each animator has copies of its own.</summary>
    public List<StateHook> Hooks { get; } = [];

    public List<AnimatorTransition> Transitions { get; } = [];
}
