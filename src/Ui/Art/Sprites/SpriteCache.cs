using System.Buffers.Binary;
using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;
using Engine;
using Files;
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>
/// Pictures on disk, named by a hash of what they were drawn from: the recipe, the source of the drawing code, and the
/// art data that recipes refer to.
/// The game also runs where it may not write; it then draws at every start, and keeps the files in memory.
/// </summary>
internal sealed class SpriteCache(string folder)
{
    private const string End = ".png";
    private const string HalfEnd = ".half.png";

    /// <summary>Of the pictures that a packaged game brings along. They take longer to write and to read, but a quarter of the space.</summary>
    private const string PackedEnd = ".webp";

    /// <summary>A file is written within milliseconds. An older part of one is left from a game that was stopped meanwhile.</summary>
    private static readonly TimeSpan KeptUnfinished = TimeSpan.FromMinutes(1);

    /// <summary>Other versions of the game on this machine share the folder, so their recent pictures stay.</summary>
    private static readonly TimeSpan KeptUnused = TimeSpan.FromDays(1);

    private static ReadOnlySpan<byte> PngStart => [0x89, (byte)'P', (byte)'N', (byte)'G'];

    /// <summary>The last chunk of every PNG file.</summary>
    private static ReadOnlySpan<byte> PngEnd => [0, 0, 0, 0, (byte)'I', (byte)'E', (byte)'N', (byte)'D', 0xAE, 0x42, 0x60, 0x82];

    // A packaged game has another build of SkiaSharp, without what nobody calls, but must find the pictures that were drawn with the whole one.
    private static readonly string DrawingCode = new SourceIndex(typeof(SpriteCache).Assembly).HashOf("Art", "Kit")
        + new SourceIndex(typeof(World).Assembly).HashOf("Text") + typeof(SKImage).Assembly.GetName().Version;

    private static readonly Lazy<string> ArtData = new(HashArtData);

    private readonly ConcurrentDictionary<string, bool> used = new();
    private readonly ConcurrentDictionary<string, SKData> unwritten = new();

    public bool Has(string content) => Find(content) != null;

    /// <summary>The size of a picture, without decoding it.</summary>
    public SKSizeI? SizeOf(string content)
    {
        if (Find(content) is not { } path) return null;
        try
        {
            if (IsPacked(path))
            {
                using var packed = SKCodec.Create(path);
                return packed?.Info.Size;
            }
            using var file = File.OpenHandle(path);
            Span<byte> start = stackalloc byte[24];
            return RandomAccess.Read(file, start, 0) == start.Length && start.StartsWith(PngStart)
                ? new(BinaryPrimitives.ReadInt32BigEndian(start[16..]), BinaryPrimitives.ReadInt32BigEndian(start[20..]))
                : null;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    /// <summary>Writes a folder's pictures anew for a packaged game.</summary>
    public static void Pack(string folder) => Parallel.ForEach(Directory.GetFiles(folder, "*" + End), static file =>
    {
        using var picture = SKBitmap.Decode(file);
        using var pixels = picture.PeekPixels();
        using var packed = pixels.Encode(new SKWebpEncoderOptions(SKWebpEncoderCompression.Lossy, 90));
        using var target = File.Create(Path.ChangeExtension(file, PackedEnd));
        packed!.SaveTo(target);
        File.Delete(file);
    });

    /// <param name="isHalf">Its copy of half the size.</param>
    public SKImage? Read(string content, bool isHalf = false)
    {
        if (isHalf && ReadFile(content, HalfEnd) is { } half) return half;
        var whole = ReadFile(content, End);
        if (!isHalf || whole is null) return whole;
        using (whole) return PictureFile.Halve(whole);
    }

    /// <param name="withHalf">Also writes a copy of half the size, which is quicker to read where it is enough.</param>
    public void Write(string content, SKImage picture, bool withHalf = false)
    {
        if (withHalf)
        {
            using var half = PictureFile.Halve(picture);
            // First, because the whole picture's file tells that both are there.
            WriteFile(content, HalfEnd, half);
        }
        WriteFile(content, End, picture);
    }

    /// <summary>Deletes the cached pictures that were not requested; call it after all sprites were requested.</summary>
    public void DropUnused()
    {
        if (!Directory.Exists(folder)) return;
        try
        {
            foreach (var file in Directory.EnumerateFiles(folder, "*.png*"))
            {
                var name = Path.GetFileName(file);
                var isWhole = name.EndsWith(End, StringComparison.Ordinal);
                if (isWhole && used.ContainsKey(name[..name.IndexOf('.')])) continue;
                if (File.GetLastWriteTimeUtc(file) + (isWhole ? KeptUnused : KeptUnfinished) < TimeProvider.System.GetUtcNow().UtcDateTime) File.Delete(file);
            }
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"Old sprites were not deleted: {fault.Message}");
        }
    }

    private SKImage? ReadFile(string content, string end)
    {
        var path = Find(content, end);
        if (path is null && !unwritten.ContainsKey(NameOf(content) + end)) return null;
        try
        {
            using var onDisk = path is null ? null : SKData.Create(path);
            var encoded = path is null ? unwritten[NameOf(content) + end] : onDisk;
            // A power cut can leave an empty file, or the beginning of one.
            if (encoded is null || !(path is not null && IsPacked(path)) && !encoded.AsSpan().EndsWith(PngEnd)) return null;
            using var lazy = SKImage.FromEncodedData(encoded);
            // Decodes now, on this thread, instead of in the frame that first shows the picture.
            return lazy?.ToRasterImage(true);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    private void WriteFile(string content, string end, SKImage picture)
    {
        var name = NameOf(content) + end;
        var path = Path.Combine(folder, name);
        // Little compression: the first start waits for this.
        using var pixels = picture.PeekPixels();
        var encoded = pixels.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, 3));
        if (encoded is null) return;
        try
        {
            Directory.CreateDirectory(folder);
            SafeFile.Write(path, encoded.SaveTo);
            encoded.Dispose();
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            unwritten[name] = encoded;
            Log.Warning($"The sprite was not kept on disk: {fault.Message}");
        }
    }

    private string? Find(string content, string end = End)
    {
        var name = NameOf(content) + end;
        var path = Path.Combine(folder, name);
        if (File.Exists(path)) return path;
        var shipped = ArtFiles.Path(SpriteStore.BakedFolder, Path.ChangeExtension(name, PackedEnd));
        return File.Exists(shipped) ? shipped : null;
    }

    private static bool IsPacked(string path) => path.EndsWith(PackedEnd, StringComparison.Ordinal);

    private string NameOf(string content)
    {
        var hash = SHA256.HashData(Encoding.UTF8.GetBytes($"{DrawingCode} {ArtData.Value} {content}"));
        var name = Convert.ToHexStringLower(hash.AsSpan(0, 16));
        used[name] = true;
        return name;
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
