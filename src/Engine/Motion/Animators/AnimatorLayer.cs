namespace Engine;

public sealed class AnimatorLayer
{
    public string Name { get; set; } = "Base Layer";

    /// <summary>The state after each activation; the first one when empty.</summary>
    public string Start { get; set; } = "";

    public List<AnimatorState> States { get; } = [];

    /// <summary>Transitions that are open in every state.</summary>
    public List<AnimatorTransition> FromAnywhere { get; } = [];
}
