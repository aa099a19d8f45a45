/*
 * Checks the art of the heroes: that it has no faults, that mistakes are told with their line,
 * that one look can build on another, and that the moving skeleton matches the still drawing. The
 * tests with their own art write Test.art into a temporary folder and read it with FigureArt. The
 * others use the art of the game.
 */
using Engine;
using SkiaSharp;

namespace ZarnGame;

public sealed class FiguresTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new object for each case, so each has its own folder, which Dispose removes.
    /// </summary>
    private readonly string folder = Directory.CreateTempSubdirectory("figures").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void TheArtOfAllHeroesIsWhole() => Assert.Empty(new FigureArt(ArtFiles.Path("art", "heroes")).Faults);

    [Theory]
    [InlineData("part hair wild\nnose shape path=M0,0Z", 2, "no \"nose\"")]
    [InlineData("part hair wild\nhair shape", 2, "needs path")]
    [InlineData("part hair wild\nhair fill oval=1,2", 2, "2 numbers")]
    [InlineData("part wig wild", 1, "no kind")]
    [InlineData("hero A\nhair=wild", 1, "no hair \"wild\"")]
    [InlineData("part hair wild\nhair shape path=M0,0Z\nhero A\nhair=wild", 3, "no colour 1")]
    [InlineData("part hair wild\nhair shape color=skin path=M0,0Z\nhero A\nhair=wild", 3, "no skin")]
    [InlineData("hero A\nholds=no-such-icon", 1, "no icon")]
    [InlineData("hero A\nhero A", 2, "already")]
    [InlineData("hero A like=B", 1, "no hero \"B\"")]
    public void AMistakeInTheArtIsToldWithItsLine(string art, int line, string complaint)
    {
        File.WriteAllText(Path.Combine(folder, "Test.art"), art);

        var fault = Assert.Single(new FigureArt(folder).Faults);

        Assert.Equal(line, fault.Line);
        Assert.Contains(complaint, fault.Text);
    }

    [Fact]
    public void AnotherLookOfAHeroSaysOnlyWhatDiffers()
    {
        // A_Blue gives its hat only a new colour; the height of .5 has to come from A.
        File.WriteAllText(Path.Combine(folder, "Test.art"), """
            part hat cap
            hair shape path=M-50,-50L50,-50L50,50L-50,50Z
            all skin=#FFFFFF
            hero A
            hat=cap#FF0000 height=.5
            hero A_Blue like=A
            hat=cap#0000FF
            """);

        FigureArt art = new(folder);

        Assert.Empty(art.Faults);
        var (red, blue) = (HatOf("A"), HatOf("A_Blue"));
        // Wide limits instead of exact colours, so that shading of the hat doesn't matter.
        Assert.True(red.Red > 200 && red.Blue < 60, $"{red}");
        Assert.True(blue.Blue > 200 && blue.Red < 60, $"{blue}");

        // Half as high as others, the hat's middle is at 98.
        SKColor HatOf(string hero)
        {
            using var picture = PictureFile.Draw(9, 9, canvas =>
            {
                // Moves the figure down by 98, so that the hat's middle falls on pixel 4, 4, the
                // centre of the small picture.
                canvas.Translate(4, 4 + 98);
                new Figure(art.Find(hero)!).Draw(canvas);
            });
            using var pixels = picture.PeekPixels();
            return pixels.GetPixelColor(4, 4);
        }
    }

    /// <summary>Holds only if every part's picture hangs on its joint where the drawing has it.</summary>
    [Theory]
    [InlineData("Gravos", FigureView.Front)]
    [InlineData("Pipkin", FigureView.Front)]
    [InlineData("Pipkin", FigureView.Back)]
    public void TheMovingFigureLooksLikeItsDrawing(string hero, FigureView view)
    {
        const int Side = 360;
        using var drawn = PictureFile.Draw(Side, Side, canvas =>
        {
            canvas.Clear(SKColors.White);
            // The figure's origin is at column 180 and row 330; the camera below has to put it at
            // the same place.
            canvas.Translate(Side / 2, 330);
            new Figure(FigureArt.Shared.Find(hero)!, view).Draw(canvas);
        });
        using HeadlessHost host = new(Side, Side);
        var camera = new SceneObject("Camera") { Tag = Camera.MainTag }.AddComponent<Camera>();
        camera.Background = SKColors.White;
        // Half the height of the view, in units. With 180 stage units above and below the middle,
        // one stage unit is one pixel, as in the drawing.
        camera.OrthographicSize = Side / 2f / FigureSkeletons.UnitsPerStage;
        // The camera looks 150 stage units above the figure's origin, which puts the origin 150
        // pixels below row 180, at row 330.
        camera.Transform.Position = new(0, (330 - Side / 2f) / FigureSkeletons.UnitsPerStage, -10);
        new SceneObject("Figure")
            .AddComponent(new SkeletonRenderer { Skeleton = FigureSkeletons.Get(hero), Skin = view == FigureView.Back ? FigureSkeletons.Back : "" });
        host.Step();

        using var moving = SKBitmap.Decode(host.Picture());
        using var still = SKBitmap.FromImage(drawn);

        // Sums how far the green values are apart and later divides by the 129,600 pixels. The
        // limit of 1.4 thus allows a sum of about 181,000.
        var difference = 0.0;
        for (var y = 0; y < Side; y++)
        {
            for (var x = 0; x < Side; x++) difference += Math.Abs(moving.GetPixel(x, y).Green - still.GetPixel(x, y).Green);
        }
        // Smoothed edges alone make about 1; a head that is two pixels off makes 2.
        Assert.InRange(difference / (Side * Side), 0, 1.4);
    }
}
