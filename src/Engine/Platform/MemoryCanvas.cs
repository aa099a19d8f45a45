using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Engine;

/// <summary>Draws in memory and copies the picture into the window: for machines without OpenGL.</summary>
internal sealed unsafe class MemoryCanvas(SDL_Window* window) : WindowCanvas
{
    private readonly SDL_Window* window = window;
    private SKSurface? surface;
    private SDL_Surface* pixels;
    private void* shownPixels;

    public override bool KeepsPicture => true;

    /// <summary>On X11, SDL would by default show pictures through OpenGL, which is slow in software. To be called before the window is made.</summary>
    public static void AvoidOpenGL()
    {
        if (SDL_GetCurrentVideoDriver() == "x11") SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0");
    }

    public override SKCanvas Begin(int width, int height)
    {
        if (surface is null || pixels->w != width || pixels->h != height)
        {
            Release();
            pixels = SDL_CreateSurface(width, height, SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888);
            if (pixels == null) throw new PlatformException($"No memory for a picture of {width} x {height}: {SDL_GetError()}");
            var info = new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Opaque);
            surface = SKSurface.Create(info, pixels->pixels, pixels->pitch);
        }
        return surface!.Canvas;
    }

    public override void Present(ChangedArea changed)
    {
        // The window hands out a new surface after a change of size, so it is asked each time.
        var shown = SDL_GetWindowSurface(window);
        if (shown == null) return;
        var isNew = shownPixels != (void*)shown->pixels;
        shownPixels = (void*)shown->pixels;
        if (isNew || changed.IsWhole)
        {
            SDL_BlitSurface(pixels, null, shown, null);
            SDL_UpdateWindowSurface(window);
            return;
        }
        var parts = stackalloc SDL_Rect[changed.Parts.Count];
        for (var i = 0; i < changed.Parts.Count; i++)
        {
            var part = changed.Parts[i];
            parts[i] = new SDL_Rect { x = (int)part.Left, y = (int)part.Top, w = (int)part.Width, h = (int)part.Height };
            SDL_BlitSurface(pixels, &parts[i], shown, &parts[i]);
        }
        SDL_UpdateWindowSurfaceRects(window, parts, changed.Parts.Count);
    }

    public override void Dispose()
    {
        Release();
        SDL_DestroyWindowSurface(window);
    }

    private void Release()
    {
        surface?.Dispose();
        surface = null;
        if (pixels != null) SDL_DestroySurface(pixels);
        pixels = null;
    }
}
