using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Runs a world in a window, with sound where there is any, until the player closes it or the game quits. The
/// world ends with it.
/// </summary>
public static class GameLoop
{
    private const int FramesBetweenSaves = 120;

    /// <summary>How much memory the pictures may take, in bytes, and in screens full of pixels.</summary>
    private const long LeastPictureMemory = 64_000_000;

    private const int ScreensOfPictures = 12;

    private const int FramesBetweenReturns = 3600;

    public static void Run(World world, GameWindow window)
    {
        // Ctrl+C in a terminal and the machine's shutdown close the game like its window does.
        using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, Quit);
        using var terminated = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Quit);
        SoundDevice? sound = null;
        var hasTriedSound = false;
        var mixer = new Mixer();
        world.System<SoundSystem>().Mixer = mixer;
        var events = new WindowEvents(window, world);
        var pacer = new FramePacer();
        var nap = new SleepWatch();

        while (!events.IsClosing && !world.Device.WantsToQuit)
        {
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
            if (world.Clock.FrameCount % FramesBetweenSaves == 0) world.Device.Preferences.Save();
            if (window.IsOutOfSight || isHeld)
            {
                world.Picture.Offer(null, lost: true);
                world.Step(passed);
                continue;
            }
            window.Follow(world.Screen);
            world.Picture.Offer(window.Begin(), lost: events.WasUncovered || window.WasResized, window.KeepsPicture);
            world.Step(passed);
            if (world.Picture.IsDrawn) window.Present(world.Picture.Changed);
            PictureMemory.Shared.Trim(Math.Max(LeastPictureMemory, ScreensOfPictures * 4L * world.Screen.Width * world.Screen.Height));
            if (world.Clock.FrameCount % FramesBetweenReturns == 0) Task.Run(FreedMemory.Return);
            if (!hasTriedSound && world.Clock.FrameCount > 1)
            {
                // Opening the loudspeaker takes longer than a frame. Neither the first picture nor a quick start, whose next one is the lobby, waits for it.
                hasTriedSound = true;
                sound = SoundDevice.TryOpen(mixer);
                if (sound is null) world.System<SoundSystem>().Mixer = null;
            }
        }
        world.Dispose();
        sound?.Dispose();
        // Last, for the game may still set some when it is told to quit.
        world.Device.Preferences.Save();

        void Quit(PosixSignalContext signal)
        {
            signal.Cancel = true;
            world.Device.Quit();
        }
    }
}
