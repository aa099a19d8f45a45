/*
 * Checks that a textured box turns the right face to the camera and that its bounds and outline
 * have the right size, by reading single pixels.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

public class MeshTests : PictureFixture
{
    [Fact]
    public void ABoxShowsTheFacesThatLookAtTheCamera()
    {
        MakeCamera();
        var box = new SceneObject("Box").AddComponent<MeshRenderer>();
        box.Mesh = Mesh.Box(new Vector3(4));
        SKColor[] colors = [SKColors.Red, SKColors.Lime, SKColors.Blue, SKColors.Yellow, SKColors.Cyan, SKColors.Magenta];
        // Texture i belongs to face i, and the turns below follow the same order, so a different
        // colour for each face gives away a swapped one.
        for (var i = 0; i < colors.Length; i++) box.SetTexture(i, MakeTexture(8, 8, colors[i]));

        // Front, right, back, left, top and bottom, each turned to the front.
        Vector3[] turns = [new(0, 0, 0), new(0, 90, 0), new(0, 180, 0), new(0, 270, 0), new(270, 0, 0), new(90, 0, 0)];
        for (var i = 0; i < colors.Length; i++)
        {
            box.Transform.LocalEulerAngles = turns[i];
            Draw();
            Assert.Equal(colors[i], Pixel(160, 90));
        }
    }

    [Fact]
    public void ItsBoundsAndItsOutlineReachAroundIt()
    {
        MakeCamera().Background = SKColors.White;
        var box = new SceneObject("Box").AddComponent<MeshRenderer>();
        box.Mesh = Mesh.Box(new Vector3(2, 4, 2), radius: 0.5f);
        box.Transform.Position = new Vector3(1, 0, 0);
        // The box reaches half its size to each side of (1, 0, 0); the radius doesn't widen the
        // bounds.
        Assert.True(Vector3.Distance(new Vector3(0, -2, -1), box.Bounds.Min) + Vector3.Distance(new Vector3(2, 2, 1), box.Bounds.Max) < 0.001f);

        box.Material = new Material(Look.Plain);
        box.Material.SetFloat("_Outline", 0.5f);
        box.Material.SetColor("_BodyColor", SKColors.Lime);
        Draw();
        // 20 pixels are a unit; the box reaches from 160 to 200.
        Assert.Equal((SKColors.White, SKColors.Black, SKColors.Lime), (Pixel(148, 90), Pixel(154, 90), Pixel(164, 90)));
        // The outline of half a unit is 10 pixels and reaches to x = 150 and y = 40. This pixel
        // lies within those limits but stays white, as the corner is round.
        Assert.Equal(SKColors.White, Pixel(152, 42));
    }
}
