namespace ZarnGame;

public class SheetTests
{
    [Fact]
    public void The_kit_sheet_draws_every_piece_with_its_icons_and_fonts()
    {
        GameFonts.Use();

        // A missing icon or font throws or logs; drawing the sheet touches all of them.
        using var sheet = PictureFile.Draw(KitSheet.Width, KitSheet.Height, KitSheet.Draw);
        using var pixels = sheet.PeekPixels();

        Assert.Equal(255, pixels.GetPixelColor(0, 0).Alpha);
        // The face of the first button is gold.
        var gold = pixels.GetPixelColor(60, 112);
        Assert.True(gold.Red > 230 && gold.Blue < 120, $"{gold}");
    }
}
