using System.Diagnostics;
using SDL;

namespace Engine;

/// <summary>Limits the program to 60 frames a second on any display, because some motions are per frame. With vertical sync it rarely has to wait.</summary>
internal sealed class FramePacer
{
    private const double Frame = 1 / 60.0;

    /// <summary>A display of nearly 60 frames a second runs ahead by less than this for a long time.</summary>
    private const double Tolerance = 0.002;

    private readonly Stopwatch clock = Stopwatch.StartNew();
    private double due;
    private double last;

    /// <summary>Waits for the next frame and tells how many seconds have passed since the last one.</summary>
    /// <param name="hurries">Waits only briefly, because the frame won't be shown.</param>
    public double Wait(bool hurries = false)
    {
        due += hurries ? Frame / 4 : Frame;
        var early = due - clock.Elapsed.TotalSeconds;
        // Not Thread.Sleep: on some systems it wakes up a frame too late.
        if (early > Tolerance) SDL3.SDL_DelayNS((ulong)(early * 1e9));
        else if (early < -Frame) due = clock.Elapsed.TotalSeconds;

        var now = clock.Elapsed.TotalSeconds;
        var passed = now - last;
        last = now;
        return passed;
    }
}
