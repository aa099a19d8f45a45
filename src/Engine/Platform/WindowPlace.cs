using SDL;
using static SDL.SDL3;

namespace Engine;

/// <summary>Keeps where the player has left the window, how large it was, and whether it filled the screen.</summary>
internal sealed unsafe class WindowPlace(Preferences preferences)
{
    private const string X = "WindowX", Y = "WindowY", Width = "WindowWidth", Height = "WindowHeight";
    private const string Filled = "WindowFilled";

    private const SDL_WindowFlags Filling = SDL_WindowFlags.SDL_WINDOW_MAXIMIZED | SDL_WindowFlags.SDL_WINDOW_FULLSCREEN;

    /// <summary>Puts a hidden window where the last one was. Where its title would be on no screen any more, the system places it.</summary>
    public void Restore(SDL_Window* window)
    {
        if (!preferences.Has(Width)) return;
        var left = new SDL_Rect { x = preferences.GetInt(X), y = preferences.GetInt(Y), w = preferences.GetInt(Width), h = preferences.GetInt(Height) };
        var title = new SDL_Point { x = left.x + (left.w / 2), y = left.y };
        SDL_Rect room;
        if (SDL_GetDisplayUsableBounds(SDL_GetDisplayForPoint(&title), &room) && left.w <= room.w && left.h <= room.h)
        {
            SDL_SetWindowSize(window, left.w, left.h);
            // The screen may be smaller than the last one.
            if (SDL_PointInRect(&title, &room))
                SDL_SetWindowPosition(window, Math.Clamp(left.x, room.x, room.x + room.w - left.w), Math.Clamp(left.y, room.y, room.y + room.h - left.h));
        }

        var filled = (SDL_WindowFlags)preferences.GetInt(Filled) & Filling;
        if (filled == 0) return;
        if (filled.HasFlag(SDL_WindowFlags.SDL_WINDOW_MAXIMIZED)) SDL_MaximizeWindow(window);
        if (filled.HasFlag(SDL_WindowFlags.SDL_WINDOW_FULLSCREEN)) SDL_SetWindowFullscreen(window, true);
        // It gets its size only when it is shown, and the first picture must fill it.
        SDL_ShowWindow(window);
        SDL_SyncWindow(window);
    }

    public void Note(SDL_Window* window)
    {
        var flags = SDL_GetWindowFlags(window);
        if ((flags & (SDL_WindowFlags.SDL_WINDOW_MINIMIZED | SDL_WindowFlags.SDL_WINDOW_HIDDEN)) != 0) return;
        preferences.SetInt(Filled, (int)(flags & Filling));
        // What it returns to when it doesn't fill the screen any more.
        if ((flags & Filling) != 0) return;
        int x, y, width, height;
        SDL_GetWindowPosition(window, &x, &y);
        SDL_GetWindowSize(window, &width, &height);
        preferences.SetInt(X, x);
        preferences.SetInt(Y, y);
        preferences.SetInt(Width, width);
        preferences.SetInt(Height, height);
    }
}
