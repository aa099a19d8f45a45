/*
 * Runs the real game loop on a window without a display and checks what reaches the world: input,
 * focus, pause, redrawing, calls from a second start and the window's remembered place. Components
 * inside the world drive the tests by pushing SDL events from their hooks through Send.
 * GameLoop.Run blocks the test's thread until a quit event or Device.Quit ends it, so assertions
 * on the outcome follow the call. Play and Player wrap this pattern for tests that need a list of
 * steps, each done some frames after the last.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Engine;
using SDL;

/// <summary>SDL's dummy drivers stand in for display and loudspeaker; everything above them is the real thing.</summary>
public unsafe class GameLoopTests
{
    public GameLoopTests()
    {
        // The drivers are chosen when SDL starts its video and audio, so the hints must be set
        // before a test opens its window.
        SDL3.SDL_SetHint(SDL3.SDL_HINT_VIDEO_DRIVER, "dummy");
        SDL3.SDL_SetHint(SDL3.SDL_HINT_AUDIO_DRIVER, "dummy");
    }

    [Fact]
    public void WhatTheWindowReportsReachesTheWorldAndClosingItSaysGoodbye()
    {
        using var window = new GameWindow("Test");
        using var world = new World();
        var witness = new SceneObject("Witness", rect: true).AddComponent<Witness>();
        witness.Object.AddComponent<Canvas>();

        GameLoop.Run(world, window);

        // SDL counts y downwards from the top and the world upwards from the bottom, so the
        // pointer sent at 50 is seen at height - 50.
        var height = window.PixelSize.Height;
        Assert.Equal(
            ["focus True", $"down <100, {height - 50}>", "up", "wheel <0, -2>", "key A", "typed é",
                "focus False, screen may sleep", "focus True", "pause True", "pause False", "quit"],
            witness.Seen);
        Assert.False(window.OnGpu);
        Assert.True(witness.Drawn > 0);
    }

    [Fact]
    public void FramesGoOnWhileTheSystemKeepsTheThreadToMoveTheWindow()
    {
        using var window = new GameWindow("Test");
        using var world = new World();
        var moved = new SceneObject("Moved").AddComponent<MovedWindow>();
        var still = new SceneObject("Still", rect: true).AddComponent<Still>();
        still.Object.AddComponent<Canvas>();

        GameLoop.Run(world, window);

        // Each picture asked for must have brought exactly one frame while the callback was still
        // running.
        Assert.Equal(MovedWindow.PicturesWanted, moved.FramesMeanwhile);
        // What was off the screen comes back, so all is drawn anew.
        Assert.InRange(still.Drawn, MovedWindow.PicturesWanted, int.MaxValue);
    }

    [Fact]
    public void ASecondStartCallsTheRunningGame()
    {
        using var device = new Device();
        using var window = new GameWindow("Test");
        using var world = new World();
        // The block ends before the last Begin, which can only succeed once the first game has
        // given up its claim on the folder.
        using (var first = RunningGame.Begin(device.DataFolder)!)
        {
            var heard = "";
            first.WhenCalled = given =>
            {
                heard = given;
                world.Device.Quit();
            };
            // Starts out as something other than null, so that the assertion below proves that
            // Begin returned null.
            var second = first;
            // The second start needs a thread of its own, because this one must run the loop in
            // which the call is heard. The handler then quits, which lets Run return.
            var start = new Thread(() => second = RunningGame.Begin(device.DataFolder, "a link"));
            start.Start();
            GameLoop.Run(world, window, first);
            start.Join();

            Assert.Null(second);
            Assert.Equal("a link", heard);
        }
        using var next = RunningGame.Begin(device.DataFolder);
        Assert.NotNull(next);
    }

    [Fact]
    public void ACallIsAnsweredOnceNoOtherProgramHoldsItsFile()
    {
        using var device = new Device();
        using var window = new GameWindow("Test");
        using var world = new World();
        using var running = RunningGame.Begin(device.DataFolder)!;
        var (call, heard) = (Path.Combine(device.DataFolder, "game.call"), new List<string>());
        running.WhenCalled = heard.Add;
        File.WriteAllText(call, "a link");
        // Opened without sharing, so the game can't read the call until the holder is disposed.
        var holder = new FileStream(call, FileMode.Open, FileAccess.ReadWrite, FileShare.None);
        var pause = Enumerable.Repeat<Action>(static () => { }, 10);
        // Ten empty steps take about 40 frames in which the held file must not be answered. After
        // the release ten more give the loop time to answer, and would also show a second answer.
        new SceneObject("Player").AddComponent<Player>().Steps = new([.. pause, () => Assert.Empty(heard), holder.Dispose, .. pause]);

        GameLoop.Run(world, window, running);

        Assert.Equal(["a link"], heard);
        // An answered call is removed, or it would be heard again.
        Assert.False(File.Exists(call));
    }

    [Fact]
    public void TheWindowComesBackAsItWasLeftButNeverOffTheScreen()
    {
        using var device = new Device();
        // The starting values of returned and room differ from the expected ones, so a step that
        // never ran can't pass.
        var (left, returned, room) = (new SDL_Rect { x = 40, y = 30, w = 800, h = 600 }, default(SDL_Rect), -1);
        var filled = new List<bool>();

        // Leaves the game in full screen, with the windowed place set just before; both must be
        // remembered.
        Play(device, () => Place = left, PressF11);
        // Starts in full screen, goes back to the window to see its old place, and then leaves it
        // far off the screen at x = 5000.
        Play(device, () => filled.Add(IsFullScreen), PressF11, () => returned = Place, () => Place = left with { x = 5000 });
        // Notes where the lost window was brought back to, then leaves it partly outside: 800
        // wide, it reaches 390 beyond the right edge.
        Play(device, () => filled.Add(IsFullScreen), () => left = Place, () => Place = left with { x = Screen.w - left.w / 2 - 10 });
        Play(device, () => room = Screen.w - Place.x - Place.w);

        Assert.Equal([true, false], filled);
        // The window was pushed back just far enough for its right edge to meet the screen's.
        Assert.Equal(0, room);
        Assert.Equal((40, 30, 800, 600), (returned.x, returned.y, returned.w, returned.h));
        Assert.InRange(left.x, 0, 1000);
        Assert.Equal(800, left.w);

        static void PressF11() => Send(SDL_EventType.SDL_EVENT_KEY_DOWN, static (ref SDL_Event e) => e.key.scancode = SDL_Scancode.SDL_SCANCODE_F11);
    }

    private static SDL_Window* Window
    {
        get
        {
            // SDL hands over the list of windows but not the windows themselves, so only the list
            // is freed. The tests have one window open at a time, which makes the first the right
            // one.
            var all = SDL3.SDL_GetWindows(null);
            var first = all[0];
            SDL3.SDL_free(all);
            return first;
        }
    }

    private static SDL_Rect Screen
    {
        get
        {
            SDL_Rect room;
            SDL3.SDL_GetDisplayUsableBounds(SDL3.SDL_GetPrimaryDisplay(), &room);
            return room;
        }
    }

    private static bool IsFullScreen => SDL3.SDL_GetWindowFlags(Window).HasFlag(SDL_WindowFlags.SDL_WINDOW_FULLSCREEN);

    private static SDL_Rect Place
    {
        get
        {
            SDL_Rect place;
            SDL3.SDL_GetWindowPosition(Window, &place.x, &place.y);
            SDL3.SDL_GetWindowSize(Window, &place.w, &place.h);
            return place;
        }
        set
        {
            SDL3.SDL_SetWindowPosition(Window, value.x, value.y);
            SDL3.SDL_SetWindowSize(Window, value.w, value.h);
        }
    }

    private static void Send(SDL_EventType type, Fill? fill = null)
    {
        var made = new SDL_Event { type = (uint)type };
        fill?.Invoke(ref made);
        // SDL copies the event into its queue, so a local variable is enough. Memory that the
        // event points to is not copied and must live until the event is read.
        SDL3.SDL_PushEvent(&made);
    }

    /// <summary>
    /// An event is a struct, so it is passed by reference; otherwise the changes would be made to a
    /// copy.
    /// </summary>
    private delegate void Fill(ref SDL_Event e);

    /// <summary>Opens the game's window, does one thing after another, and closes it.</summary>
    private static void Play(Device device, params Action[] steps)
    {
        // The device's preferences carry the window's place from one Play to the next, so calls
        // with the same device act like restarts of one game.
        using var window = new GameWindow("Test", device.Preferences);
        using var world = new World { Device = device };
        new SceneObject("Player").AddComponent<Player>().Steps = new(steps);
        GameLoop.Run(world, window);
    }

    private sealed class Player : Component
    {
        public Queue<Action> Steps { get; set; } = [];

        protected override void OnFrame()
        {
            // One step in four frames leaves the loop time to handle the events of a step before
            // the next one looks at the result. When no steps remain, the quit event ends Run.
            if (Clock.FrameCount % 4 != 0) return;
            if (Steps.TryDequeue(out var step)) step();
            else Send(SDL_EventType.SDL_EVENT_QUIT);
        }
    }

    /// <summary>Does in the middle of reading events what Windows does there while the player moves a window: it asks for pictures again and again.</summary>
    private sealed class MovedWindow : Component
    {
        public const int PicturesWanted = 3;

        private GCHandle self;

        public int FramesMeanwhile { get; private set; }

        protected override void OnStarted()
        {
            // Native code can carry only a number, so the handle stands for this object and keeps
            // it alive until OnQuit frees it.
            self = GCHandle.Alloc(this);
            // What another thread wants done on this one is done when events are read.
            var other = new Thread(() => SDL3.SDL_RunOnMainThread(&Move, GCHandle.ToIntPtr(self), false));
            other.Start();
            // Waiting here can't lock up, because the last argument, false, makes SDL queue the
            // call without waiting for this thread. Called from this thread, SDL would run it at
            // once and not while events are read.
            other.Join();
        }

        protected override void OnQuit() => self.Free();

        /// <summary>
        /// SDL calls this through a plain function pointer, so it is static and gets its object
        /// from the handle.
        /// </summary>
        [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
        private static void Move(nint moved)
        {
            var window = (MovedWindow)GCHandle.FromIntPtr(moved).Target!;
            var clock = window.Object.World.Clock;
            var before = clock.FrameCount;
            for (var i = 0; i < PicturesWanted; i++) Send(SDL_EventType.SDL_EVENT_WINDOW_EXPOSED, static (ref SDL_Event e) => e.window.data1 = 1);
            // The loop has not come back to its own next frame yet, so frames counted here were
            // made while the events were being pushed.
            window.FramesMeanwhile = (int)(clock.FrameCount - before);
            window.Object.World.Device.Quit();
        }
    }

    private sealed class Still : Graphic
    {
        public int Drawn { get; private set; }

        protected override void Draw(Brush brush) => Drawn++;
    }

    private sealed class Witness : Graphic
    {
        /// <summary>
        /// SDL expects text that ends in a zero byte, and ToArray does not add one.
        /// </summary>
        private static readonly byte[] Typed = "é\0"u8.ToArray();

        /// <summary>
        /// Pinned because the text event holds the bare address and is read only after OnStarted
        /// has returned.
        /// </summary>
        private readonly GCHandle typed = GCHandle.Alloc(Typed, GCHandleType.Pinned);

        public List<string> Seen { get; } = [];

        public int Drawn { get; private set; }

        protected override void OnStarted()
        {
            // These events wait in the queue and reach OnFrame as input of a later frame.
            Send(SDL_EventType.SDL_EVENT_MOUSE_MOTION, (ref SDL_Event e) =>
            {
                e.motion.x = 100;
                e.motion.y = 50;
            });
            Send(SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN, Left);
            Send(SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP, Left);
            Send(SDL_EventType.SDL_EVENT_MOUSE_WHEEL, static (ref SDL_Event e) => e.wheel.y = -2);
            Send(SDL_EventType.SDL_EVENT_KEY_DOWN, static (ref SDL_Event e) => e.key.key = (SDL_Keycode)'a');
            Send(SDL_EventType.SDL_EVENT_TEXT_INPUT, (ref SDL_Event e) => e.text.text = (byte*)typed.AddrOfPinnedObject());

            static void Left(ref SDL_Event e)
            {
                e.button.button = 1;
                e.button.x = 100;
                e.button.y = 50;
            }
        }

        protected override void OnFrame()
        {
            // What is seen within a frame is noted in the order of these questions, not in the
            // order in which the events were sent.
            var input = Object.World.Input;
            if (input.PointerDown) Seen.Add($"down {input.PointerPosition}");
            if (input.PointerUp) Seen.Add("up");
            if (input.Wheel != Vector2.Zero) Seen.Add($"wheel {input.Wheel}");
            foreach (var key in input.KeysDown) Seen.Add($"key {key}");
            if (input.TypedText != "") Seen.Add($"typed {input.TypedText}");
            // The window events are spread over frames so that each is reported by itself. The
            // restore at frame 12 follows no minimising and must stay silent; those at 13 and 14
            // give "pause True" and "pause False".
            if (Object.World.Clock.FrameCount == 10) Send(SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST);
            if (Object.World.Clock.FrameCount == 11) Send(SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED);
            // The window was as large as the screen and isn't any more; then it is minimised and comes back.
            if (Object.World.Clock.FrameCount == 12) Send(SDL_EventType.SDL_EVENT_WINDOW_RESTORED);
            if (Object.World.Clock.FrameCount == 13) Send(SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED);
            if (Object.World.Clock.FrameCount == 14) Send(SDL_EventType.SDL_EVENT_WINDOW_RESTORED);
            if (Object.World.Clock.FrameCount == 16) Send(SDL_EventType.SDL_EVENT_QUIT);
        }

        /// <summary>
        /// The addition appears only with "focus False" in the expected list, so the screen is kept
        /// awake as long as the window has the focus.
        /// </summary>
        protected override void OnFocusChanged(bool focused) => Seen.Add($"focus {focused}{(SDL3.SDL_ScreenSaverEnabled() ? ", screen may sleep" : "")}");

        protected override void OnPauseChanged(bool paused) => Seen.Add($"pause {paused}");

        protected override void OnQuit()
        {
            Seen.Add("quit");
            // The text event was read many frames ago, so its bytes may move again.
            typed.Free();
        }

        protected override void Draw(Brush brush) => Drawn++;
    }
}
