/*
 * Asks World.Current anew at each access and keeps nothing itself, so the values follow whichever
 * world is current at that moment.
 */
namespace Engine;

/// <summary>The current world's clocks, for code that has no component at hand.</summary>
public static class Clock
{
    /// <summary>
    /// A new scale counts from the next Advance; the current FrameTime is already worked out.
    /// </summary>
    public static float TimeScale
    {
        get => World.Current.Clock.TimeScale;
        set => World.Current.Clock.TimeScale = value;
    }

    public static double GameTime => World.Current.Clock.GameTime;

    public static float FrameTime => World.Current.Clock.FrameTime;

    public static double RealTime => World.Current.Clock.RealTime;

    public static float RealFrameTime => World.Current.Clock.RealFrameTime;

    public static long FrameCount => World.Current.Clock.FrameCount;

    public static DateTime Now => World.Current.Clock.Now;
}
