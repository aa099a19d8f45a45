using System.Numerics;
using System.Runtime.InteropServices;
using Engine;
using SDL;

/// <summary>SDL's dummy drivers stand in for display and loudspeaker; everything above them is the real thing.</summary>
public unsafe class GameLoopTests
{
    [Fact]
    public void WhatTheWindowReportsReachesTheWorldAndClosingItSaysGoodbye()
    {
        SDL3.SDL_SetHint(SDL3.SDL_HINT_VIDEO_DRIVER, "dummy");
        SDL3.SDL_SetHint(SDL3.SDL_HINT_AUDIO_DRIVER, "dummy");
        using var window = new GameWindow("Test");
        using var world = new World();
        var witness = new SceneObject("Witness", rect: true).AddComponent<Witness>();
        witness.Object.AddComponent<Canvas>();

        GameLoop.Run(world, window);

        var height = window.PixelSize.Height;
        Assert.Equal(
            ["focus True", $"down <100, {height - 50}>", "up", "wheel <0, -2>", "key A", "typed é", "focus False", "pause True", "pause False", "quit"],
            witness.Seen);
        Assert.False(window.OnGpu);
        Assert.True(witness.Drawn > 0);
    }

    private sealed class Witness : Graphic
    {
        private static readonly byte[] Typed = "é\0"u8.ToArray();

        private readonly GCHandle typed = GCHandle.Alloc(Typed, GCHandleType.Pinned);

        public List<string> Seen { get; } = [];

        public int Drawn { get; private set; }

        protected override void OnStarted()
        {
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
            var input = Object.World.Input;
            if (input.PointerDown) Seen.Add($"down {input.PointerPosition}");
            if (input.PointerUp) Seen.Add("up");
            if (input.Wheel != Vector2.Zero) Seen.Add($"wheel {input.Wheel}");
            foreach (var key in input.KeysDown) Seen.Add($"key {key}");
            if (input.TypedText != "") Seen.Add($"typed {input.TypedText}");
            if (Object.World.Clock.FrameCount == 10) Send(SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST);
            // The window was as large as the screen and isn't any more; then it is minimised and comes back.
            if (Object.World.Clock.FrameCount == 12) Send(SDL_EventType.SDL_EVENT_WINDOW_RESTORED);
            if (Object.World.Clock.FrameCount == 13) Send(SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED);
            if (Object.World.Clock.FrameCount == 14) Send(SDL_EventType.SDL_EVENT_WINDOW_RESTORED);
            if (Object.World.Clock.FrameCount == 16) Send(SDL_EventType.SDL_EVENT_QUIT);
        }

        protected override void OnFocusChanged(bool focused) => Seen.Add($"focus {focused}");

        protected override void OnPauseChanged(bool paused) => Seen.Add($"pause {paused}");

        protected override void OnQuit()
        {
            Seen.Add("quit");
            typed.Free();
        }

        protected override void Draw(Brush brush) => Drawn++;

        private static void Send(SDL_EventType type, Fill? fill = null)
        {
            var made = new SDL_Event { type = (uint)type };
            fill?.Invoke(ref made);
            SDL3.SDL_PushEvent(&made);
        }

        private delegate void Fill(ref SDL_Event e);
    }
}
