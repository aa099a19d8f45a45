/*
 * Builds interface elements from markup in a world of its own, without a host, and checks them in
 * three ways: by the pixels they draw, by their state while a press is animated, and by the faults
 * that the template library records for wrong values. Each test adds its markup under the name
 * "Sample" and then has the library read or instantiate it. Time passes only when a test steps the
 * world.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

namespace ZarnGame;

public sealed class KitElementTests : IDisposable
{
    private readonly World world = new();
    /// <summary>
    /// The markup of the press test names Listener, a class of this assembly, so the library is
    /// opened with it.
    /// </summary>
    private readonly TemplateLibrary library = GameTemplates.Open(typeof(KitElementTests).Assembly);
    private readonly SKSurface surface = SKSurface.Create(new SKImageInfo(1920, 1080));
    private readonly Canvas canvas;

    public KitElementTests()
    {
        world.Screen.Set(1920, 1080);
        canvas = new SceneObject("canvas", rect: true).AddComponent<Canvas>();
    }

    public void Dispose()
    {
        world.Dispose();
        surface.Dispose();
    }

    [Fact]
    public void APopupMadeOfElementsIsDrawnWithoutAFault()
    {
        library.AddText("Sample", """
            <Paper size="720 460">
              <Ribbon text="Leave union?" color="red"/>
              <CloseButton/>
              <Well fill="40 80 40 140"><Tag at="top left 16" text="NEW" color="red"/></Well>
              <Button at="bottom left 34 34" text="Stay"><HintDot text="3"/></Button>
              <Button at="bottom right 34 34" text="Leave" color="red"/>
              <Toggle at="center -160 10" isOn="true"/>
              <Check at="center -40 10" isOn="true"/>
              <Slider at="center 150 10" size="220 18" value="0.6"/>
              <Bar at="center 150 60" size="220 26" value="0.4" text="8/20"/>
              <Tab at="top left 60 -56" text="Info" isOn="true"/>
              <Portrait at="right 60 0" ring="own"/>
              <CurrencyBar at="center -100 -60" currency="coin" text="1 200"/>
              <Tooltip at="bottom 0 -150" title="Tooltip" text="Says what a thing means."/>
            </Paper>
            """);
        library.Instantiate("Sample", canvas.Transform);
        Draw();

        Assert.Empty(library.Check());
        // Paper in the middle, ink just outside of the panel, the red button's lower right.
        Assert.InRange(Pixel(960, 700).Red, 240, 255);
        // The paper is 720 wide around x = 960, so its left edge is at 600 and this pixel lies
        // three outside of it.
        Assert.Equal(Palette.Ink, Pixel(597, 540));
        // The paper's lower right corner is at (1320, 770). The button keeps 34 from both edges
        // and ends at (1286, 736), so this pixel is 16 and 46 inside of it.
        Assert.True(Pixel(1270, 690) is { Red: > 200, Green: < 140 });
    }

    [Fact]
    public void AButtonSinksWhenPressedAndAnswersWhenReleased()
    {
        library.AddText("Sample", """<Button is="Listener" text="Go"/>""");
        var button = library.Instantiate("Sample", canvas.Transform)!;
        var (animator, plate) = (button.GetComponent<Animator>()!, button.GetComponentInChildren<PieceImage>()!);

        animator.SetTrigger("Down");
        Step(.1);
        Assert.Equal(PressState.Down, plate.State);
        Assert.True(button.Transform.LocalScale.X < 1);
        // Going down must not count as a click yet; the count rises only with the release below.
        Assert.Equal(0, button.GetComponent<Listener>()!.Heard);

        animator.SetTrigger("Up");
        Step(.3);
        Assert.Equal(PressState.Idle, plate.State);
        Assert.Equal(Vector3.One, button.Transform.LocalScale);
        Assert.Equal(1, button.GetComponent<Listener>()!.Heard);
    }

    [Theory]
    [InlineData("<Night radius=\"wide\"/>", "no number")]
    [InlineData("<Ribbon color=\"plaid\"/>", "plaid")]
    [InlineData("<PieceImage piece=\"paper color=red\"/>", "color")]
    [InlineData("<PieceImage piece=\"parchment\"/>", "parchment")]
    [InlineData("<Text style=\"shouting\"/>", "shouting")]
    [InlineData("<Object is=\"Image\" sprite=\"Sprite/Buff/Nothing\"/>", "Sprite/Buff/Nothing")]
    [InlineData("<Object is=\"PressSound\" sound=\"Hum\"/>", "Hum")]
    public void WrongValuesAreToldWithTheirLine(string element, string complaint)
    {
        library.AddText("Sample", $"<Paper>\n{element}</Paper>");

        // Reading the template is enough to record its faults; nothing has to be instantiated.
        library.Get("Sample");

        Assert.Contains(library.Faults, fault => fault.Line == 2 && fault.Text.Contains(complaint));
    }

    private void Draw()
    {
        // The surface has to be offered before the step, because the step is what draws on it.
        world.Picture.Offer(surface.Canvas, lost: true);
        world.Step(1 / 60.0);
    }

    private void Step(double seconds)
    {
        // Runs whole frames until the time is reached, so it may overshoot by part of a frame: 0.1
        // seconds takes six or seven, depending on rounding.
        for (var time = 0.0; time < seconds; time += 1 / 60.0) world.Step(1 / 60.0);
    }

    private SKColor Pixel(int x, int y)
    {
        using var pixels = surface.PeekPixels();
        return pixels.GetPixelColor(x, y);
    }

    public sealed class Listener : Component
    {
        public int Heard { get; private set; }

        /// <summary>
        /// Nothing here calls this directly. It is reached through the "Up" trigger and the frames
        /// stepped after it.
        /// </summary>
        private void PointerUpCallBack() => Heard++;
    }
}
