/*
 * Checks which of several overlapping things ends up on top. The tests pile sprites and canvases
 * over the middle of the screen, and Top draws a frame and reads the colour there, so the colour
 * names the winner. AddSprite and AddCanvas build the things before the camera made in the
 * constructor. Within a test, later steps build on values set earlier, so their order matters.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

public class OrderTests : PictureFixture
{
    private readonly Camera camera;

    public OrderTests()
    {
        camera = MakeCamera();
        LayerNames.Sorting.Define("TestBack", 10);
        LayerNames.Sorting.Define("TestFront", 20);
    }

    [Fact]
    public void SortingLayerCountsBeforeOrderAndOrderBeforeDistance()
    {
        // The camera stands at z = -10, so the lower z is the nearer one: red is 5 units away and
        // green 15.
        var near = AddSprite(SKColors.Red, z: -5);
        var far = AddSprite(SKColors.Green, z: 5);
        Assert.Equal(SKColors.Red, Top());

        far.Order = 1;
        Assert.Equal(SKColors.Green, Top());

        // TestBack beats the default layer, although far still has the higher order.
        near.SortingLayer = "TestBack";
        Assert.Equal(SKColors.Red, Top());

        far.SortingLayer = "TestFront";
        near.Order = 100;
        Assert.Equal(SKColors.Green, Top());

        // What lies level is drawn in the order of the hierarchy.
        near.SortingLayer = far.SortingLayer;
        near.Order = far.Order;
        near.Transform.Position = far.Transform.Position;
        Assert.Equal(SKColors.Green, Top());
        // near was made first and so lay beneath; as the last sibling it is drawn after far.
        near.Transform.SetAsLastSibling();
        Assert.Equal(SKColors.Red, Top());
    }

    [Fact]
    public void FiguresStandBetweenCanvasesByTheirOrders()
    {
        var panel = AddCanvas(20, SKColors.Red);
        var over = AddCanvas(26, SKColors.Blue);
        var figure = AddSprite(SKColors.Lime, z: 0);
        figure.Transform.SetParent(panel.Transform);
        // 25 lies between the canvases at 20 and 26, so the figure covers panel and is covered by
        // over.
        figure.Order = panel.Order + 5;
        Assert.Equal(SKColors.Blue, Top());

        over.Enabled = false;
        Assert.Equal(SKColors.Lime, Top());

        // A canvas inside another follows it, unless it stands in the order by itself.
        var inner = new SceneObject("Inner", panel.Transform, rect: true).AddComponent<Canvas>();
        inner.Order = 30;
        MakeGraphic<Image>(inner.Transform, 0, 0, 300, 300, SKColors.Yellow);
        Assert.Equal(SKColors.Lime, Top());
        // Until here the 30 doesn't count and inner stays with panel, beneath the figure's 25.
        inner.HasOwnOrder = true;
        Assert.Equal(SKColors.Yellow, Top());
    }

    [Fact]
    public void CamerasDrawByDepthAndOnlyTheirLayers()
    {
        camera.Background = SKColors.Gray;
        var second = MakeCamera("Second", depth: 1);
        // DepthOnly leaves the first camera's picture in place, so second adds to it. The two
        // layer masks share no bit, so a sprite is seen by one of the cameras alone.
        second.Clear = CameraClear.DepthOnly;
        second.Layers = 1 << 9;
        camera.Layers = ~(1 << 9);
        AddSprite(SKColors.Red, z: -5).Order = 100;
        var special = AddSprite(SKColors.Lime, z: 5);
        Assert.Equal(SKColors.Red, Top());

        special.Object.ObjectLayer = 9;
        Assert.Equal(SKColors.Lime, Top());

        // Now second draws first and the main camera paints over it, so red wins though special is
        // still in a layer that second sees.
        second.Depth = -1;
        Assert.Equal(SKColors.Red, Top());
        second.Enabled = false;
        camera.Layers = 0;
        Assert.Equal(SKColors.Gray, Top());
    }

    [Theory]
    [InlineData(CanvasMode.Camera)]
    [InlineData(CanvasMode.Screen)]
    public void WhatStandsOnACanvasIsSeenWithItAndOnlyThere(CanvasMode mode)
    {
        var ui = MakeCamera("Interface", depth: 1);
        ui.Clear = CameraClear.DepthOnly;
        // This camera sees no layer, so what it shows is there because it stands on the canvas.
        ui.Layers = 0;
        var canvas = AddCanvas(0, SKColors.Red);
        canvas.Camera = ui;
        canvas.Mode = mode;
        var spark = AddSprite(SKColors.Lime, z: 0);
        spark.Transform.SetParent(canvas.Transform, keepWorldPlace: false);
        spark.Transform.LocalScale = new Vector3(500);
        spark.Order = 1;
        Assert.Equal(SKColors.Lime, Top());

        canvas.Object.Active = false;
        AddSprite(SKColors.Blue, z: 0);
        Assert.Equal(SKColors.Blue, Top());
        ui.Depth = -1;
        canvas.Object.Active = true;
        // With ui drawn first, the main camera paints over a canvas in Camera mode. One in Screen
        // mode lies over the cameras whatever their depth.
        Assert.Equal(mode == CanvasMode.Screen ? SKColors.Lime : SKColors.Blue, Top());
    }

    [Fact]
    public void AnUnknownSortingLayerMeansTheLowest()
    {
        AddSprite(SKColors.Red, z: 0).SortingLayer = "TestBack";
        // Lime is nearer and would win within one layer, so red on top shows that the undefined
        // name ranks beneath TestBack.
        AddSprite(SKColors.Lime, z: -5).SortingLayer = "GodBuff";
        Assert.Equal(SKColors.Red, Top());
    }

    private static SpriteRenderer AddSprite(SKColor color, float z)
    {
        var thing = new SceneObject("Sprite");
        thing.Transform.Position = new Vector3(0, 0, z);
        var renderer = thing.AddComponent<SpriteRenderer>();
        renderer.Sprite = new Sprite(MakeTexture(100, 100, color));
        return renderer;
    }

    private Canvas AddCanvas(int order, SKColor color)
    {
        var canvas = MakeCanvas();
        canvas.Camera = camera;
        canvas.Mode = CanvasMode.Camera;
        // From the camera at z = -10 this puts the canvas at z = 0.
        canvas.PlaneDistance = 10;
        canvas.Order = order;
        MakeGraphic<Image>(canvas.Transform, 0, 0, 300, 300, color);
        return canvas;
    }

    private SKColor Top()
    {
        Draw();
        return Pixel(160, 90);
    }
}
