/*
 * Checks the outline that DrawToy puts around an icon and how unknown icons and colours are
 * refused. The outline is found by drawing the same icon with and without it.
 */
using SkiaSharp;

namespace ZarnGame;

public class ToyTests
{
    [Theory]
    [InlineData("rocket")]
    [InlineData("wolf-trap#C9D3F2")]
    public void AToyHasAnInkOutlineAroundItsIcon(string icon)
    {
        // Both pictures have the same centre and size, so their pixels can be compared by
        // position.
        using var bare = PictureFile.Draw(160, 160, canvas => ArtIcon.Parse(icon).Draw(canvas, 80, 80, 120));
        using var toy = PictureFile.Draw(160, 160, canvas => canvas.DrawToy(icon, 80, 80, 120));
        using var before = SKBitmap.FromImage(bare);
        using var after = SKBitmap.FromImage(toy);

        // The icon begins at the first coloured pixel of the middle row; the toy has ink left of it.
        var edge = Enumerable.Range(0, 160).First(x => before.GetPixel(x, 80).Alpha > 0);
        // Two pixels outside the bare icon, where only an outline can have put colour.
        var outline = after.GetPixel(edge - 2, 80);

        Assert.Equal(255, outline.Alpha);
        Assert.InRange(outline.Blue - Palette.Ink.Blue, -12, 12);
    }

    [Fact]
    public void ANameThatNoPackageKnowsIsToldApartAndRefused()
    {
        Assert.True(ArtIcon.Parse("rocket").Exists);
        Assert.False(ArtIcon.Parse("rocket#FFFFFF").Exists && ArtIcon.Parse("no-such-icon").Exists);
        // An unknown name can be parsed and fails only when drawn; a colour that can't be read
        // fails at once in Parse.
        Assert.Throws<ArgumentException>(() => PictureFile.Draw(8, 8, canvas => canvas.DrawToy("no-such-icon", 4, 4, 8)));
        Assert.Throws<FormatException>(() => ArtIcon.Parse("rocket#nocolour"));
    }
}
