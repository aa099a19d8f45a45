/*
 * Checks a figure built of jointed parts by reading pixels of what it draws. The constructor
 * builds the same figure for each test: parts placed relative to their parents, two skins that
 * give them pictures, and two clips that move, reorder or show them. Tests change the renderer or
 * play clips, call Draw to pass frames of 1/60 s, and read colours through At, which takes units
 * with y upwards.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

public class SkeletonTests : PictureFixture
{
    private readonly SkeletonRenderer figure;

    /// <summary>A blue body 2 wide and 4 high standing on the origin, a red arm 2 long that hangs on its top and points right.</summary>
    public SkeletonTests()
    {
        MakeCamera().Background = SKColors.White;
        // The second box of the arm is its outline. It is 3 by 2 around an arm of 2 by 1, and its
        // pivot at 1/6 of 3 lies half a unit in, so black sticks out by 0.5 on each side.
        var skeleton = new Skeleton
        {
            Parts = { new("body", 0, 0), new("arm", 0, 3, "body"), new("badge", 0, 1, "body", Hidden: true) },
            Skins =
            {
                new SkeletonSkin { Name = "front", Pictures = { ["body"] = new(Box(SKColors.Blue, 2, 4, 0.5f, 0)), ["arm"] =
                    new(Box(SKColors.Red, 2, 1, 0, 0.5f), Box(SKColors.Black, 3, 2, 1 / 6f, 0.5f)), ["badge"] = new(Box(SKColors.Lime, 1, 1, 0.5f, 0.5f)) } },
                new SkeletonSkin { Name = "back", Pictures = { ["body"] = new(Box(SKColors.Green, 2, 4, 0.5f, 0)) } },
            },
            Clips =
            {
                new AnimationClip { Name = "Wave", Length = 0.2f, Curves = { new("arm.rotation", Curve.Parse("0:0 0.1:90 0.2:0")) } },
                new AnimationClip { Name = "Hide", Length = 0.1f, Curves = { new("arm.order", Curve.Constant(-1)), new("badge.active", Curve.Constant(1)) } },
            },
        };
        figure = (SkeletonRenderer)new SceneObject("figure").AddComponent(new SkeletonRenderer { Skeleton = skeleton });
    }

    [Fact]
    public void PartsStandOnEachOtherWithTheOutlineOfTheWholeBehind()
    {
        Draw();
        Assert.Equal(SKColors.Blue, At(-0.5f, 1));
        Assert.Equal(SKColors.Red, At(0.5f, 3));
        // Outside the body the outline shows. The next point lies within the outline as well, but
        // there the body covers it, since outlines go behind all parts.
        Assert.Equal(SKColors.Black, At(1.5f, 3.7f));
        Assert.Equal(SKColors.Blue, At(0.5f, 3.7f));
        figure.Skin = "back";
        // The back skin has no picture for the arm, so the body is seen where the arm was.
        Draw();
        Assert.Equal(SKColors.Green, At(0.5f, 3));
        figure.Color = SKColors.White.WithAlpha(128);
        figure.Skin = "front";
        Draw();
        // Faded as one: the body does not shine through the arm.
        Assert.Equal(127, At(0.5f, 3).Green, 2.0);
        Assert.Equal(127, At(0.5f, 3).Blue, 2.0);
    }

    [Fact]
    public void TracksTurnPartsAndFreeze()
    {
        Assert.True(figure.Play("Wave"));
        Draw(6);
        // After 0.1 s the arm has turned by 90 degrees and points up from (0, 3) to (0, 5), above
        // the body's top at 4.
        Assert.Equal(SKColors.Red, At(0, 4.2f));
        figure.Frozen = true;
        Draw(6);
        Assert.Equal(SKColors.Red, At(0, 4.2f));
        figure.Frozen = false;
        Draw(6);
        Assert.Equal(SKColors.Red, At(1.5f, 3));
        // Track 1 plays on top of the wave on track 0: order -1 puts the arm behind the body, and
        // the hidden badge appears.
        figure.Play("Hide", track: 1);
        Draw();
        Assert.Equal(SKColors.Blue, At(0.5f, 3));
        Assert.Equal(SKColors.Lime, At(0, 1));
        figure.Stop(1);
        Draw();
        Assert.Equal(SKColors.Blue, At(0, 1));
        // The wave goes on meanwhile and the arm is already about 30 degrees up, so a point
        // slightly above its joint shows that it is in front again.
        Assert.NotEqual(SKColors.Blue, At(0.5f, 3.2f));
        Assert.False(figure.Play("Fly"));
    }

    [Fact]
    public void AnAnimatorOnTheSameObjectMovesTheParts()
    {
        var wave = new AnimatorState { Name = "Wave", Clip = figure.Skeleton!.Clips[0] };
        var animator =
            (Animator)figure.Object.AddComponent(new Animator { Definition = new AnimatorDefinition { Layers = { new AnimatorLayer { States = { wave } } } } });
        Draw(7);
        Assert.Equal(SKColors.Red, At(0, 4.2f));
        // Without its animator the figure keeps the last pose; six more frames of the wave would
        // have brought the arm down.
        animator.Enabled = false;
        Draw(6);
        Assert.Equal(SKColors.Red, At(0, 4.2f));
    }

    [Fact]
    public void APoseThatComesBackLooksTheSame()
    {
        figure.Play("Wave");
        figure.Transform.LocalScale = new Vector3(0.9f, 0.9f, 1);
        var first = new List<SKColor>();
        for (var i = 0; i < 48; i++)
        {
            Draw();
            figure.Color = SKColors.White.WithAlpha((byte)(i < 36 ? 255 : 128));
            // The wave takes 12 frames and repeats. The first round records three colours per
            // frame, and the next two rounds must match them at the same phase, hence i % 12 * 3.
            if (i < 12) first.AddRange([At(0.5f, 3), At(0, 4), At(1.5f, 2.6f)]);
            else if (i < 36) Assert.Equal(first.GetRange(i % 12 * 3, 3), [At(0.5f, 3), At(0, 4), At(1.5f, 2.6f)]);
        }
        // The half alpha is first set after the draw at i = 36, when the comparing is over. Blue
        // has no red, so half of the white behind leaves 127.
        Assert.Equal(127, At(-0.5f, 1).Red, 2.0);
    }

    private static Sprite Box(SKColor color, int width, int height, float pivotX, float pivotY)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width * 10, height * 10));
        surface.Canvas.Clear(color);
        // The snapshot stays valid after the surface is disposed. With 10 pixels per unit, width
        // and height are in units.
        return new Sprite(new Texture(surface.Snapshot())) { PixelsPerUnit = 10, Pivot = new Vector2(pivotX, pivotY) };
    }

    /// <summary>20 pixels are a unit, and the middle of the picture is the origin.</summary>
    private SKColor At(float x, float y) => Pixel(160 + (int)(x * 20), 90 - (int)(y * 20));
}
