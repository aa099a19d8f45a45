namespace Engine;

internal enum RoutinePhase
{
    Frame,
    FixedStep,
    EndOfFrame,
}

/// <summary>
/// What a routine yields to say when it goes on. Null means the next frame; a routine, another iterator or a
/// task may be yielded directly. One wait may serve many routines.
/// </summary>
public abstract class Wait
{
    public static readonly Wait NextFrame = new Passing(RoutinePhase.Frame);
    public static readonly Wait FixedStep = new Passing(RoutinePhase.FixedStep);
    public static readonly Wait EndOfFrame = new Passing(RoutinePhase.EndOfFrame);

    internal virtual RoutinePhase Phase => RoutinePhase.Frame;

    /// <summary>Seconds of game time.</summary>
    public static Wait Seconds(float seconds) => new GameSeconds(seconds);

    public static Wait RealSeconds(float seconds) => new MachineSeconds(seconds);

    /// <summary>Asked once every frame.</summary>
    public static Wait Until(Func<bool> condition) => new Condition(condition);

    public static Wait While(Func<bool> condition) => new Condition(() => !condition());

    /// <summary>The time to wait for, when there is one; the routine keeps it.</summary>
    internal virtual double Begin(WorldClock clock) => 0;

    internal abstract bool IsOver(WorldClock clock, double until);

    private sealed class Passing(RoutinePhase phase) : Wait
    {
        internal override RoutinePhase Phase => phase;

        internal override bool IsOver(WorldClock clock, double until) => true;
    }

    private sealed class GameSeconds(float seconds) : Wait
    {
        internal override double Begin(WorldClock clock) => clock.GameTime + seconds;

        internal override bool IsOver(WorldClock clock, double until) => clock.GameTime >= until;
    }

    private sealed class MachineSeconds(float seconds) : Wait
    {
        internal override double Begin(WorldClock clock) => clock.RealTime + seconds;

        internal override bool IsOver(WorldClock clock, double until) => clock.RealTime >= until;
    }

    private sealed class Condition(Func<bool> condition) : Wait
    {
        internal override bool IsOver(WorldClock clock, double until) => condition();
    }
}
