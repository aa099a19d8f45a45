/*
 * Asks the pointer which images lie under a point and in which order. Hits returns their names
 * with the topmost first, or an empty string, for a point counted from the middle of the screen.
 * The tests change one property at a time and ask again, so each expectation builds on the state
 * left by the lines before it.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

public class HitTests : InterfaceFixture
{
    [Fact]
    public void HitsComeTopmostFirstByCanvasOrderThenHierarchy()
    {
        Make("low", Canvas.Transform, 0, 0, 100, 100);
        Make("high", Canvas.Transform, 0, 0, 100, 100);
        // The first child is "low", so without an order of its own this canvas keeps low's place:
        // above low, but below its later sibling "high".
        var nested = Make("nested", Canvas.Transform.GetChild(0), 0, 0, 100, 100).AddComponent<Canvas>();
        Make("inner", nested.Transform, 0, 0, 100, 100);
        var other = MakeCanvas("other");
        other.Order = 5;
        Make("top", other.Transform, 0, 0, 100, 100);
        Assert.Equal("top high inner nested low", Hits());

        nested.HasOwnOrder = true;
        // Order 3 lifts the nested canvas with all its content above its parent canvas, but not
        // above "top" at 5; order 6 does that too.
        nested.Order = 3;
        Assert.Equal("top inner nested high low", Hits());
        nested.Order = 6;
        Assert.Equal("inner nested top high low", Hits());
        // A canvas that is switched off takes its content out of the hits as well.
        nested.Enabled = false;
        Assert.Equal("top high low", Hits());
    }

    [Fact]
    public void MasksCutGroupsLetThroughAndTransparentImagesAreHit()
    {
        var window = Make("window", Canvas.Transform, 0, 0, 100, 100);
        window.AddComponent<RectMask>();
        var row = Make("row", window.Transform, 80, 0, 100, 100);
        row.GetComponent<Image>()!.Color = SKColors.Transparent;
        // The row spans x 30 to 130 and the window ends at 50. So 40 lies in both, while 60 is in
        // the part of the row that the mask cuts away.
        Assert.Equal("row window", Hits(40));
        Assert.Equal("", Hits(60));

        var group = window.AddComponent<CanvasGroup>();
        // Alpha hides a group from the eye only; BlocksHits is what lets the pointer through.
        group.Alpha = 0;
        Assert.Equal("row window", Hits(40));
        group.BlocksHits = false;
        Assert.Equal("", Hits(40));
        row.AddComponent<CanvasGroup>().IgnoresGroupsAbove = true;
        Assert.Equal("row", Hits(40));
        row.GetComponent<Image>()!.TakesHits = false;
        Assert.Equal("", Hits(40));
    }

    [Fact]
    public void ACamerasCanvasIsHitWhereItIsSeen()
    {
        var camera = new SceneObject("camera").AddComponent<Camera>();
        camera.OrthographicSize = 54;
        camera.Transform.Position = new Vector3(300, 0, -500);
        Canvas.Mode = CanvasMode.Camera;
        Canvas.Camera = camera;
        Make("a", Canvas.Transform, 200, 100, 50, 50);
        Step();
        // The canvas goes with its camera, so the image is hit at 200 on the screen although the
        // camera stands at x 300. It spans 175 to 225, which leaves 170 outside.
        Assert.Equal("a", Hits(200, 100));
        Assert.Equal("", Hits(170, 100));
        Canvas.Object.ObjectLayer = Canvas.Transform.GetChild(0).Object.ObjectLayer = 5;
        camera.Layers = ~(1 << 5);
        Assert.Equal("", Hits(200, 100));

        // In the world, without a camera of its own, the main one counts.
        camera.Layers = Camera.Everything;
        Canvas.Camera = null;
        Canvas.Mode = CanvasMode.World;
        // With a half height of 540, one world unit is one unit of the screen: the image at 200,
        // seen from 300, appears at -100.
        camera.OrthographicSize = 540;
        Assert.Equal("", Hits(-100, 100));
        camera.Object.Tag = Camera.MainTag;
        Assert.Equal("a", Hits(-100, 100));
    }

    private static string Hits(float x = 0, float y = 0) => string.Join(' ', Pointer.HitsAt(new Vector2(960 + x, 540 + y)).Select(hit => hit.Name));
}
