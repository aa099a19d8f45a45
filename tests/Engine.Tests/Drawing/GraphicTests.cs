/*
 * Checks how images, masks, groups and canvases turn into pixels. Each test builds graphics below
 * one canvas, draws a frame and samples pixels near the middle of the picture at (160, 90), then
 * often changes a property and draws again. Six canvas units make one pixel at the usual screen
 * size, which is how the sizes in units lead to the sampled offsets. Quarters and Row do the
 * sampling.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

public class GraphicTests : PictureFixture
{
    private readonly Transform canvas;

    public GraphicTests() => canvas = MakeCanvas().Transform;

    /// <summary>
    /// The four signs stand for top left, top right, bottom left and bottom right, so "##.." means
    /// that the upper half is red. Half a radial fill covers the right half, and its reverse the
    /// left.
    /// </summary>
    [Theory]
    [InlineData(ImageFill.LeftToRight, "#.#.")]
    [InlineData(ImageFill.RightToLeft, ".#.#")]
    [InlineData(ImageFill.TopToBottom, "##..")]
    [InlineData(ImageFill.BottomToTop, "..##")]
    [InlineData(ImageFill.Radial, ".#.#")]
    [InlineData(ImageFill.RadialBack, "#.#.")]
    public void AFilledImageShowsItsShare(ImageFill fill, string quarters)
    {
        // 600 units are 100 pixels, so the samples 20 pixels from the middle lie well inside the
        // image.
        var image = MakeGraphic<Image>(canvas, 0, 0, 600, 600, SKColors.Red);
        image.Kind = ImageKind.Filled;
        image.Fill = fill;
        image.FillAmount = 0.5f;
        Draw();
        Assert.Equal(quarters, Quarters());

        image.FillAmount = 0;
        Draw();
        Assert.Equal("....", Quarters());
    }

    [Fact]
    public void ASlicedImageKeepsItsCornersAndATiledOneItsPixels()
    {
        // Three columns; one picture pixel is one unit, six units are a pixel of the screen.
        var sprite = new Sprite(MakeTexture(180, 60, SKColors.Red, SKColors.Lime, SKColors.Blue)) { Border = new SpriteBorder(60, 0, 60, 0) };
        var image = MakeGraphic<Image>(canvas, 0, 0, 900, 300);
        image.Sprite = sprite;
        Draw();
        // 900 units are 150 pixels, from -75 to 75. Stretched evenly, each colour gets 50 of them:
        // red ends at -25 and blue begins at 25.
        Assert.Equal([SKColors.Red, SKColors.Red, SKColors.Lime, SKColors.Blue, SKColors.Blue], Row(-70, -40, 0, 40, 70));

        image.Kind = ImageKind.Sliced;
        Draw();
        // The borders of 60 units stay 10 pixels wide, so red ends at -65, blue begins at 65 and
        // lime alone is stretched.
        Assert.Equal([SKColors.Red, SKColors.Lime, SKColors.Lime, SKColors.Lime, SKColors.Blue], Row(-70, -40, 0, 40, 70));

        image.Kind = ImageKind.Tiled;
        Draw();
        // Tiles of 180 units, or 30 pixels, start at the left edge. Colours change each 10 pixels,
        // at -65, -55 and -45, where the next tile begins with red.
        Assert.Equal([SKColors.Red, SKColors.Lime, SKColors.Blue, SKColors.Red], Row(-70, -60, -50, -40));

        image.Kind = ImageKind.Simple;
        image.KeepsAspect = true;
        // With its aspect of 3 to 1 kept, a height of 60 allows a width of only 180 units, so the
        // picture ends 15 pixels to either side.
        image.Rect.Size = new Vector2(900, 60);
        Draw();
        Assert.Equal([SKColors.Empty, SKColors.Red, SKColors.Blue, SKColors.Empty], Row(-20, -12, 12, 20));
    }

    [Fact]
    public void MasksCutOffWhatLiesBelowThem()
    {
        var frame = MakeGraphic<Image>(canvas, 0, 0, 300, 300, SKColors.Gray);
        // The frame reaches from -25 to 25 pixels. This child is shifted by 25 and covers 0 to 50,
        // so its right half sticks out of the frame.
        MakeGraphic<Image>(frame.Transform, 150, 0, 300, 300, SKColors.Red);
        Draw();
        Assert.Equal([SKColors.Gray, SKColors.Red, SKColors.Red], Row(-10, 10, 40));

        var mask = frame.Object.AddComponent<RectMask>();
        Draw();
        Assert.Equal([SKColors.Gray, SKColors.Red, SKColors.Empty], Row(-10, 10, 40));

        // Left on, it would cut off the pixel at 40 as well and hide whether the image mask does
        // so.
        mask.Enabled = false;
        // Only its right third is there.
        frame.Sprite = new Sprite(MakeTexture(30, 30, SKColors.Transparent, SKColors.Transparent, SKColors.White));
        frame.Object.AddComponent<ImageMask>().ShowsImage = false;
        Draw();
        // The opaque third of the frame runs from about 8 to 25 pixels, so the child shows at 15
        // but not at 5. The frame itself stays unseen because ShowsImage is off.
        Assert.Equal([SKColors.Empty, SKColors.Empty, SKColors.Red, SKColors.Empty], Row(-10, 5, 15, 40));
    }

    [Fact]
    public void GroupsFadeWhatLiesBelowThemTogether()
    {
        var outer = new SceneObject("Outer", canvas, rect: true).AddComponent<CanvasGroup>();
        var inner = new SceneObject("Inner", outer.Transform, rect: true).AddComponent<CanvasGroup>();
        MakeGraphic<Image>(inner.Transform, 0, 0, 100, 100, SKColors.Red);
        outer.Alpha = 0.5f;
        inner.Alpha = 0.5f;
        Draw();
        // The alphas multiply: 255 * 0.5 * 0.5 is about 64. Once the inner group ignores the outer
        // one, only its own half counts, about 128.
        Assert.Equal(64, Pixel(160, 90).Alpha, 1.0);

        inner.IgnoresGroupsAbove = true;
        Draw();
        Assert.Equal(128, Pixel(160, 90).Alpha, 1.0);
    }

    [Fact]
    public void AGroupAlsoFadesTheRenderersOfFiguresThatStandOnAScreen()
    {
        var group = new SceneObject("Group", canvas, rect: true).AddComponent<CanvasGroup>();
        var figure = new SceneObject("Figure", group.Transform, rect: true).AddComponent<SpriteRenderer>();
        figure.Sprite = new Sprite(MakeTexture(60, 60, SKColors.Red)) { PixelsPerUnit = 1 };
        Draw();
        Assert.Equal(255, Pixel(160, 90).Alpha);
        group.Alpha = 0.5f;
        Draw();
        Assert.Equal(128, Pixel(160, 90).Alpha, 1.0);
    }

    /// <summary>
    /// The reference is 1920 by 1080. At 400 by 180 the height stays 1080, and 6 units per pixel
    /// give a width of 2400. At 240 by 180 the width stays 1920, and 8 units per pixel give a
    /// height of 1440.
    /// </summary>
    [Theory]
    [InlineData(320, 180, 1920, 1080)]
    [InlineData(400, 180, 2400, 1080)]
    [InlineData(240, 180, 1920, 1440)]
    public void ACanvasKeepsTheReferenceHeightOnWideScreensAndTheWidthOnNarrowOnes(int width, int height, float canvasWidth, float canvasHeight)
    {
        var size = Vector2.Zero;
        // Reads the size during the frame, since a look after Draw would also pass if the canvas
        // were resized too late for the hooks.
        new SceneObject("Probe").AddComponent<FrameProbe>().Then = () => size = ((RectTransform)canvas).Size;
        SetScreen(width, height);
        Draw();

        // Known to the hooks of the very frame in which the screen changed.
        Assert.Equal(new Vector2(canvasWidth, canvasHeight), size);
    }

    private string Quarters() => string.Concat(new[] { (-20, -20), (20, -20), (-20, 20), (20, 20) }
        .Select(at => Pixel(160 + at.Item1, 90 + at.Item2) == SKColors.Red ? '#' : '.'));

    private SKColor[] Row(params int[] fromMiddle) => [.. fromMiddle.Select(x => Pixel(160 + x, 90))];

    private sealed class FrameProbe : Component
    {
        /// <summary>
        /// Does nothing by default, so a frame that comes before the test sets it is harmless.
        /// </summary>
        public Action Then { get; set; } = () => { };

        protected override void OnFrame() => Then();
    }
}
