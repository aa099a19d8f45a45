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

    /// <summary>A float parameter that selects the clip's normalised time instead of the clock.</summary>
    public string? TimeFrom { get; set; }

    /// <summary>Prototypes; each animator gets its own copies.</summary>
    public List<StateHook> Hooks { get; } = [];

    public List<AnimatorTransition> Transitions { get; } = [];
}
