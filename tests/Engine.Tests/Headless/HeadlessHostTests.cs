/*
 * Drives a headless host the way other tests would: it presses buttons, waits, collects errors,
 * takes pictures and seeds chance. The host is made before the constructor builds the canvas,
 * because scene objects need a world to live in. Calls such as Click, Step and WaitUntilQuiet run
 * the world, and a logged error comes out of them as a HeadlessFault unless FailsOnErrors is off.
 * Positions are in units of a 1920 by 1080 screen, whatever the size of the host's picture.
 */
using System.Collections;
using System.Numerics;
using Engine;
using SkiaSharp;

public sealed class HeadlessHostTests : IDisposable
{
    private readonly HeadlessHost host = new(640, 360);
    private readonly Transform canvas;

    public HeadlessHostTests() => canvas = new SceneObject("Shop", rect: true).AddComponent<Canvas>().Transform;

    public void Dispose() => host.Dispose();

    [Fact]
    public void AButtonIsPressedByItsNameItsPathOrItsText()
    {
        var clicks = 0;
        var button = MakeImage("Buy", new Vector2(500, -200)).AddComponent<Button>();
        button.Click.Add(() => clicks++);
        var caption = new SceneObject("Caption", button.Transform, rect: true).AddComponent<Text>();
        caption.Content = "<b>Buy</b> it";

        host.Click("Buy");
        host.Click("Shop/Buy");
        // FindText compares the shown text without its tags and yields the caption, so this press
        // lands on the child and must reach the button above it.
        host.Click(host.FindText("Buy it").Object);
        // The button stands 500 to the right of the middle and 200 below.
        host.Click(host.At(960 + 500, 540 - 200));

        Assert.Equal(4, clicks);
        // An object that is switched off gives another message than one that doesn't exist, so a
        // failing test tells which of the two happened.
        button.Object.Active = false;
        Assert.Equal("'Buy' is there, but not active", Assert.Throws<HeadlessFault>(() => host.Click("Buy")).Message);
        Assert.Equal("There is no object 'Sell'", Assert.Throws<HeadlessFault>(() => host.Click("Sell")).Message);
    }

    [Fact]
    public void QuietMeansThatNoRoutineIsLeft()
    {
        var seconds = 0;
        IEnumerator Count()
        {
            // The count rises after each wait, so it reaches 3 only when the routine has lived
            // through all three seconds of the world's clock.
            for (; seconds < 3; seconds++) yield return Wait.Seconds(1);
        }
        var counter = canvas.Object.GetComponent<Canvas>()!;
        counter.StartRoutine(Count());

        host.WaitUntilQuiet();

        Assert.Equal(3, seconds);
        Assert.InRange(host.World.Clock.RealTime, 2.99, 3.1);
        // The limit is in frames. The text given by the caller ends up in the message.
        Assert.Equal(
            "After 5 frames still waiting until pigs fly",
            Assert.Throws<HeadlessFault>(() => host.WaitUntil(() => false, "pigs fly", 5)).Message);
    }

    [Fact]
    public void ALoggedErrorEndsTheRun()
    {
        var button = MakeImage("Buy", Vector2.Zero).AddComponent<Button>();
        button.Click.Add(() => throw new InvalidOperationException("sold out"));

        Assert.Contains("sold out", Assert.Throws<HeadlessFault>(() => host.Click("Buy")).Message);

        host.FailsOnErrors = false;
        host.Click("Buy");
        // Exactly one error is left, so the fault thrown above has already used up the first one.
        Assert.Contains("sold out", Assert.Single(host.TakeErrors()));
    }

    [Fact]
    public void AWorkersErrorEndsTheRunThatStartedIt()
    {
        // The error is logged on a pool thread, yet it must surface in the host's own call.
        Task.Run(() => Log.Error("no sound came out")).Forget();

        Assert.Contains("no sound came out", Assert.Throws<HeadlessFault>(() => host.WaitUntilQuiet()).Message);
    }

    [Fact]
    public void APictureShowsWhatAPlayerWouldSee()
    {
        // A quarter of the screen, in its upper right corner.
        var image = MakeImage("Box", new Vector2(480, 270));
        image.Rect.Size = new Vector2(960, 540);
        image.GetComponent<Image>()!.Color = SKColors.Gold;
        host.Step();

        using var picture = SKBitmap.Decode(host.Picture());

        Assert.Equal((640, 360), (picture.Width, picture.Height));
        // The box covers x 320 to 640 and y 0 to 180 of the picture. The last three points lie 10
        // pixels to either side of its lower left corner, so a shift or a wrong scale shows.
        Assert.Equal(
            (SKColors.Gold, SKColors.Gold, SKColors.Black, SKColors.Black),
            (picture.GetPixel(630, 10), picture.GetPixel(330, 170), picture.GetPixel(310, 170), picture.GetPixel(330, 190)));
    }

    [Fact]
    public void TheSeedDecidesWhatChanceDoes()
    {
        var first = PlaceOfASpark(seed: 0);

        Assert.Equal(first, PlaceOfASpark(seed: 0));
        Assert.NotEqual(first, PlaceOfASpark(seed: 1));
    }

    private Vector2 PlaceOfASpark(int seed)
    {
        // Setting the seed starts chance anew, even on a host that has already run: the second
        // call with seed 0 must give the first one's place.
        host.Seed = seed;
        // One burst of a single particle at time 0, so Particles[0] exists after the steps below.
        var sparks = new ParticleSystem { Bursts = [new ParticleBurst(0, 1)] };
        new SceneObject("Sparks").AddComponent(sparks);
        host.Step(10);
        return sparks.Particles[0].Position;
    }

    private SceneObject MakeImage(string name, Vector2 at)
    {
        var made = new SceneObject(name, canvas, rect: true);
        made.AddComponent<Image>();
        made.Rect.Size = new Vector2(200, 100);
        made.Rect.AnchoredPosition = at;
        return made;
    }
}
