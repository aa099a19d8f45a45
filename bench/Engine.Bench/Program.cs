using Engine;
using SkiaSharp;

// Draws a scene like a battle and prints the median time of a frame, on the graphics card (if there is a display)
// and in memory. Run it in Release; an argument names a file for a picture of the scene, and "texts" measures only those.
const int Width = 1280, Height = 720;

if (args is ["texts"])
{
    Texts.Measure();
    return;
}

using (var memory = SKSurface.Create(new SKImageInfo(Width, Height)))
{
    Measure("memory", memory, static () => { });
    if (args.Length > 0) File.WriteAllBytes(args[0], new Texture(memory.Snapshot()).ToPng());
}

try
{
    using var window = new GameWindow("Benchmark");
    if (!window.OnGpu) return;
    var graphics = (GRContext)window.Begin().Context!;
    using var surface = SKSurface.Create(graphics, false, new SKImageInfo(Width, Height));
    Measure("graphics card", surface, () => graphics.Submit(synchronous: true));
}
catch (PlatformException reason)
{
    Console.WriteLine($"graphics card: not measured. {reason.Message}");
}

static void Measure(string name, SKSurface surface, Action finish)
{
    using (var world = MakeWorld()) Report(name, "list of 1,000 entries", Run(world, new ListScene().Step));
    using (var world = MakeWorld())
    {
        var scene = new BattleScene();
        Report(name, "battle", Run(world, scene.Step));
        Report(name, "battle, moving camera", Run(world, scene.StepWithCamera));
        scene.HoldStill();
        Report(name, "still", Run(world, static () => { }));
    }

    static World MakeWorld()
    {
        var world = new World();
        world.Screen.Set(Width, Height);
        return world;
    }

    Result Run(World world, Action step)
    {
        const int Frames = 120;
        var times = new double[Frames];
        var garbage = 0L;
        var work = TimeSpan.Zero;
        for (var i = -60; i < Frames; i++)
        {
            if (i == 0) work = Environment.CpuUsage.TotalTime;
            if (i == Frames / 2) garbage = GC.GetAllocatedBytesForCurrentThread();
            var start = System.Diagnostics.Stopwatch.GetTimestamp();
            step();
            world.Picture.Offer(surface.Canvas, lost: false);
            world.Step(1 / 60.0);
            surface.Flush();
            finish();
            if (i >= 0) times[i] = System.Diagnostics.Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        garbage = GC.GetAllocatedBytesForCurrentThread() - garbage;
        return new Result(times, (Environment.CpuUsage.TotalTime - work).TotalMilliseconds / Frames, garbage / (Frames / 2));
    }
}

static void Report(string device, string scene, Result result)
{
    Array.Sort(result.Times);
    var (median, slowest) = (result.Times[result.Times.Length / 2], result.Times[^1]);
    Console.WriteLine(
        $"{device,-14} {scene,-22} median {median,6:0.00} ms, slowest {slowest,6:0.00} ms, work {result.Work,6:0.00} ms, {result.Garbage,6} bytes");
}

/// <param name="Work">Processor time of all threads for a frame: it hardly depends on what else the machine does.</param>
internal readonly record struct Result(double[] Times, double Work, long Garbage);
