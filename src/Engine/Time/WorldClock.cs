namespace Engine;

/// <summary>
/// All clocks of one world. Nothing else in the layer reads the machine's time, so a headless world can step
/// through a minute in a moment and always see the same.
/// </summary>
public sealed class WorldClock
{
    public const float FixedStep = 0.02f;

    /// <summary>A longer frame (a breakpoint, a sleeping machine) counts as this many seconds, except in <see cref="RealTime"/>.</summary>
    private const double LongestFrame = 0.25;

    private const int MostFixedStepsPerFrame = 5;

    private DateTime startedAt;
    private double fixedDebt;
    private bool inFixedStep;
    private float frameTime;

    public WorldClock(DateTime? startedAt = null) => this.startedAt = startedAt ?? new DateTime(2026, 1, 1, 12, 0, 0, DateTimeKind.Local);

    /// <summary>Multiplies game time for everybody: 0.5 is half speed, 0 stands still.</summary>
    public float TimeScale { get; set; } = 1;

    /// <summary>Seconds of game time since the start.</summary>
    public double GameTime { get; private set; }

    /// <summary>Game time that this frame covers; within a fixed step, the fixed step.</summary>
    public float FrameTime => inFixedStep ? FixedStep : frameTime;

    /// <summary>Seconds since the start, whatever the time scale.</summary>
    public double RealTime { get; private set; }

    /// <summary>The seconds of this frame, whatever the time scale. A sleep of the machine is hardly any.</summary>
    public float RealFrameTime { get; private set; }

    public double FixedTime { get; private set; }

    public long FrameCount { get; private set; }

    /// <summary>The date and time of this world, local.</summary>
    public DateTime Now => startedAt.AddSeconds(RealTime);

    /// <summary>Synchronises with the machine's date before a frame, in case it slept or its clock was set.</summary>
    /// <param name="passed">The seconds that the frame will add.</param>
    internal void Follow(DateTime date, double passed) => startedAt = date.AddSeconds(-RealTime - passed);

    internal void Advance(double seconds)
    {
        FrameCount++;
        RealTime += seconds;
        RealFrameTime = (float)Math.Min(seconds, LongestFrame);
        frameTime = RealFrameTime * TimeScale;
        GameTime += frameTime;
        fixedDebt = Math.Min(fixedDebt + frameTime, FixedStep * MostFixedStepsPerFrame);
    }

    /// <summary>True while a fixed step is due; the caller runs it, then asks again.</summary>
    internal bool BeginFixedStep()
    {
        // Half a microsecond of tolerance, so that a frame of exactly one step isn't missed by rounding.
        inFixedStep = fixedDebt + 5e-7 >= FixedStep;
        if (!inFixedStep) return false;
        fixedDebt -= FixedStep;
        FixedTime += FixedStep;
        return true;
    }
}
