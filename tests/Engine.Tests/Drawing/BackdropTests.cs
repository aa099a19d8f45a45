/*
 * Checks that the backdrop colour fills what no graphic covers, and covers up a graphic that has
 * been switched off, with KeepsPicture both off and on.
 */
using Engine;
using SkiaSharp;

public class BackdropTests : PictureFixture
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheBackdropShowsWhereAScreenHasGone(bool keepsPicture)
    {
        KeepsPicture = keepsPicture;
        World.System<DrawingSystem>().Backdrop = SKColors.Purple;
        MakeCamera().Clear = CameraClear.DepthOnly;
        var screen = MakeGraphic<Image>(MakeCanvas().Transform, 0, 0, 400, 400, SKColors.White);
        Draw();
        Assert.Equal((SKColors.White, SKColors.Purple), (Pixel(160, 90), Pixel(5, 5)));

        // The camera clears only depth, so without the backdrop the white could stay from the
        // frame before.
        screen.Object.Active = false;
        Draw();
        Assert.Equal(SKColors.Purple, Pixel(160, 90));
    }
}
