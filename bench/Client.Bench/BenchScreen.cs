using Engine;
using SkiaSharp;

/// <summary>What frames are drawn on: the game's real window where there is a display, else 1920 x 1080 pixels in memory, which is much slower.</summary>
internal sealed class BenchScreen : IDisposable
{
    private readonly GameWindow? window;
    private readonly SKSurface? memory;

    public BenchScreen()
    {
        try
        {
            window = new GameWindow("Benchmark");
        }
        catch (PlatformException)
        {
            memory = SKSurface.Create(new SKImageInfo(1920, 1080));
        }
        Console.WriteLine(window is null ? "(drawn in memory)" : $"(drawn in a window of {window.PixelSize}, {(window.OnGpu ? "with" : "without")} GL)");
    }

    /// <summary>Runs one frame and shows its picture.</summary>
    /// <param name="step">For a world that a host steps.</param>
    public void Draw(World world, Action? step = null)
    {
        window?.Follow(world.Screen);
        world.Picture.Offer(window?.Begin() ?? memory!.Canvas, lost: window?.WasResized ?? false, isKept: window?.KeepsPicture ?? true);
        if (step is null) world.Step(1 / 60.0);
        else step();
        if (world.Picture.IsDrawn) window?.Present(world.Picture.Changed);
    }

    public void Dispose()
    {
        window?.Dispose();
        memory?.Dispose();
    }
}
