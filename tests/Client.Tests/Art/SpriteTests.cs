/*
 * Checks the sprite recipes and the store that draws them and keeps them on disk. Catalog writes
 * recipes into a temporary folder, and a SpriteStore over that catalog draws each sprite in a full
 * and a half size. Several tests change the files in the cache and then open a second store on it,
 * because a new store can't have anything left in memory from the first. A recipe of size 40 gives
 * pictures 80 and 40 pixels wide.
 */
using Engine;
using SkiaSharp;

namespace ZarnGame;

public sealed class SpriteTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("sprites").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void EveryRecipeOfTheGameCanBeDrawn() => Assert.Empty(SpriteCatalog.Load().Check());

    /// <summary>
    /// Each recipe has one mistake; the complaint is a part of the message, compared without regard
    /// to case.
    /// </summary>
    [Theory]
    [InlineData("A icon=no-such-icon", "no icon")]
    [InlineData("A icon=rocket tint=#FF0000", "\"tint\"")]
    [InlineData("A plate=nothing icon=rocket", "no plate")]
    [InlineData("A icon", "key=value")]
    [InlineData("A plate=card family=nobody icon=rocket", "no card family")]
    [InlineData("A plate=tile icon=rocket tint=reddish", "no colour")]
    [InlineData("A icon=rocket size=12x", "no size")]
    [InlineData("A icon=rocket\nA icon=bomb", "already")]
    public void AMistakeInARecipeIsToldWithItsFileAndLine(string recipe, string complaint)
    {
        var catalog = Catalog($"# comment\nfolder Sprite/Test/\n{recipe}\n");

        var fault = Assert.Single(catalog.Check());

        Assert.EndsWith("Test.art", fault.File);
        Assert.Equal(2 + recipe.Split('\n').Length, fault.Line);
        Assert.Contains(complaint, fault.Text, StringComparison.OrdinalIgnoreCase);
    }

    [Fact]
    public async Task SpritesAreKeptOnDiskBetweenStarts()
    {
        var catalog = Catalog("folder Sprite/Test/\nRocket icon=rocket size=40\nBomb icon=bomb size=40\n");
        var cache = Path.Combine(folder, "cache");
        await new SpriteStore(catalog, cache).Bake();
        var files = Directory.GetFiles(cache);
        // Each in two sizes.
        Assert.Equal(4, files.Length);

        // What comes back now is what lies on disk, not a new drawing.
        using var other = PictureFile.Draw(80, 80, canvas => canvas.Clear(SKColors.Lime));
        // All files get the same green picture, so a sprite that was drawn anew would be noticed.
        foreach (var file in files) PictureFile.Save(file, other);
        // A new store, so that the picture can't come from the memory of the one that drew it.
        var second = new SpriteStore(catalog, cache).Get("Sprite/Test/Rocket");

        Assert.Equal(40, second.Width);
        foreach (var isHalf in (bool[])[false, true])
        {
            using var picture = second.Read(isHalf);
            using var pixels = picture.PeekPixels();
            // The point lies inside the picture in either size.
            Assert.Equal(SKColors.Lime, pixels.GetPixelColor(30, 30));
        }
    }

    [Fact]
    public async Task TheFirstStartDrawsOnlyWhatIsSeenFirstAndTheRestBehindTheGame()
    {
        // Shared stands in both folders and Rocket only in Later, which makes three names but two
        // drawings.
        var catalog = Catalog("folder Sprite/Later/ Sprite/First/\nShared icon=bomb size=40\nfolder Sprite/Later/\nRocket icon=rocket size=40\n");
        var cache = Path.Combine(folder, "cache");
        string[] first = ["Sprite/First/"];
        var store = new SpriteStore(catalog, cache);
        // Asking for a sprite doesn't draw it.
        Assert.Equal(40, store.Get("Sprite/Later/Rocket").Width);
        await store.Bake(beginnings: first);
        // Only Shared is needed for the beginning, in two sizes.
        Assert.Equal(2, Directory.GetFiles(cache).Length);

        // A game that was stopped while it wrote.
        var abandoned = Path.Combine(cache, "a.png.123-4");
        File.WriteAllText(abandoned, "half a picture");
        // Set back in time, so that the file is plainly an old one when BakeBehind meets it.
        File.SetLastWriteTimeUtc(abandoned, new(2026, 1, 1));
        await store.BakeBehind(first, CancellationToken.None);

        // Rocket has added two files. Shared has none of its own for Later, or there would be six.
        // The abandoned file doesn't end in .png and isn't counted.
        Assert.Equal(4, Directory.GetFiles(cache, "*.png").Length);
        Assert.False(File.Exists(abandoned));
    }

    [Fact]
    public async Task APackagedGamesSpritesLookLikeTheDrawnOnes()
    {
        var catalog = Catalog("folder Sprite/Test/\nRocket icon=rocket size=40\n");
        var shipped = Path.Combine(folder, "shipped");
        await SpriteStore.Ship(catalog, shipped);
        // One sprite gives two files, the full size and the one with ".half." in its name.
        Assert.Equal([".webp", ".webp"], Directory.GetFiles(shipped).Select(Path.GetExtension));

        using var packed = SKBitmap.Decode(Directory.GetFiles(shipped).Single(static file => !file.Contains(".half.")));
        using var drawn = new SpriteStore(catalog, Path.Combine(folder, "cache")).Get("Sprite/Test/Rocket").Read(false);
        using var pixels = drawn.PeekPixels();
        Assert.Equal((drawn.Width, drawn.Height), (packed.Width, packed.Height));
        // Compares the opacity along the diagonal of the 80 pixels. A difference of 2 is allowed,
        // as the packed picture need not match exactly.
        Assert.All(Enumerable.Range(0, 80), at => Assert.InRange(packed.GetPixel(at, at).Alpha - pixels.GetPixelColor(at, at).Alpha, -2, 2));
    }

    [Fact]
    public void WhereNothingCanBeWrittenSpritesComeFromMemory()
    {
        // A file with the name of the cache folder keeps the folder from being made.
        File.WriteAllText(Path.Combine(folder, "cache"), "a file in the folder's place");
        var sprite = new SpriteStore(Catalog("folder Sprite/Test/\nRocket icon=rocket size=40\n"), Path.Combine(folder, "cache")).Get("Sprite/Test/Rocket");

        using var half = sprite.Read(true);

        // The half picture is as wide as the sprite's own size, 40; the full one would be 80.
        Assert.Equal((40, 40), (sprite.Width, half.Width));
    }

    [Fact]
    public void ASpoiltFileOnDiskIsDrawnAnew()
    {
        var catalog = Catalog("folder Sprite/Test/\nRocket icon=rocket size=40\n");
        var cache = Path.Combine(folder, "cache");
        // Read for its effect only: it leaves the files that are spoilt next.
        new SpriteStore(catalog, cache).Get("Sprite/Test/Rocket").Read(false).Dispose();
        foreach (var file in Directory.GetFiles(cache)) File.WriteAllText(file, "no picture");

        var sprite = new SpriteStore(catalog, cache).Get("Sprite/Test/Rocket");

        using var picture = sprite.Read(false);
        // The full picture has its 80 pixels again, so it was drawn and not taken from the spoilt
        // file.
        Assert.Equal((40, 80), (sprite.Width, picture.Width));
    }

    /// <summary>
    /// "*.png" also matches the half size, so the first case cuts both files to half their bytes.
    /// The second empties only the half size and leaves the full one whole.
    /// </summary>
    [Theory]
    [InlineData("*.png", 0.5)]
    [InlineData("*.half.png", 0)]
    public void AFileThatWasCutShortIsNotShown(string files, double shareLeft)
    {
        var catalog = Catalog("folder Sprite/Test/\nRocket icon=rocket size=40\n");
        var cache = Path.Combine(folder, "cache");
        // The pixels of the untouched picture, which also fills the cache.
        var whole = PixelsOf(new SpriteStore(catalog, cache));
        foreach (var file in Directory.GetFiles(cache, files))
        {
            var bytes = File.ReadAllBytes(file);
            File.WriteAllBytes(file, bytes[..(int)(bytes.Length * shareLeft)]);
        }

        // Compared byte by byte, so a picture that is only partly decoded fails too.
        Assert.Equal(whole, PixelsOf(new SpriteStore(catalog, cache)));

        static byte[] PixelsOf(SpriteStore store)
        {
            using var picture = store.Get("Sprite/Test/Rocket").Read(true);
            using var pixels = picture.PeekPixels();
            return pixels.GetPixelSpan().ToArray();
        }
    }

    [Fact]
    public void AMissingSpriteShowsAPlaceholderAndIsLogged()
    {
        List<string> errors = [];
        void Listen(LogLevel level, string text)
        {
            // Log.Written is shared by the whole process, so messages about other sprites are
            // passed over.
            if (level == LogLevel.Error && text.Contains("Sprite/Test/Nobody")) errors.Add(text);
        }
        Log.Written += Listen;

        var sprite = new SpriteStore(Catalog(""), folder).Get("Sprite/Test/Nobody");

        // Taken off again, as the static event would otherwise keep calling into this test.
        Log.Written -= Listen;
        // Exactly one message for one missing sprite.
        Assert.Single(errors);
        Assert.True(sprite.Width > 0);
    }

    private SpriteCatalog Catalog(string text)
    {
        // Always the same file, so a second call in a test would replace the first recipes.
        File.WriteAllText(Path.Combine(folder, "Test.art"), text);
        return new(folder);
    }
}
