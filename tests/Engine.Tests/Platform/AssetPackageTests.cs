/*
 * Packs small zip archives in memory and reads them back through AssetPackage. One test asks for
 * assets by name and kind and uses them after the package is closed; the other checks that errors
 * name the package and, where one is concerned, the asset.
 */
using System.IO.Compression;
using Engine;
using SkiaSharp;

public class AssetPackageTests
{
    [Fact]
    public void AssetsAreReadByNameAndKindAndOutliveThePackage()
    {
        using var bitmap = new SKBitmap(3, 2);
        var bytes = Pack(("hero.txt", "Ann"u8.ToArray()), ("hero.png", bitmap.Encode(SKEncodedImageFormat.Png, 100).ToArray()),
            ("beep.sound", "voice a\na: A4:1"u8.ToArray()));
        string? text;
        SKImage? image;
        SoundClip? sound;
        using (var package = AssetPackage.Open("test", bytes))
        {
            text = package.Read<string>("hero");
            image = package.Read<SKImage>("hero");
            sound = package.Read<SoundClip>("beep");
            // The name exists, but not as a sound, which gives null and no exception.
            Assert.Null(package.Read<SoundClip>("hero"));
            Assert.Equal("Ann"u8.ToArray(), package.Read<byte[]>("hero.txt"));
        }
        // The package is closed by now, so the picture must not depend on its stream.
        Assert.Equal(("Ann", 3, 1.08f), (text, image!.Width, sound!.Length));
    }

    [Fact]
    public void DamageIsToldWithPackageAndAsset()
    {
        Assert.StartsWith("test is no asset package", Assert.Throws<FormatException>(() => AssetPackage.Open("test", [1, 2, 3])).Message);

        using var package = AssetPackage.Open("test", Pack(("hero.png", "no picture"u8.ToArray())));
        // The archive itself is sound, so opening succeeds and the damage shows only when the
        // picture is read.
        Assert.Equal("test: hero.png is damaged", Assert.Throws<FormatException>(() => package.Read<SKImage>("hero")).Message);
    }

    private static byte[] Pack(params (string Name, byte[] Bytes)[] assets)
    {
        using var stream = new MemoryStream();
        // The archive writes its directory when it is disposed, so this block must end before the
        // bytes are taken; leaveOpen keeps the stream usable until then.
        using (var archive = new ZipArchive(stream, ZipArchiveMode.Create, leaveOpen: true))
        {
            foreach (var (name, bytes) in assets)
            {
                using var entry = archive.CreateEntry(name).Open();
                entry.Write(bytes);
            }
        }
        return stream.ToArray();
    }
}
