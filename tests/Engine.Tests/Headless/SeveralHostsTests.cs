/*
 * Runs two hosts on one thread and checks that they don't mix. Both are made for each test, second
 * after first, so second's world is the current one when a test begins; code that names no host,
 * such as Log.Error, acts on it. Some tests dispose a host themselves and Dispose then does so
 * again, so disposing twice must be harmless.
 */
using Engine;

public sealed class SeveralHostsTests : IDisposable
{
    private readonly HeadlessHost first = new(320, 180);
    private readonly HeadlessHost second = new(320, 180);

    public void Dispose()
    {
        first.Dispose();
        second.Dispose();
    }

    [Fact]
    public void EnteringTheCurrentWorldRestoresItsLostSynchronizationContext()
    {
        // Second's world is already current, so Enter has no world to change, but it must still
        // put the synchronization context back.
        SynchronizationContext.SetSynchronizationContext(null);

        using (second.World.Enter()) Assert.Same(second.World.Posted, SynchronizationContext.Current);
    }

    [Fact]
    public void EachWorldKeepsItsObjectsTasksAndErrors()
    {
        var local = new WorldLocal<string>();
        var answer = new TaskCompletionSource();
        first.FailsOnErrors = false;
        // Wait runs in first's world up to its await and keeps that world's context. The rest of
        // it must therefore run there, although the answer is set while second is current.
        using (first.World.Enter()) Wait().Forget();
        local.Value = "second";

        answer.SetResult();
        // Three frames of second must not run what waits for first; that happens in first's own
        // step below.
        second.Step(3);
        Assert.False(first.IsShown("Late"));
        first.Step();

        // Using a host makes its world current, and a tuple is evaluated from left to right.
        // IsShown therefore decides which world's value local.Value then reads, so the order
        // matters.
        Assert.Equal((true, "first"), (first.IsShown("Late"), local.Value));
        Assert.Equal((false, "second"), (second.IsShown("Late"), local.Value));
        Assert.Equal(["late"], first.TakeErrors());

        async Task Wait()
        {
            await answer.Task;
            local.Value = "first";
            _ = new SceneObject("Late");
            Log.Error("late");
        }
    }

    [Fact]
    public void AWorldThatEndsHandsTheThreadBack()
    {
        second.Dispose();
        // Worlds end in reverse order here: the one that was current before takes over, and after
        // the last there is none.
        Assert.Same(first.World, World.Current);
        first.Dispose();
        Assert.False(World.Exists);
    }

    [Fact]
    public void AnErrorAfterTheLastFrameStillFails()
    {
        Log.Error("too late");
        // No step follows the error, so disposing is the last chance to report it.
        Assert.Contains("too late", Assert.Throws<HeadlessFault>(second.Dispose).Message);
    }

    [Fact]
    public void EachDeviceHasItsOwnFolderWhichAGivenOneKeepsForARestart()
    {
        using var kept = new Device();
        // The host doesn't own a device that was given to it: the folder and its file outlive the
        // host. A device the host made for itself loses its folder with it.
        using (var host = new HeadlessHost(device: kept)) File.WriteAllText(Path.Combine(host.World.Device.DataFolder, "save"), "");
        var own = first.World.Device.DataFolder;

        Assert.Distinct([own, second.World.Device.DataFolder, kept.DataFolder]);
        first.Dispose();
        Assert.False(Directory.Exists(own));
        Assert.Single(Directory.GetFiles(kept.DataFolder));
    }

    [Fact]
    public void TimeStandsStillWhileAnAnswerIsAwaited()
    {
        var peer = new SlowPeer { StepsUntilAnswer = 50 };
        first.AddPeer(peer);
        second.AddPeer(peer);
        first.StepTogetherWith(second);

        second.Step(2);

        Assert.False(peer.IsAnswerAwaited);
        Assert.Equal((2, 2), (first.World.Clock.FrameCount, second.World.Clock.FrameCount));
        // The peer takes 50 steps while the worlds make two frames. Its time still equals first's
        // clock, so steps spent waiting pass no time, and a peer added to both hosts isn't given
        // the same time twice.
        Assert.Equal(first.World.Clock.RealTime, peer.Passed.TotalSeconds, 5);
        Assert.False(peer.SawAWorld);
    }

    [Fact]
    public void APeerThatNeverAnswersFailsTheRun()
    {
        first.PeerPatience = TimeSpan.Zero;
        first.AddPeer(new SlowPeer { StepsUntilAnswer = int.MaxValue });

        Assert.Throws<HeadlessFault>(() => first.Step());
    }

    private sealed class SlowPeer : IHeadlessPeer
    {
        public int StepsUntilAnswer { get; set; }

        public TimeSpan Passed { get; private set; }

        public bool SawAWorld { get; private set; }

        public bool IsAnswerAwaited => StepsUntilAnswer > 0;

        public void Step(TimeSpan passed)
        {
            StepsUntilAnswer--;
            Passed += passed;
            // Once true it stays true, so a single step taken inside a world is enough to fail the
            // test.
            SawAWorld |= World.Exists;
        }
    }
}
