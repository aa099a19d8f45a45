/*
 * Checks how materials change the look of images, world sprites and a bar, by reading pixels after
 * Draw. The constructor puts two images with one shared red sprite on a canvas, and First and
 * Second read the middle of each. Tests that need the space turn one or both images off and build
 * their own scene. Pixels come from the last frame drawn, so a change needs a Draw before they are
 * read. The last test draws nothing and reads materials from a file.
 */
using Engine;
using SkiaSharp;

public class MaterialTests : PictureFixture
{
    private readonly Image first;
    private readonly Image second;

    public MaterialTests()
    {
        var canvas = MakeCanvas().Transform;
        var sprite = new Sprite(MakeTexture(8, 8, SKColors.Red));
        first = MakeGraphic<Image>(canvas, -300, 0, 200, 200);
        second = MakeGraphic<Image>(canvas, 300, 0, 200, 200);
        first.Sprite = second.Sprite = sprite;
    }

    /// <summary>
    /// 300 units are 50 pixels, so the middles of the images lie at 160 - 50 and 160 + 50.
    /// </summary>
    private SKColor First => Pixel(110, 90);

    private SKColor Second => Pixel(210, 90);

    [Fact]
    public void ASharedMaterialChangesAllItsUsersAnOwnCopyOrAnOverrideOne()
    {
        first.Material = second.Material = new Material("Unlit/GrayScaleAndMask");
        Draw();
        Assert.Equal((SKColors.Red, SKColors.Red), (First, Second));

        first.Material.SetFloat("_GrayScale", 1);
        Draw();
        Assert.Equal(First.Red, First.Blue);
        Assert.Equal(First, Second);

        // OwnMaterial gives second a copy of its own, so the 0 doesn't reach first, which stays
        // grey.
        second.OwnMaterial.SetFloat("_GrayScale", 0);
        Draw();
        Assert.Equal((true, SKColors.Red), (First.Red == First.Blue, Second));

        var own = new MaterialProperties();
        own.SetFloat("_GrayScale", 0);
        // Overrides win over the material for this one image and leave the material itself alone:
        // it still says 1.
        first.Overrides = own;
        Draw();
        Assert.Equal(SKColors.Red, First);
        Assert.Equal(1, first.Material.GetFloat("_GrayScale"));
    }

    [Fact]
    public void LooksDoWhatTheirPropertiesSay()
    {
        first.Material = new Material("Flash");
        first.Material.SetFloat("_FlashAmount", 1);
        // The colour is multiplied with the sprite's: red becomes 255 * 128 / 255 = 128, while
        // green and blue stay 0.
        second.Color = new SKColor(128, 255, 255);
        second.Material = new Material("Dimmed");
        Draw();
        Assert.Equal((SKColors.White, new SKColor(128, 0, 0)), (First, Second));

        second.Material.SetFloat("_GrayScale", 0.5f);
        second.Color = SKColors.White;
        Draw();
        Assert.InRange(Second.Red, 200, 240);

        first.Sprite = null;
        // Without a sprite the image shows the material's texture, and the blue stays unseen until
        // the strengths are set.
        first.Material = new Material("Blinking") { Color = SKColors.Blue, MainTexture = MakeTexture(8, 8, SKColors.Lime) };
        Draw(3);
        Assert.Equal(SKColors.Lime, First);
        var drawn = Drawn;
        first.Material.SetFloat("_BaseStrength", 0.5f);
        first.Material.SetFloat("_BlinkStrength", 0.5f);
        first.Material.SetFloat("_BlinkSpeed", 3);
        // This look changes with time, so ten frames draw ten pictures though nothing in the scene
        // is changed between them.
        Draw(10);
        Assert.Equal(drawn + 10, Drawn);
        Assert.True(First.Blue > 100);
    }

    [Fact]
    public void AMaterialsTextureTakesThePlaceOfAStagePictureButNotOfAnImagesSprite()
    {
        first.Material = new Material("Unlit/GrayScaleAndMask") { MainTexture = MakeTexture(4, 4, SKColors.Lime) };
        second.Object.Active = false;
        MakeCamera();
        var tile = new SceneObject("Tile").AddComponent<SpriteRenderer>();
        // This part, from 50 to 100, would lie outside of the 20 by 20 texture that replaces the
        // sprite's, if it were taken in pixels.
        tile.Sprite = new Sprite(MakeTexture(100, 100, SKColors.Red), new SKRect(50, 50, 100, 100));
        tile.Material = new Material(Look.Plain) { MainTexture = MakeTexture(20, 20, SKColors.Lime) };
        Draw();
        Assert.Equal((SKColors.Red, SKColors.Lime), (First, Pixel(160, 90)));

        first.Sprite = null;
        Draw();
        Assert.Equal(SKColors.Lime, First);
    }

