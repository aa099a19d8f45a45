/*
 * Places box colliders in the fixture's world and checks which of them a ray meets, in what order
 * and where. The first test narrows one scene step by step by moving a box and changing its layer
 * and its Enabled flag, so its asserts depend on the lines before them. The second goes from a
 * world point to a pixel and back to a ray, so it also needs the camera's two conversions to
 * agree.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

public class RayTests : WorldFixture
{
    [Fact]
    public void ARayMeetsTurnedAndScaledBoxesOfItsLayersInOrder()
    {
        var far = AddBox("far", new Vector3(0, 0, 20), new Vector3(4, 4, 4));
        var near = AddBox("near", new Vector3(1.9f, 0, 10), new Vector3(1, 1, 1));
        near.Transform.LocalScale = new Vector3(2, 1, 1);
        near.Transform.LocalEulerAngles = new Vector3(0, 45, 0);
        AddBox("aside", new Vector3(5, 0, 5), Vector3.One);
        AddBox("behind", new Vector3(0, 0, -5), Vector3.One);
        AddBox("around", Vector3.Zero, Vector3.One);
        var ray = new Ray(Vector3.Zero, Vector3.UnitZ);
        // The box around the ray's start isn't met, nor is the one behind it.
        Assert.Equal("far", Names(ray));

        // The turned corner reaches a little further than the box itself.
        near.Transform.LocalPosition = new Vector3(1.05f, 0, 10);
        // Turned by 45 degrees, half sizes of 1 and 0.5 reach (1 + 0.5) * 0.707 = 1.06 sideways,
        // just past the 1.05 to the ray.
        Assert.Equal("near far", Names(ray));
        near.Object.ObjectLayer = 30;
        Assert.Equal("near", Rays.Nearest(ray)!.Value.Object.Name);
        Assert.Equal("far", Rays.Nearest(ray, ~(1 << 30))!.Value.Object.Name);
        // Mask 1 is layer 0 alone. The far box begins at 20 - 4 / 2 = 18, which is also why a
        // reach of 17 finds nothing.
        Assert.Equal(new Vector3(0, 0, 18), Rays.Nearest(ray, 1)!.Value.Point);
        Assert.Null(Rays.Nearest(ray, 1, 17));
        far.Enabled = false;
        Assert.Null(Rays.Nearest(ray, 1));

        string Names(Ray along) => string.Join(' ', Rays.All(along).Select(hit => hit.Object.Name));
    }

    [Fact]
    public void ABoxWithoutASizeIsThatOfItsRenderer()
    {
        var camera = new SceneObject("camera").AddComponent<Camera>();
        camera.Transform.Position = new Vector3(0, 10, -10);
        camera.Transform.LocalEulerAngles = new Vector3(45, 0, 0);
        var tile = new SceneObject("tile").AddComponent<SpriteRenderer>();
        tile.Transform.LocalEulerAngles = new Vector3(90, 0, 0);
        using var bitmap = new SKBitmap(400, 200);
        tile.Sprite = new Sprite(new Texture(SKImage.FromBitmap(bitmap)));
        tile.Object.AddComponent<BoxCollider>();
        // The bitmap of 400 by 200 pixels covers 4 by 2 units, so the edges lie at x = 2 and z =
        // 1.
        Assert.NotNull(Hit(1.9f, 0.9f));
        Assert.Null(Hit(2.1f, 0.9f));
        Assert.Null(Hit(1.9f, 1.1f));

        RayHit? Hit(float x, float z)
        {
            var pixel = camera.WorldToScreen(new Vector3(x, 0, z));
            return Rays.Nearest(camera.ScreenToRay(new Vector2(pixel.X, pixel.Y)));
        }
    }

    private static BoxCollider AddBox(string name, Vector3 at, Vector3 size)
    {
        var box = new SceneObject(name).AddComponent<BoxCollider>();
        box.Transform.LocalPosition = at;
        box.Size = size;
        return box;
    }
}
