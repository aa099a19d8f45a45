/*
 * Opens two popups 40 times each, in up to three ways: without a canvas, on a surface in memory,
 * and on one on the graphics card. Each try opens the popup, runs its first frames, closes it and
 * lets the world settle, so that the next try begins from the same state. What an ordinary frame
 * costs is taken off each result.
 */
using Engine;
using SkiaSharp;
using ZarnGame;
using static ZarnGame.Game.ThreadClock;

/// <summary>How long the main thread is busy with a popup that was open before, beyond what a frame costs anyway.</summary>
internal static class PopupOpening
{
    private const int Tries = 40;
    private const int AnimationFrames = 20;

    public static void Measure()
    {
        GameContent.Load();
        GameFonts.Use();
        using var world = new World();
        world.Screen.Set(1920, 1080);
        var manager = InterfaceScene.MakeManager(new SceneObject("Canvas", rect: true).AddComponent<Canvas>());
        using var memory = SKSurface.Create(new SKImageInfo(1920, 1080));
        Measure("without drawing", null, static () => { });
        Measure("drawn in software", memory.Canvas, static () => { });
        try
        {
            using var window = new GameWindow("Benchmark");
            // Without a graphics context there is nothing for the third way to draw on, so it ends
            // after the first two.
            if (!window.OnGpu) return;
            var graphics = (GRContext)window.Begin().Context!;
            // A surface of the same size as the one in memory, which keeps the two drawn results
            // comparable whatever size the window has.
            using var card = SKSurface.Create(graphics, false, new SKImageInfo(1920, 1080));
            // Drawing only queues work for the card. The synchronous submit waits until the card
            // is done, so its time falls into the measured step.
            Measure("drawn on the graphics card", card.Canvas, () => graphics.Submit(synchronous: true));
        }
        catch (PlatformException reason)
        {
            Console.WriteLine($"graphics card: not measured. {reason.Message}");
        }

        void Measure(string what, SKCanvas? canvas, Action finish)
        {
            Try<SelectLanguagePopup>(static _ => { });
            // Next leaves out its upper bound, so the text has 4 to 19 repeats of 16 characters,
            // 64 to 304 in all. Tries thus mostly differ in the text to lay out.
            Try<TwoButtonScalablePopUpPanel>(static popup => popup.SetText(string.Concat(Enumerable.Repeat("Do you want it? ", Random.Shared.Next(4, 20)))));

            void Try<T>(Action<T> fill) where T : UIPopupBase
            {
                FrameTimes.Report($"{typeof(T).Name} opened again, {what}",
                    Enumerable.Range(0, Tries).Select(_ => Open(world, manager, fill, canvas, finish)));
            }
        }
    }

    /// <returns>Milliseconds of the call with the slowest frame until the popup stands.</returns>
    private static double Open<T>(World world, OverlapUIManager manager, Action<T> fill, SKCanvas? canvas, Action finish) where T : UIPopupBase
    {
        var idle = Time(() => Step(world, canvas, finish));
        var call = Time(() => fill(manager.PopupDirectly<T>()!));
        var frame = Enumerable.Range(0, AnimationFrames).Max(_ => Time(() => Step(world, canvas, finish)));
        manager.ClosePopupDirectly<T>();
        Settle(world);
        // With a call of 3 ms, a slowest frame of 7 and an idle one of 2, the popup costs 8 ms.
        // Noise in the idle frame can push a small result below zero.
        return call + frame - idle;
    }

    /// <summary>
    /// Runs 30 frames without a canvas, so that a closing popup does not weigh on the next try's
    /// idle frame.
    /// </summary>
    private static void Settle(World world)
    {
        for (var i = 0; i < 30; i++) world.Step(1 / 60.0);
    }

    private static void Step(World world, SKCanvas? canvas, Action finish)
    {
        if (canvas is not null) world.Picture.Offer(canvas, lost: true);
        world.Step(1 / 60.0);
        finish();
    }
}
