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

    public override void Present()
    {
        // The window hands out a new surface after a change of size, so it is asked each time.
        var shown = SDL_GetWindowSurface(window);
        if (shown == null) return;
        SDL_BlitSurface(pixels, null, shown, null);
        SDL_UpdateWindowSurface(window);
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
