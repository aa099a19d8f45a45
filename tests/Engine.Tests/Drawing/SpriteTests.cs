/*
 * Draws sprites and a trail through a camera and checks the pixels of the picture. Each test adds
 * a renderer to a scene object, sets it up, calls Draw and then reads the result with Pixel or
 * Pixels, so a change shows only after another Draw. The world's origin lies at pixel (160, 90),
 * and picture rows count downwards.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

public class SpriteTests : PictureFixture
{
    [Fact]
    public void PackedSpritesShareATextureAndLookAsBefore()
    {
        MakeCamera();
        SKColor[] colors = [SKColors.Red, SKColors.Lime, SKColors.Blue, SKColors.Yellow, SKColors.Cyan];
        // The five textures run from 20 by 200 to 140 by 80 pixels and differ in pivot, so a
        // mixed-up region, size or pivot in the sheet would change the picture.
        var sprites = colors.Select((color, i) =>
            new Sprite(MakeTexture(20 + (i * 30), 200 - (i * 30), color)) { Pivot = new Vector2(0, 0.1f * i), PixelsPerUnit = 50 }).ToArray();
        var packed = SpriteSheet.Pack(sprites);

        var renderer = new SceneObject("Sprite").AddComponent<SpriteRenderer>();
        Assert.Single(packed.Select(sprite => sprite.Texture).Distinct());
        for (var i = 0; i < packed.Length; i++)
        {
            renderer.Sprite = sprites[i];
            Draw();
            var alone = Pixels();
            renderer.Sprite = packed[i];
            Draw();
            Assert.True(LargestDifference(alone, Pixels()) <= 2);
        }
    }

    [Fact]
    public void ASpriteStandsOnItsPivotAndCanBeMirrored()
    {
        MakeCamera();
        var renderer = new SceneObject("Sprite").AddComponent<SpriteRenderer>();
        // With its pivot at the lower left corner, this sprite of one unit covers x 160 to 180 and
        // y 70 to 90.
        renderer.Sprite = new Sprite(MakeTexture(100, 100, SKColors.Red, SKColors.Blue)) { Pivot = Vector2.Zero };
        Draw();
        // 20 pixels are a unit.
        Assert.Equal([SKColors.Red, SKColors.Blue, SKColors.Black], [Pixel(165, 85), Pixel(175, 85), Pixel(165, 95)]);
        Assert.Equal(new Bounds(Vector3.Zero, new Vector3(1, 1, 0)), renderer.Bounds);

        // Mirroring turns about the pivot: the sprite now covers x 140 to 160, with red still next
        // to the pivot.
        renderer.FlipX = true;
        Draw();
        Assert.Equal([SKColors.Red, SKColors.Blue], [Pixel(155, 85), Pixel(145, 85)]);
        Assert.Equal(new Bounds(new Vector3(-1, 0, 0), new Vector3(0, 1, 0)), renderer.Bounds);
    }

    [Fact]
    public void ATrailFollowsItsObjectAndFades()
    {
        MakeCamera();
        var trail = new SceneObject("Trail").AddComponent<TrailRenderer>();
        trail.Lifetime = 0.2f;
        for (var x = -4; x <= 4; x++)
        {
            trail.Transform.Position = new Vector3(x, 0, 0);
            Draw();
        }
        // These points lie at 3.5 and -3.5 units, on the newest and the oldest stretch of the
        // trail.
        var (near, far) = (Pixel(160 + 70, 90), Pixel(160 - 70, 90));
        Assert.True(near.Red > far.Red && far.Red > 0);

        Draw(15);
        Assert.Equal(SKColors.Black, Pixel(160 + 70, 90));
    }
}