    [Fact]
    public void HalvesThatPartAreSeenOutsideOfThePictureAlsoWhenTheyKeepStill()
    {
        first.Material = new Material("Split");
        // The halves span 93 to 110 and 110 to 127. Moved apart by 33 they lie about 68 and 152,
        // beyond the image's own rectangle, and leave its middle empty.
        first.Material.SetFloat("_LeaveOffset", 1);
        second.Object.Active = false;
        Draw();
        // The picture is 33 pixels wide about 110; each half moves by as many.
        Assert.Equal((SKColors.Red, 0, SKColors.Red), (Pixel(68, 90), First.Alpha, Pixel(152, 90)));
        // Switching second on and off forces new pictures while first keeps still, so a kept
        // picture of first must reach beyond its rectangle to hold the halves. second itself, from
        // 193 on, is clear of the pixels read.
        for (var i = 0; i < 10; i++)
        {
            Draw(2);
            second.Object.Active = !second.Object.Active;
        }
        Assert.Equal((SKColors.Red, 0, SKColors.Red), (Pixel(68, 90), First.Alpha, Pixel(152, 90)));
    }

    [Fact]
    public void AMaskInTheWorldCutsWhatIsOutside()
    {
        first.Object.Active = second.Object.Active = false;
        MakeCamera();
        var spark = new SceneObject("Spark").AddComponent<SpriteRenderer>();
        spark.Sprite = new Sprite(MakeTexture(400, 400, SKColors.Red));
        spark.Material = new Material("Particles/Additive(Clip)");
        // The vector holds the least x and y, then the greatest: in pixels 140 to 180 across and
        // 90 to 130 down. So (160, 80) lies above it and (185, 100) to its right.
        spark.Material.SetVector("_ClipRect", new System.Numerics.Vector4(-1, -2, 1, 0));
        spark.Material.SetFloat("_UseClipRect", 1);
        Draw();
        // 20 pixels are a unit.
        Assert.Equal([SKColors.Black, SKColors.Red, SKColors.Black], [Pixel(160, 80), Pixel(160, 100), Pixel(185, 100)]);
        spark.Material.SetFloat("_UseClipRect", 0);
        Draw();
        Assert.Equal([SKColors.Red, SKColors.Red], [Pixel(160, 80), Pixel(185, 100)]);
    }

    [Fact]
    public void ABarOfTicksMarksItsStepsUpToThePercentage()
    {
        first.Object.Active = second.Object.Active = false;
        var bar = MakeGraphic<Image>(first.Transform.Parent!, 0, 0, 1800, 60, SKColors.Black);
        bar.Material = new Material("Ticks");
        bar.Material.SetFloat("_Steps", 6);
        bar.Material.SetFloat("_BorderWidth", 25);
        // 0.6 of the 300 pixels ends at 190, so the marks at 60, 110 and 160 are drawn and the one
        // at 210 is not.
        bar.Material.SetFloat("_Percent", 0.6f);
        Draw();
        // The bar is 300 pixels wide, from 10 on, with a mark of 3 pixels every 50.
        Assert.Equal([60, 110, 160], Enumerable.Range(0, 320).Where(x =>
            Pixel(x, 90).Alpha == 255 && Pixel(x - 1, 90).Alpha > 0 && Pixel(x + 1, 90).Alpha > 0).Where(x => x % 50 == 10));
        Assert.Equal(0, Pixel(210, 90).Alpha);
    }

    [Fact]
    public void MaterialsAreReadByNameAndFaultsTellTheirLine()
    {
        var file = Path.GetTempFileName();
        File.WriteAllText(file, """
            <Materials>
              <Good look="Ticks" _Steps="4" _Color="#102030" _ClipRect="1 2 3 4"/>
              <Bad look="Ticks" _Steps="many"/>
              <Lost look="Nowhere"/>
            </Materials>
            """);
        var library = MaterialLibrary.Read(file);
        // Read has to take in all it needs, as the file is gone before the materials are asked
        // for.
        File.Delete(file);

        Assert.Equal(["Good"], library.Names);
        var good = library.Get("Good");
        Assert.Equal((4, new SKColor(0x10, 0x20, 0x30), new System.Numerics.Vector4(1, 2, 3, 4)),
            (good.GetFloat("_Steps"), good.Color, good.GetVector("_ClipRect")));
        // Faults come in the order of the lines. A bad value or an unknown look drops its own
        // entry and leaves Good alone.
        var faults = TakeErrors();
        Assert.Contains($"{file}:3: _Steps", faults[0]);
        Assert.Contains($"{file}:4: there is no look Nowhere", faults[1]);
    }
}
