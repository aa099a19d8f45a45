using Engine;

namespace ZarnGame;

/// <summary>
/// How buttons move under the pointer: the trigger "Down" presses the face in, "Up" lets it spring back and calls
/// <c>PointerUpCallBack</c>. The button's picture is the child "Plate".
/// </summary>
public static class PressMotion
{
    private const float DownTime = .06f;
    private const float UpTime = .18f;
    private const float Pressed = .96f;

    public static readonly AnimatorDefinition Definition = Make();

    private static AnimatorDefinition Make()
    {
        AnimationClip down = new()
        {
            Name = "Down",
            Curves =
            {
                new("scale", new Curve(new CurveKey(0, 1), new CurveKey(DownTime, Pressed, Ease.QuadOut)), Relative: true),
                new("Plate.State", Curve.Constant((int)PressState.Down)),
            },
        };
        AnimationClip up = new()
        {
            Name = "Up",
            Curves = { new("scale", new Curve(new CurveKey(0, Pressed), new CurveKey(UpTime, 1, Ease.BackOut)), Relative: true) },
            // Early, so that the game answers while the button still springs.
            Events = { new(.04f, "PointerUpCallBack") },
        };
        AnimatorDefinition definition = new() { Name = "Press", Clips = { down, up } };
        definition.Layers.Add(new()
        {
            States = { new() { Name = "Idle" }, new() { Name = "Down", Clip = down }, new() { Name = "Up", Clip = up, Transitions = { new() { To = "Idle", AtEnd = true } } } },
            FromAnywhere = { On("Down"), On("Up") },
        });
        return definition;
    }

    private static AnimatorTransition On(string trigger) => new() { To = trigger, Conditions = { new(trigger, ConditionTest.Triggered) } };
}
