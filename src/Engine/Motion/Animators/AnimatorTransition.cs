namespace Engine;

/// <summary>A transition to another state, taken when all its conditions hold.</summary>
public sealed class AnimatorTransition
{
    public string To { get; set; } = "";

    /// <summary>Only when the clip has ended; for a looping one, whenever it comes round.</summary>
    public bool AtEnd { get; set; }

    /// <summary>Seconds in which the old pose turns into the new one.</summary>
    public float Fade { get; set; }

    public List<AnimatorCondition> Conditions { get; } = [];
}

public enum ConditionTest
{
    Triggered,
    IsTrue,
    IsFalse,
    Above,
    Below,
}

public readonly record struct AnimatorCondition(string Parameter, ConditionTest Test, float Value = 0)
{
    public ParameterKind Kind => Test switch
    {
        ConditionTest.Triggered => ParameterKind.Trigger,
        ConditionTest.IsTrue or ConditionTest.IsFalse => ParameterKind.Bool,
        _ => ParameterKind.Float,
    };
}
