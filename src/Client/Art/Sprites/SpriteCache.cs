using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;
using Engine;
using SkiaSharp;

namespace ZarnGame;

/// <summary>
/// Pictures on disk, named by a hash of what they were drawn from: the recipe, the source of the drawing code, and the
/// art data that recipes refer to.
/// The game also runs where it may not write; it then draws at every start.
/// </summary>
internal sealed class SpriteCache(string folder)
{
    /// <summary>Other versions of the game on this machine share the folder, so their recent pictures stay.</summary>
    private static readonly TimeSpan KeptUnused = TimeSpan.FromDays(1);

    private static readonly string DrawingCode = SourceIndex.Client.HashOf("Art", "Ui/Kit")
        + new SourceIndex(typeof(World).Assembly).HashOf("Text") + typeof(SKImage).Module.ModuleVersionId;

    private static readonly Lazy<string> ArtData = new(HashArtData);

    private readonly ConcurrentDictionary<string, bool> used = new();

    public bool Has(string content) => Find(content) != null;

    public SKImage? Read(string content)
    {
        if (Find(content) is not { } path) return null;
        try
        {
            using var encoded = SKData.Create(path);
            using var lazy = SKImage.FromEncodedData(encoded);
            // Decodes now, on this thread, instead of in the frame that first shows the picture.
            return lazy?.ToRasterImage(true);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    public void Write(string content, SKImage picture)
    {
        var path = PathOf(content);
        var part = $"{path}.{Environment.ProcessId}";
        try
        {
            Directory.CreateDirectory(folder);
            // Little compression: the first start waits for this.
            using (var pixels = picture.PeekPixels())
            using (var encoded = pixels.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, 3)) ?? throw new IOException("no PNG came out"))
            using (var file = File.Create(part))
            {
                encoded.SaveTo(file);
            }
            File.Move(part, path, overwrite: true);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The sprite was not kept on disk: {fault.Message}");
        }
    }

    /// <summary>Deletes the cached pictures that were not requested; call it after all sprites were requested.</summary>
    public void DropUnused()
    {
        if (!Directory.Exists(folder)) return;
        try
        {
            foreach (var file in Directory.EnumerateFiles(folder, "*.png"))
            {
                if (!used.ContainsKey(file) && File.GetLastWriteTimeUtc(file) + KeptUnused < TimeProvider.System.GetUtcNow().UtcDateTime) File.Delete(file);
            }
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"Old sprites were not deleted: {fault.Message}");
        }
    }

    private string? Find(string content)
    {
        var path = PathOf(content);
        if (File.Exists(path)) return path;
        var shipped = ArtFiles.Path(SpriteStore.BakedFolder, Path.GetFileName(path));
        return File.Exists(shipped) ? shipped : null;
    }

    private string PathOf(string content)
    {
        var hash = SHA256.HashData(Encoding.UTF8.GetBytes($"{DrawingCode} {ArtData.Value} {content}"));
        var path = Path.Combine(folder, Convert.ToHexStringLower(hash.AsSpan(0, 16)) + ".png");
        used[path] = true;
        return path;
    }

    /// <summary>Heroes, things of the board, plans of maps and fonts, which recipes only name.</summary>
    private static string HashArtData()
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        string[] folders = [ArtFiles.Path("art", "heroes"), ArtFiles.Path("art", "board"), ArtFiles.Path("maps")];
        foreach (var file in folders.SelectMany(Directory.EnumerateFiles).Order(StringComparer.Ordinal)) hash.AppendData(File.ReadAllBytes(file));
        // The fonts are part of the hash, so that pictures with missing glyphs are drawn again.
        GameFonts.Use();
        foreach (var font in FontLibrary.Current.Files) hash.AppendData(Encoding.UTF8.GetBytes($"{Path.GetFileName(font)} {new FileInfo(font).Length}\n"));
        return Convert.ToHexString(hash.GetHashAndReset().AsSpan(0, 8));
    }
}
