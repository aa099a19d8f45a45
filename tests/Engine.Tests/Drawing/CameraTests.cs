/*
 * Checks the camera's conversions between world, screen and viewport against the pixels that are
 * really drawn. Places are computed first, then a frame is drawn and the pixel at the computed
 * place is read. Screen points count y from the bottom, while Pixel counts it from the top, so
 * tests subtract y from the picture's height of 180.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

public class CameraTests : PictureFixture
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ConvertsBetweenWorldScreenAndViewportAndDrawsWhereItSays(bool orthographic)
    {
        var camera = MakeCamera();
        camera.Orthographic = orthographic;
        camera.Transform.Position = new Vector3(3, 8, -12);
        camera.Transform.LocalEulerAngles = new Vector3(30, 10, 0);
        var place = new Vector3(4, 1, 2);

        var screen = camera.WorldToScreen(place);
        Assert.True(Vector3.Distance(place, camera.ScreenToWorld(screen)) < 0.001f);
        Assert.True(Vector3.Distance(place, camera.ViewportToWorld(camera.WorldToViewport(place))) < 0.001f);
        var ray = camera.ScreenToRay(new Vector2(screen.X, screen.Y));
        // The cross product is zero only if the offset from the ray's origin runs along its
        // direction, so this holds when the ray passes through the place.
        Assert.True(Vector3.Cross(place - ray.Origin, ray.Direction).Length() < 0.001f);

        var thing = new SceneObject("Dot");
        thing.Transform.Position = place;
        // Turned like the camera, the sprite faces it squarely and is not seen at a slant.
        thing.Transform.Rotation = camera.Transform.Rotation;
        thing.AddComponent<SpriteRenderer>().Sprite = new Sprite(MakeTexture(60, 60, SKColors.Red));
        Draw();
        Assert.Equal(SKColors.Red, Pixel((int)screen.X, 180 - (int)screen.Y));
    }

    [Fact]
    public void ARectangleFindsThePointUnderThePointer()
    {
        var camera = MakeCamera();
        foreach (var mode in new[] { CanvasMode.Screen, CanvasMode.Camera })
        {
            var canvas = MakeCanvas();
            canvas.Camera = camera;
            canvas.Mode = mode;
            var image = MakeGraphic<Image>(canvas.Transform, 300, 200, 120, 60, SKColors.Lime);
            Draw();

            // 6 units of the canvas are one pixel here.
            var point = ScreenPoints.FromWorld(image.Transform.Position, mode == CanvasMode.Screen ? null : camera);
            // 300 / 6 = 50 pixels right of the middle at 160 gives 210, and 200 / 6 = 33.3 above
            // the middle at 90 gives 123.3, rounded to 123.
            Assert.Equal(new Vector2(210, 123), Vector2.Round(point));
            Assert.Equal(SKColors.Lime, Pixel(210, 180 - 123));
            // 5 pixels to the right are 5 * 6 = 30 units in the image's own coordinates.
            Assert.True(ScreenPoints.ToLocal(image.Rect, point + new Vector2(5, 0), mode == CanvasMode.Screen ? null : camera, out var local));
            Assert.Equal(30, local.X, 0.1f);
            // The image measures 120 by 60 units, or 20 by 10 pixels, and so reaches 10 pixels
            // sideways and 5 up from its middle. An offset of 9 is inside, 11 is outside.
            Assert.True(ScreenPoints.IsInside(image.Rect, point + new Vector2(9, 4), mode == CanvasMode.Screen ? null : camera));
            Assert.False(ScreenPoints.IsInside(image.Rect, point + new Vector2(11, 4), mode == CanvasMode.Screen ? null : camera));
            // Otherwise the canvas of the first round would still be drawn in the second, and its
            // lime could hide a failure.
            canvas.Object.DestroyNow();
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void SeesOnlyWhatLiesAhead(bool orthographic)
    {
        var camera = MakeCamera();
        camera.Orthographic = orthographic;
        var thing = new SceneObject("Wall");
        thing.AddComponent<SpriteRenderer>().Sprite = new Sprite(MakeTexture(60, 60, SKColors.Red)) { PixelsPerUnit = 1 };
        var panel = MakeCanvas();
        panel.Mode = CanvasMode.World;
        MakeGraphic<Image>(panel.Transform, 0, 0, 60, 60, SKColors.Blue);
        // At z -11 the panel must stay out of sight; if it were drawn, blue could show in the
        // middle instead of red.
        panel.Transform.Position = new Vector3(0, 0, -11);
        Draw();
        Assert.Equal(SKColors.Red, Pixel(160, 90));

        // Only the position changes, so the red seen at z 0 must give way to the black background.
        thing.Transform.Position = new Vector3(0, 0, -11);
        Draw();
        Assert.Equal(SKColors.Black, Pixel(160, 90));
    }
}
