/*
 * Checks a text's layout, markup, colours and letter positions, and finding a link in it. Most
 * tests share the one text made in the constructor, 900 by 300 units in the middle of a canvas,
 * set its properties, and read either its Layout or the drawn pixels. Six canvas units are a pixel
 * here, so the text covers about 150 by 50 pixels around (160, 90). The stage test makes its own
 * text under a camera, where 20 pixels are a unit.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

public class TextTests : PictureFixture
{
    private readonly Text text;

    public TextTests() => text = MakeGraphic<Text>(MakeCanvas().Transform, 0, 0, 900, 300);

    [Fact]
    public void ItTellsWhenItsLayoutIsOutdated()
    {
        var told = 0;
        text.Outdated += () => told++;
        text.Content = "Hello";
        text.Content = "Hello";
        text.Style = new TextStyle { Size = 40 };
        text.Color = SKColors.Red;
        // The first content and the new style count; the repeated content and the colour don't,
        // since neither changes the layout.
        Assert.Equal(2, told);
        Assert.Equal(40, text.Layout.Size);
    }

    [Fact]
    public void NamesThatLookLikeTagsAreShownLiterally()
    {
        foreach (var name in new[] { "<b>x</b>", "<color=red>", "a<b", "</color>" })
        {
            // The name stands between real tags, so the layout must drop those and still keep
            // every character of the name.
            text.Content = $"<b>{Text.Escape(name)}</b>!";
            Assert.Equal(name + "!", text.Layout.Text);
        }
    }

    [Fact]
    public void ItsColourReplacesTheStyleSAndItsAlphaFadesTheOutlineToo()
    {
        text.Style = new TextStyle { Size = 300, Weight = 700, Color = SKColors.White, BottomColor = SKColors.Blue,
            Outline = 0.1f, OutlineColor = SKColors.Black };
        text.Alignment = Alignment.MiddleCenter;
        text.Content = "I";
        text.Color = SKColors.Red;
        Draw();
        // Pure red in the middle of the letter means that both the white and the blue of the
        // style's gradient are replaced.
        Assert.Equal(SKColors.Red, Pixel(160, 90));

        text.Color = SKColors.Red.WithAlpha(128);
        Draw();
        Assert.Equal(SKColors.Red, Pixel(160, 90).WithAlpha(255));
        // Letter and outline must fade as one. Faded separately, two layers of alpha 128 would add
        // up to about 192 where they overlap.
        Assert.Equal(128, Enumerable.Range(130, 60).Max(x => (double)Pixel(x, 90).Alpha), 1.0);
    }

    [Fact]
    public void AMaterialCanGiveOutlineAndShadow()
    {
        text.Style = new TextStyle { Size = 300, Weight = 700 };
        text.Alignment = Alignment.MiddleCenter;
        text.Content = "I";
        // The style has no outline of its own, so lime in the row across the letter can come only
        // from the material.
        text.Material = new Material("UI/UIOutline");
        text.Material.SetFloat("_OutlineWidth", 60);
        text.Material.SetColor("_OutlineColor", SKColors.Lime);
        Draw();
        Assert.Contains(SKColors.Lime, Enumerable.Range(130, 60).Select(x => Pixel(x, 90)));
    }

    [Fact]
    public void LettersCanBeMovedOneByOne()
    {
        text.Style = new TextStyle { Size = 200, Weight = 700 };
        text.Alignment = Alignment.MiddleCenter;
        text.Content = "II";
        // The shift is in canvas units: 300 of them are 50 pixels, which puts the letters near x
        // 110 and 210 and leaves the middle empty.
        text.Letters = letter => SKMatrix.CreateTranslation(letter.Start == 0 ? -300 : 300, 0);
        Draw();
        Assert.True(Painted(80, 130) && !Painted(140, 180) && Painted(190, 240));

        bool Painted(int from, int to) => Enumerable.Range(from, to - from).Any(x => Pixel(x, 90).Alpha > 200);
    }

    [Fact]
    public void OnTheStageItStandsAboutItsObjectSPlace()
    {
        MakeCamera();
        var sign = new SceneObject("Sign").AddComponent<Text>();
        sign.Style = new TextStyle { Size = 3, Weight = 700 };
        sign.Alignment = Alignment.MiddleCenter;
        sign.Content = "I";
        Draw();
        Assert.Equal(SKColors.White, Pixel(160, 90));
        // Two units are 40 pixels, so the letter moves from x 160 to 200.
        sign.Transform.Position = new Vector3(2, 0, 0);
        Draw();
        Assert.Equal((SKColors.Black, SKColors.White), (Pixel(160, 90), Pixel(200, 90)));
    }

    [Fact]
    public void TheLinkUnderThePointerIsFound()
    {
        text.Style = new TextStyle { Size = 100 };
        text.Content = "aaa <link=\"term\">word</link>";
        Draw();
        // Index 5 counts shown characters without tags: in "aaa word" it is the "o". The box is
        // measured from the layout's upper left corner downwards, while the transform's origin is
        // the middle and its y points up, hence MidX - 450 and 150 - MidY.
        var box = text.Layout.BoxOf(5);
        var point = ScreenPoints.FromWorld(text.Transform.TransformPoint(new Vector3(box.MidX - 450, 150 - box.MidY, 0)), null);
        Assert.Equal("term", text.LinkAt(point));
        Assert.Null(text.LinkAt(point - new Vector2(40, 0)));
    }
}
