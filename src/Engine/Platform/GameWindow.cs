using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Engine;

/// <summary>The program's one window. It is drawn by the graphics card, or in memory where there is none.</summary>
public sealed unsafe class GameWindow : IDisposable
{
    private const SDL_WindowFlags Flags =
        SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY | SDL_WindowFlags.SDL_WINDOW_HIDDEN;

    /// <summary>At 100% of the desktop's scale.</summary>
    private static readonly SKSizeI LeastSize = new(640, 360), LargestSize = new(1920, 1080);

    private readonly SDL_Window* window;
    private readonly WindowCanvas canvas;
    private readonly WindowPlace? place;
    private bool shown;

    /// <summary>Makes the window, still hidden: it appears with its first picture.</summary>
    /// <param name="preferences">Where it finds and keeps its place and size. Without them, the window is always as large as fits.</param>
    public GameWindow(string title, Preferences? preferences = null)
    {
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
        {
            throw new PlatformException($"No display to open a window on ({SDL_GetError()})");
        }
        var scale = SDL_GetDisplayContentScale(SDL_GetPrimaryDisplay()) is > 0 and var known ? known : 1;
        var size = FittingSize(scale);
        var reason = "there is no graphics card";
        if (GpuCanvas.MayExist)
        {
            GpuCanvas.AskForFrameBuffer();
            window = SDL_CreateWindow(title, size.Width, size.Height, Flags | SDL_WindowFlags.SDL_WINDOW_OPENGL);
            reason = SDL_GetError() ?? "";
        }
        if (window != null && GpuCanvas.TryCreate(window, out reason) is { } gpu)
        {
            canvas = gpu;
        }
        else
        {
            Log.Info($"Drawing without OpenGL: {reason}");
            if (window != null) SDL_DestroyWindow(window);
            MemoryCanvas.AvoidOpenGL();
            window = SDL_CreateWindow(title, size.Width, size.Height, Flags);
            if (window == null) throw new PlatformException($"No window can be opened here ({SDL_GetError()})");
            canvas = new MemoryCanvas(window);
        }
        SDL_SetWindowMinimumSize(window, (int)(LeastSize.Width * scale), (int)(LeastSize.Height * scale));
        if (preferences is null) return;
        place = new WindowPlace(preferences);
        place.Restore(window);
    }

    public bool OnGpu => canvas is GpuCanvas;

    /// <summary>Minimised or fully covered, so drawing can be skipped.</summary>
    public bool IsOutOfSight =>
        shown && (SDL_GetWindowFlags(window) & (SDL_WindowFlags.SDL_WINDOW_MINIMIZED | SDL_WindowFlags.SDL_WINDOW_OCCLUDED)) != 0;

    /// <summary>The picture's size in pixels: on a fine display more than the window's own size.</summary>
    public SKSizeI PixelSize
    {
        get
        {
            int width, height;
            SDL_GetWindowSizeInPixels(window, &width, &height);
            return new SKSizeI(Math.Max(1, width), Math.Max(1, height));
        }
    }

    internal SDL_Window* Handle => window;

    /// <summary>The size has changed since the last frame, and with it the last picture is gone.</summary>
    public bool WasResized { get; private set; }

    /// <summary>Shows the picture in the window's frame and in the task bar.</summary>
    public void SetIcon(SKImage picture)
    {
        using SKBitmap pixels = new(picture.Width, picture.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        picture.ReadPixels(pixels.Info, pixels.GetPixels(), pixels.RowBytes, 0, 0);
        var surface = SDL_CreateSurfaceFrom(pixels.Width, pixels.Height, SDL_PIXELFORMAT_RGBA32, pixels.GetPixels(), pixels.RowBytes);
        SDL_SetWindowIcon(window, surface);
        SDL_DestroySurface(surface);
    }

    /// <summary>Tells a world how large its screen is now.</summary>
    public void Follow(ScreenSize screen)
    {
        var size = PixelSize;
        WasResized = size.Width != screen.Width || size.Height != screen.Height;
        screen.Set(size.Width, size.Height, SDL_GetWindowPixelDensity(window));
    }

    /// <inheritdoc cref="WindowCanvas.KeepsPicture"/>
    public bool KeepsPicture => canvas.KeepsPicture;

    /// <summary>The canvas for a new picture.</summary>
    public SKCanvas Begin()
    {
        var size = PixelSize;
        return canvas.Begin(size.Width, size.Height);
    }

    /// <summary>Shows what was drawn.</summary>
    /// <param name="changed">What is new since the last call.</param>
    public void Present(ChangedArea changed)
    {
        if (!shown) SDL_ShowWindow(window);
        shown = true;
        canvas.Present(changed);
    }

    /// <summary>Brings the window to the front, also from the task bar.</summary>
    public void Raise()
    {
        if (SDL_GetWindowFlags(window).HasFlag(SDL_WindowFlags.SDL_WINDOW_MINIMIZED)) SDL_RestoreWindow(window);
        SDL_RaiseWindow(window);
    }

    /// <summary>Fills the whole screen, or returns to the window's place on it.</summary>
    public void ToggleFullScreen()
    {
        NotePlace();
        SDL_SetWindowFullscreen(window, (SDL_GetWindowFlags(window) & SDL_WindowFlags.SDL_WINDOW_FULLSCREEN) == 0);
    }

    /// <summary>Sets the place and size in the preferences, for the next start.</summary>
    internal void NotePlace() => place?.Note(window);

    public void Dispose()
    {
        canvas.Dispose();
        SDL_DestroyWindow(window);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }

    /// <summary>The largest 16:9 size, up to full HD, that leaves the display some room.</summary>
    /// <param name="scale">How much larger the player wants everything on the desktop.</param>
    private static SKSizeI FittingSize(float scale)
    {
        SDL_Rect room;
        if (!SDL_GetDisplayUsableBounds(SDL_GetPrimaryDisplay(), &room)) return new SKSizeI(1280, 720);
        var width = Math.Min((int)(LargestSize.Width * scale), Math.Min(room.w * 9 / 10, room.h * 9 / 10 * 16 / 9));
        return new SKSizeI(width, width * 9 / 16);
    }
}
