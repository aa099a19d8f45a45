using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Runs a world in a window, with sound where there is any, until the player closes it or the game quits. The
/// world ends with it.
/// </summary>
public sealed class GameLoop
{
    private const int FramesBetweenSaves = 120;

    /// <summary>How much memory the pictures may take, in bytes, and in screens full of pixels.</summary>
    private const long LeastPictureMemory = 64_000_000;

    private const int ScreensOfPictures = 12;

    private const int FramesBetweenReturns = 3600;

    private const int FramesBetweenAnswers = 15;

    private readonly World world;
    private readonly GameWindow window;
    private readonly RunningGame? running;
    private readonly EventPump pump;
    private readonly WindowEvents events;
    private readonly Mixer mixer = new();
    private readonly FramePacer pacer = new();
    private readonly SleepWatch nap = new();
    private SoundDevice? sound;
    private bool hasTriedSound;

    private GameLoop(World world, GameWindow window, RunningGame? running)
    {
        this.world = world;
        this.window = window;
        this.running = running;
        pump = new EventPump(RunFrame);
        events = new WindowEvents(window, world, pump);
        world.System<SoundSystem>().Mixer = mixer;
    }

    private bool IsOver => events.IsClosing || world.Device.WantsToQuit;

    /// <param name="running">What a second start of the game calls, if there can be one.</param>
    public static void Run(World world, GameWindow window, RunningGame? running = null)
    {
        // Ctrl+C in a terminal and the machine's shutdown close the game like its window does.
        using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, Quit);
        using var terminated = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Quit);
        var loop = new GameLoop(world, window, running);
        using (loop.pump)
        {
            while (!loop.IsOver) loop.RunFrame();
        }
        world.Dispose();
        loop.sound?.Dispose();
        window.NotePlace();
        // Last, for the game may still set some when it is told to quit.
        world.Device.Save();

        void Quit(PosixSignalContext signal)
        {
            signal.Cancel = true;
            world.Device.Quit();
        }
    }

    /// <summary>While the player holds the window, this is also called from within the reading of events, see <see cref="EventPump"/>.</summary>
    private void RunFrame()
    {
        if (IsOver) return;
        var isHeld = world.Clock.RealTime < world.Picture.HeldUntil;
        var passed = pacer.Wait(hurries: isHeld);
        events.Read();
        if (nap.Slept(passed) is { } slept)
        {
            passed += slept;
            events.Pause(true);
            events.Pause(false);
        }
        world.Clock.Follow(DateTime.Now, passed);
        if (world.Clock.FrameCount % FramesBetweenSaves == 0)
        {
            window.NotePlace();
            world.Device.Save(canWait: false);
        }
        if (world.Clock.FrameCount % FramesBetweenAnswers == 0) running?.Answer(window);
        if (window.IsOutOfSight || isHeld)
        {
            world.Picture.Offer(null, lost: true);
            world.Step(passed);
            return;
        }
        window.Follow(world.Screen);
        world.Picture.Offer(window.Begin(), lost: events.TakeUncovered() || pump.IsInside || window.WasResized, window.KeepsPicture);
        world.Step(passed);
        if (world.Picture.IsDrawn) window.Present(world.Picture.Changed);
        PictureMemory.Shared.Trim(Math.Max(LeastPictureMemory, ScreensOfPictures * 4L * world.Screen.Width * world.Screen.Height));
        if (world.Clock.FrameCount % FramesBetweenReturns == 0) Task.Run(FreedMemory.Return);
        if (!hasTriedSound && world.Clock.FrameCount > 1) OpenSound();
    }

    /// <summary>
    /// Opening the loudspeaker takes longer than a frame. Neither the first picture nor a quick start, whose next one is the lobby, waits for it.
    /// </summary>
    private void OpenSound()
    {
        hasTriedSound = true;
        sound = SoundDevice.TryOpen(mixer);
        if (sound is null) world.System<SoundSystem>().Mixer = null;
    }
}
