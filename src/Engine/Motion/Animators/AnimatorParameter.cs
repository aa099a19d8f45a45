namespace Engine;

public enum ParameterKind
{
    /// <summary>Stays set until a transition uses it or somebody resets it.</summary>
    Trigger,
    Bool,
    Float,
}

public sealed record AnimatorParameter(string Name, ParameterKind Kind)
{
    /// <summary>What it is after each activation; 1 is true.</summary>
    public float Default { get; init; }

    /// <summary>The triggers that setting this one resets, as a popup's "PopUp" and "Close" do to each other.</summary>
    public IReadOnlyList<string> Clears { get; init; } = [];
}
