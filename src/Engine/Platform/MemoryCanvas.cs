using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Engine;

/// <summary>
/// Draws in memory and copies what has changed into the window: for machines without a graphics card. A frame is only recorded while it is drawn; all cores
/// then paint it together, each a few rows of it.
/// </summary>
internal sealed unsafe class MemoryCanvas(SDL_Window* window) : WindowCanvas
{
    /// <summary>Handing fewer pixels to another core costs more than painting them.</summary>
    private const float LeastPixels = 40_000;

    private readonly SDL_Window* window = window;
    private readonly SKPictureRecorder recorder = new();
    private SKCanvas? recording;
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
        if (pixels == null || pixels->w != width || pixels->h != height)
        {
            Release();
            pixels = SDL_CreateSurface(width, height, SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888);
            if (pixels == null) throw new PlatformException($"No memory for a picture of {width} x {height}: {SDL_GetError()}");
        }
        return recording ??= recorder.BeginRecording(new SKRect(0, 0, width, height));
    }

    public override void Present(ChangedArea changed)
    {
        using (var picture = recorder.EndRecording()) Paint(picture, changed);
        recording = null;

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
        recorder.Dispose();
        SDL_DestroyWindowSurface(window);
    }

    private void Paint(SKPicture picture, ChangedArea changed)
    {
        var (top, bottom, count) = (pixels->h, 0, 0f);
        foreach (var part in changed.Parts)
        {
            top = Math.Min(top, (int)part.Top);
            bottom = Math.Max(bottom, (int)part.Bottom);
            count += part.Width * part.Height;
        }
        // Some rows hold more than others, so there are more portions than cores.
        var portions = (int)Math.Clamp(count / LeastPixels, 1, Environment.ProcessorCount * 2);
        var rows = (bottom - top + portions - 1) / portions;
        if (portions == 1) PaintRows(top, bottom);
        else Parallel.For(0, portions, portion => PaintRows(top + (portion * rows), Math.Min(bottom, top + ((portion + 1) * rows))));

        void PaintRows(int from, int to)
        {
            if (to <= from) return;
            var info = new SKImageInfo(pixels->w, to - from, SKColorType.Bgra8888, SKAlphaType.Opaque);
            using var surface = SKSurface.Create(info, pixels->pixels + (from * pixels->pitch), pixels->pitch);
            surface.Canvas.Translate(0, -from);
            surface.Canvas.DrawPicture(picture);
        }
    }

    private void Release()
    {
        // A recording of the former size.
        if (recording is not null) recorder.EndRecording().Dispose();
        recording = null;
        if (pixels != null) SDL_DestroySurface(pixels);
        pixels = null;
    }
}
