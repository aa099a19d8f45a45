using System.Runtime.InteropServices;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Engine;

/// <summary>Draws through OpenGL into the window's own frame buffer.</summary>
internal sealed unsafe class GpuCanvas : WindowCanvas
{
    private const int StencilBits = 8;
    private const uint Rgba8 = 0x8058;

    /// <summary>Pictures unused for so many milliseconds leave the graphics card's memory; they are copied there again when they are needed.</summary>
    private const long KeptUnused = 60_000;

    private const int PresentsBetweenPurges = 300;

    /// <summary>GL without a graphics card. Skia's own renderer needs a fifth of the processor time for the same picture.</summary>
    private static readonly string[] SoftwareRenderers = ["llvmpipe", "softpipe", "swrast", "Software Rasterizer", "SwiftShader"];

    private readonly SDL_Window* window;
    private readonly SDL_GLContextState* context;
    private readonly GRContext graphics;
    private GRBackendRenderTarget? target;
    private SKSurface? surface;
    private int presents;

    private GpuCanvas(SDL_Window* window, SDL_GLContextState* context, GRContext graphics)
    {
        this.window = window;
        this.context = context;
        this.graphics = graphics;
    }

    /// <summary>
    /// False where a look at the system's devices tells that there is no graphics card. Loading the driver only to find that out takes a part of a second
    /// and a hundred megabytes.
    /// </summary>
    public static bool MayExist => !OperatingSystem.IsLinux() || Directory.Exists("/dev/dri") || File.Exists("/dev/nvidiactl") || File.Exists("/dev/dxg");

    /// <summary>To be called before the window is made: the frame buffer is chosen with it.</summary>
    public static void AskForFrameBuffer()
    {
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, StencilBits);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 0);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DOUBLEBUFFER, 1);
    }

    /// <summary>Returns <c>null</c> if the machine has no usable OpenGL, with the reason in the out parameter.</summary>
    public static GpuCanvas? TryCreate(SDL_Window* window, out string reason)
    {
        reason = "";
        var context = SDL_GL_CreateContext(window);
        if (context == null)
        {
            reason = SDL_GetError() ?? "no context";
            return null;
        }
        var renderer = RendererName();
        if (SoftwareRenderers.Any(name => renderer.Contains(name, StringComparison.OrdinalIgnoreCase)))
        {
            reason = $"{renderer} has no graphics card";
            SDL_GL_DestroyContext(context);
            return null;
        }
        SDL_GL_SetSwapInterval(1);
        // Asking for EGL functions through GLX crashes some drivers; Skia does without them.
        using var gl = GRGlInterface.Create(name => name.StartsWith("egl", StringComparison.Ordinal) ? 0 : SDL_GL_GetProcAddress(name));
        var graphics = gl is null ? null : GRContext.CreateGl(gl);
        if (graphics is null)
        {
            reason = "the OpenGL driver is too old";
            SDL_GL_DestroyContext(context);
            return null;
        }
        return new GpuCanvas(window, context, graphics);
    }

    private static string RendererName()
    {
        const uint Renderer = 0x1F01;
        var getString = (delegate* unmanaged<uint, byte*>)SDL_GL_GetProcAddress("glGetString");
        return getString == null ? "" : Marshal.PtrToStringUTF8((nint)getString(Renderer)) ?? "";
    }

    public override SKCanvas Begin(int width, int height)
    {
        if (surface is null || target!.Width != width || target.Height != height)
        {
            surface?.Dispose();
            target?.Dispose();
            target = new GRBackendRenderTarget(width, height, 0, StencilBits, new GRGlFramebufferInfo(0, Rgba8));
            surface = SKSurface.Create(graphics, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888)
                ?? throw new PlatformException("The graphics card gives no surface to draw on");
        }
        var canvas = surface.Canvas;
        canvas.RestoreToCount(1);
        canvas.ResetMatrix();
        return canvas;
    }

    public override void Present(ChangedArea changed)
    {
        graphics.Flush();
        SDL_GL_SwapWindow(window);
        if (++presents % PresentsBetweenPurges == 0) graphics.PurgeUnusedResources(KeptUnused);
    }

    public override void Dispose()
    {
        surface?.Dispose();
        target?.Dispose();
        graphics.Dispose();
        SDL_GL_DestroyContext(context);
    }
}
