using System.Numerics;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Engine;

/// <summary>Hands what the window reports to the world: pointer, keys, text, focus, size and the wish to close.</summary>
internal sealed unsafe class WindowEvents(GameWindow window, World world, EventPump pump)
{
    /// <summary>A pointer position outside every graphic.</summary>
    private static readonly Vector2 Nowhere = new(-1e6f);

    private (Vector2 Min, Vector2 Size)? textArea;
    private bool isPaused;
    private bool wasUncovered;

    /// <summary>The player or the system wants the program to end.</summary>
    public bool IsClosing { get; private set; }

    /// <summary>Takes all that was reported since the last frame.</summary>
    public void Read()
    {
        while (pump.TryTake(out var next)) Take(next);
        FollowTextArea();
    }

    /// <summary>The window's pixels may be gone since the last call, for example because another window lay over it.</summary>
    public bool TakeUncovered()
    {
        var was = wasUncovered;
        wasUncovered = false;
        return was;
    }

    private void Take(in SDL_Event next)
    {
        var input = world.Input;
        switch (next.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT:
                IsClosing = true;
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                input.Move(Place(next.motion.x, next.motion.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when next.button.Button == SDLButton.SDL_BUTTON_LEFT:
                input.Move(Place(next.button.x, next.button.y));
                input.Press();
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when next.button.Button == SDLButton.SDL_BUTTON_LEFT:
                input.Move(Place(next.button.x, next.button.y));
                input.Release();
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when next.button.Button == SDLButton.SDL_BUTTON_RIGHT:
                input.Move(Place(next.button.x, next.button.y));
                input.PressSecondary();
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when next.button.Button == SDLButton.SDL_BUTTON_RIGHT:
                input.ReleaseSecondary();
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                input.Turn(new Vector2(next.wheel.x, next.wheel.y));
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN when FillsScreen(next.key):
                if (!next.key.repeat) window.ToggleFullScreen();
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN when KeyNames.Of(next.key) is var key and not Key.None:
                input.Press(key);
                break;
            case SDL_EventType.SDL_EVENT_KEY_UP when KeyNames.Of(next.key) is var key and not Key.None:
                input.Release(key);
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                input.Type(Marshal.PtrToStringUTF8((nint)next.text.text) ?? "");
                break;
            // Also those that ask for a picture at once, see EventPump: SDL drops earlier ones for them.
            case SDL_EventType.SDL_EVENT_WINDOW_EXPOSED:
                wasUncovered = true;
                break;
            default:
                TakeWindowChange(next.Type);
                break;
        }
    }

    /// <summary>F11 and Alt+Enter, as in most games.</summary>
    private static bool FillsScreen(in SDL_KeyboardEvent pressed) =>
        KeyNames.Of(pressed) is Key.F11 || (KeyNames.Of(pressed) is Key.Enter && (pressed.mod & SDL_Keymod.SDL_KMOD_ALT) != 0);

    private void TakeWindowChange(SDL_EventType change)
    {
        switch (change)
        {
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED:
                // SDL also does this at the start, and by itself would keep the screen awake until the program ends.
                SDL_DisableScreenSaver();
                world.TellFocus(true);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                SDL_EnableScreenSaver();
                world.Input.Lose();
                world.TellFocus(false);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED:
            case SDL_EventType.SDL_EVENT_WILL_ENTER_BACKGROUND:
                world.Input.Lose();
                Pause(true);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_RESTORED:
            case SDL_EventType.SDL_EVENT_DID_ENTER_FOREGROUND:
                Pause(false);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MOUSE_LEAVE when !world.Input.PointerHeld:
                world.Input.Move(Nowhere);
                break;
        }
    }

    /// <summary>SDL also reports "restored" when a maximised window returns to its normal size.</summary>
    public void Pause(bool paused)
    {
        if (paused == isPaused) return;
        isPaused = paused;
        world.TellPause(paused);
    }

    /// <summary>From the window's points, counted from the top, to pixels counted from the bottom.</summary>
    private Vector2 Place(float x, float y)
    {
        var density = SDL_GetWindowPixelDensity(window.Handle);
        return new Vector2(x * density, window.PixelSize.Height - y * density);
    }

    /// <summary>Text input is only enabled while a field is edited; the input method shows its candidates beside the text.</summary>
    private void FollowTextArea()
    {
        var area = world.Input.TextArea;
        if (area == textArea) return;
        textArea = area;
        if (area is not { } place)
        {
            SDL_StopTextInput(window.Handle);
            return;
        }
        var density = SDL_GetWindowPixelDensity(window.Handle);
        var rectangle = new SDL_Rect
        {
            x = (int)(place.Min.X / density),
            y = (int)((window.PixelSize.Height - place.Min.Y - place.Size.Y) / density),
            w = (int)(place.Size.X / density),
            h = (int)(place.Size.Y / density),
        };
        SDL_SetTextInputArea(window.Handle, &rectangle, 0);
        SDL_StartTextInput(window.Handle);
    }
}
