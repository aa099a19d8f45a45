using SkiaSharp;

namespace ZarnGame;

public class SheetTests
{
    public static TheoryData<string, Action<SKCanvas>> Sheets => new()
    {
        { "kit", KitSheet.Draw },
        { "collection", CollectionSheet.Draw },
        { "popup", PopupSheet.Draw },
        { "reward", RewardSheet.Draw },
    };

    [Theory]
    [MemberData(nameof(Sheets), DisableDiscoveryEnumeration = true)]
    public void EverySheetFindsItsIconsAndFillsTheScreen(string name, Action<SKCanvas> draw)
    {
        GameFonts.Use();

        // A missing icon, recipe or style throws.
        using var sheet = PictureFile.Draw(KitSheet.Width, KitSheet.Height, draw);
        using var pixels = sheet.PeekPixels();

        SKPointI[] corners = [new(0, 0), new(1919, 0), new(0, 1079), new(1919, 1079)];
        Assert.All(corners, corner => Assert.True(pixels.GetPixelColor(corner.X, corner.Y).Alpha == 255, name));
    }
}
