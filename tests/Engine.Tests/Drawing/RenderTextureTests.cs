/*
 * Checks cameras that draw into a texture instead of the screen, and captures of the screen. The
 * constructor points a portrait camera at a small texture and puts a red ball before it. Tests
 * call Render to draw at once or Draw to step a frame; Middle, Corner and At read a texture, while
 * Pixel reads the screen. OutlineHook leads a camera's picture through a texture and a material
 * before it reaches the screen.
 */
using Engine;
using SkiaSharp;

public class RenderTextureTests : PictureFixture
{
    private readonly SpriteRenderer ball;
    private readonly Camera portrait;

    public RenderTextureTests()
    {
        portrait = MakeCamera("Portrait");
        portrait.Target = new RenderTexture(32, 18);
        portrait.Background = SKColors.Transparent;
        var thing = new SceneObject("Ball");
        ball = thing.AddComponent<SpriteRenderer>();
        // 100 pixels at 50 to a unit make 2 units: 4 pixels of the portrait's 32, or 40 on a
        // screen 320 wide.
        ball.Sprite = new Sprite(MakeTexture(100, 100, SKColors.Red)) { PixelsPerUnit = 50 };
    }

    [Fact]
    public void APictureCanBeDrawnWithinACallAndACopyStaysAsItIs()
    {
        // Render works on a disabled camera too. The copy is taken between two calls, so it must
        // keep the red while the target turns black.
        portrait.Enabled = false;
        portrait.Render();
        var copy = portrait.Target!.Copy();
        ball.Color = SKColors.Black;
        portrait.Render();

        Assert.Equal((SKColors.Red, SKColors.Black), (Middle(copy), Middle(portrait.Target)));
        Assert.Equal(0, Corner(copy).Alpha);
    }

    [Fact]
    public void ARawImageShowsItsCameraInTheSameFrame()
    {
        var image = MakeGraphic<RawImage>(MakeCanvas().Transform, 0, 0, 1920, 1080);
        image.Texture = portrait.Target;
        Draw();
        Assert.Equal(SKColors.Red, Pixel(160, 90));

        ball.Color = SKColors.Black;
        Draw();
        Assert.Equal(SKColors.Black, Pixel(160, 90));
        // The portrait camera stays on, but with nothing changed these frames add no picture to
        // the two before.
        Draw(5);
        Assert.Equal(2, Drawn);
    }

    [Fact]
    public void APictureLeavesOutWhatStandsOnTheScreensCanvas()
    {
        ball.Transform.SetParent(MakeCanvas().Transform);
        portrait.Render();
        Assert.Equal(0, Middle(portrait.Target!).Alpha);
    }

    [Fact]
    public void AHookCanWorkOnThePictureBeforeItReachesTheScreen()
    {
        portrait.Enabled = false;
        MakeCamera("Main").Background = SKColors.White;
        var second = MakeCamera("Second", depth: 3);
        second.Background = SKColors.Transparent;
        second.Object.AddComponent<OutlineHook>();
        Draw();

        // The ball is 40 pixels wide; the line around it 5.
        Assert.Equal(SKColors.Red, Pixel(160, 90));
        // The ball ends at 160 + 20 and its line at 160 + 25, so 23 lies on the line and 27 past
        // it. In the capture below, twice as large, the ball ends at 320 + 40.
        Assert.Equal(SKColors.Blue, Pixel(160 + 23, 90));
        Assert.Equal(SKColors.White, Pixel(160 + 27, 90));
        Assert.Null(second.Target);

        var captured = World.System<DrawingSystem>().Capture(640, 360);
        Assert.Equal((SKColors.Red, SKColors.Blue, SKColors.White), (Middle(captured), At(captured, 320 + 43, 180), At(captured, 320 + 54, 180)));
    }

    [Fact]
    public void ATextureCanBeBlurredInPlace()
    {
        portrait.Render();
        var blur = new Material("Blur");
        blur.SetFloat("_DownSampleValue", 2);
        // Source and destination are the same texture. The ball covers x from 14 to 17, so 13 was
        // empty before and gets its alpha from the blur.
        World.System<DrawingSystem>().Copy(portrait.Target!, portrait.Target, blur, 2);
        using var pixels = portrait.Target!.Image.PeekPixels();
        Assert.InRange(pixels.GetPixelColor(13, 9).Alpha, 60, 250);
    }

    [Fact]
    public void TheScreenCanBeCapturedAtAnySize()
    {
        MakeCamera("Main").Background = SKColors.White;
        Draw();
        var picture = World.System<DrawingSystem>().Capture(64, 36);
        Assert.Equal((SKColors.Red, SKColors.White), (Middle(picture), Corner(picture)));
        using var decoded = SKBitmap.Decode(picture.ToPng());
        Assert.Equal((64, 36), (decoded.Width, decoded.Height));
        // A capture must not count as a change: the screen keeps the picture of its first frame.
        Draw(3);
        Assert.Equal(1, Drawn);
    }

    private static SKColor Middle(Texture texture) => At(texture, texture.Width / 2, texture.Height / 2);

    private static SKColor Corner(Texture texture) => At(texture, 0, 0);

    private static SKColor At(Texture texture, int x, int y)
    {
        using var pixels = texture.Image.PeekPixels();
        return pixels.GetPixelColor(x, y);
    }

    private sealed class OutlineHook : Component, ICameraHook
    {
        private RenderTexture? texture;

        /// <summary>
        /// Sends the drawing that follows into a new texture of the camera's size. The field holds
        /// it for OnAfterDraw, which relies on this call having come first.
        /// </summary>
        public void OnBeforeDraw(Camera camera) => camera.Target = texture = new RenderTexture(camera.PixelWidth, camera.PixelHeight);

        public void OnAfterDraw(Camera camera)
        {
            // Taking the target back leaves the camera as it was found. Null as the destination of
            // Copy below means the screen, or the capture being made.
            camera.Target = null;
            var outline = new Material("Outline");
            outline.SetFloat("_OutlineWidth", 5);
            outline.SetColor("_OutlineColor", SKColors.Blue);
            World.Current.System<DrawingSystem>().Copy(texture!, null, outline, 1);
            // Freed at once, since the next drawing makes a new one.
            texture!.DestroyNow();
        }
    }
}
