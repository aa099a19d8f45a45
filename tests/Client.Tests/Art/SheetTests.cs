/*
 * Draws the whole kit sheet once, which fails if something it names is missing, and checks its
 * corners.
 */
using SkiaSharp;

namespace ZarnGame;

public class SheetTests
{
    [Fact]
    public void TheKitSheetFindsItsIconsAndFillsTheScreen()
    {
        GameFonts.Use();

        // A missing icon, recipe or style throws.
        using var sheet = PictureFile.Draw(KitSheet.Width, KitSheet.Height, KitSheet.Draw);
        using var pixels = sheet.PeekPixels();

        // The last pixels of a screen of 1920 by 1080; an opaque corner shows that the background
        // reaches it.
        SKPointI[] corners = [new(0, 0), new(1919, 0), new(0, 1079), new(1919, 1079)];
        Assert.All(corners, corner => Assert.Equal(255, pixels.GetPixelColor(corner.X, corner.Y).Alpha));
    }
}
