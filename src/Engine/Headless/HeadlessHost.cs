using System.Collections.Concurrent;

namespace Engine;

/// <summary>
/// A world without window, graphics card or sound, driven by a test or a tool. All its clocks are virtual: a
/// minute of the game passes as fast as it can be computed, and the same steps always give the same result.
/// An error that the layer logs ends the run at once. Of several hosts on one thread, the one that was last stepped
/// or searched has the current world.
/// </summary>
public sealed partial class HeadlessHost : IDisposable
{
    public const double FrameTime = 1 / 60.0;

    /// <summary>Follows the work that a host hands to other threads, so that their errors find it.</summary>
    private static readonly AsyncLocal<HeadlessHost?> Running = new();

    private readonly ConcurrentQueue<string> errors = new();

    /// <param name="device">Outlives the host, so a second one can start on the same files; <c>null</c> for a fresh one.</param>
    public HeadlessHost(int width = 1920, int height = 1080, Device? device = null, DateTime? startedAt = null)
    {
        World = new World(startedAt) { Device = device };
        company = new Company(this);
        World.Screen.Set(width, height);
        Running.Value = this;
        World.KeepAsyncLocals();
        Log.Written += Listen;
    }

    public World World { get; }

    /// <summary>The seconds that each frame covers. Long frames make a run cheaper, and show what a slow machine does to the game.</summary>
    public double FrameLength { get; set; } = FrameTime;

    /// <summary>A run that provokes errors switches this off and reads them with <see cref="TakeErrors"/>.</summary>
    public bool FailsOnErrors { get; set; } = true;

    /// <summary>Where the world's random numbers begin. To be set before the game draws any.</summary>
    public int Seed { get => World.Random.Seed; set => World.Random.Seed = value; }

    public void Step(int frames = 1)
    {
        World.MakeCurrent();
        for (var i = 0; i < frames; i++)
        {
            foreach (var host in company.Hosts) host.World.Step(FrameLength);
            StepPeers();
            foreach (var host in company.Hosts) host.Check();
        }
    }

    /// <summary>Steps through this much time of the world.</summary>
    public void Wait(double seconds) => Step((int)Math.Ceiling(seconds / FrameLength));

    public void WaitUntil(Func<bool> condition, string what, int mostFrames = 600)
    {
        if (!TryWait(condition, mostFrames)) throw new HeadlessFault($"After {mostFrames} frames still waiting until {what}");
    }

    /// <summary>
    /// Steps until no routine, task, tween or passing animation is left; at least one frame. What else the game
    /// waits for, such as an answer, it adds with a <see cref="FrameSystem"/> that is busy.
    /// </summary>
    public void WaitUntilQuiet(int mostFrames = 3600)
    {
        if (Settle(mostFrames)) return;
        var routines = World.Routines.IsBusy ? $": routines of {string.Join(", ", World.Routines.Owners)}" : "";
        throw new HeadlessFault($"After {mostFrames} frames something is still running{routines}");
    }

    /// <summary>The same for worlds that may never come to rest. Tells whether this one did.</summary>
    public bool Settle(int mostFrames = 300)
    {
        Step();
        return TryWait(() => World.IsIdle, mostFrames);
    }

    public IReadOnlyList<string> TakeErrors()
    {
        List<string> taken = [];
        while (errors.TryDequeue(out var error)) taken.Add(error);
        return taken;
    }

    /// <summary>Also fails on errors that were logged after the last frame.</summary>
    public void Dispose()
    {
        World.Dispose();
        company.Hosts.Remove(this);
        Log.Written -= Listen;
        Check();
    }

    private bool TryWait(Func<bool> condition, int mostFrames)
    {
        World.MakeCurrent();
        for (var i = 0; i < mostFrames; i++)
        {
            if (condition()) return true;
            // A worker has only the machine's time, however fast the frames pass here.
            if (World.Posted.IsBusy && !World.Routines.IsBusy) Thread.Sleep(1);
            Step();
        }
        return condition();
    }

    private void Check()
    {
        if (FailsOnErrors && !errors.IsEmpty) throw new HeadlessFault(string.Join('\n', TakeErrors()));
    }

    // Other worlds may live in this program at the same time.
    private void Listen(LogLevel level, string text)
    {
        if (level == LogLevel.Error && Running.Value == this) errors.Enqueue(text);
    }
}
