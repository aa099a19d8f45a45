using System.IO.Compression;
using System.Text;
using SkiaSharp;

namespace Engine;

/// <summary>
/// A ZIP archive of assets, read by name and type; the type decides the file extension. Loaded assets stay valid after the package is closed.
/// </summary>
public sealed class AssetPackage : IDisposable
{
    /// <summary>An entry that claims to be larger is treated as damaged or malicious.</summary>
    private const long LargestAsset = 256 << 20;

    private static readonly Dictionary<Type, string[]> Endings = new()
    {
        [typeof(byte[])] = [".bytes"],
        [typeof(string)] = [".txt", ".json", ".xml", ".csv"],
        [typeof(SKImage)] = [".png", ".webp", ".jpg"],
        [typeof(SoundClip)] = [".sound", ".wav"],
    };

    private readonly string name;
    private readonly ZipArchive archive;
    private readonly Dictionary<string, ZipArchiveEntry> entries = [];

    private AssetPackage(string name, Stream from)
    {
        this.name = name;
        try
        {
            archive = new ZipArchive(from, ZipArchiveMode.Read);
            foreach (var entry in archive.Entries) entries[entry.FullName] = entry;
        }
        catch (InvalidDataException fault)
        {
            from.Dispose();
            throw new FormatException($"{name} is no asset package: {fault.Message}");
        }
    }

    public IReadOnlyCollection<string> Names => entries.Keys;

    /// <exception cref="FormatException">The file is no package.</exception>
    public static AssetPackage Open(string file) => new(file, File.OpenRead(file));

    /// <exception cref="FormatException">The bytes are no package.</exception>
    public static AssetPackage Open(string name, byte[] bytes) => new(name, new MemoryStream(bytes, writable: false));

    /// <summary>
    /// Reads a byte array, string, <c>SKImage</c> or <see cref="SoundClip"/>; <c>null</c> if there is no such asset. A full file name works for every
    /// type.
    /// </summary>
    /// <exception cref="FormatException">The asset is damaged.</exception>
    public T? Read<T>(string asset) where T : class
    {
        if (FindEntry(asset, typeof(T)) is not { } entry) return null;
        var bytes = ReadBytes(entry);
        object? read =
            typeof(T) == typeof(byte[]) ? bytes
            : typeof(T) == typeof(string) ? Encoding.UTF8.GetString(bytes)
            : typeof(T) == typeof(SKImage) ? SKImage.FromEncodedData(bytes)
            : entry.Name.EndsWith(".wav", StringComparison.Ordinal) ? SoundClip.FromWave(entry.FullName, bytes)
            : SoundClip.FromText(entry.FullName, Encoding.UTF8.GetString(bytes));
        return (T)(read ?? throw new FormatException($"{name}: {entry.FullName} is damaged"));
    }

    public void Dispose() => archive.Dispose();

    private ZipArchiveEntry? FindEntry(string asset, Type kind)
    {
        if (!Endings.TryGetValue(kind, out var endings)) throw new ArgumentException($"A package holds no {kind.Name}");
        if (entries.TryGetValue(asset, out var exact)) return exact;
        foreach (var ending in endings)
        {
            if (entries.TryGetValue(asset + ending, out var entry)) return entry;
        }
        return null;
    }

    private byte[] ReadBytes(ZipArchiveEntry entry)
    {
        if (entry.Length > LargestAsset) throw new FormatException($"{name}: {entry.FullName} is too large");
        try
        {
            // Verify the length declared by the archive against the bytes actually read.
            var bytes = new byte[entry.Length];
            using var stream = entry.Open();
            stream.ReadExactly(bytes);
            return bytes;
        }
        catch (Exception fault) when (fault is InvalidDataException or EndOfStreamException)
        {
            throw new FormatException($"{name}: {entry.FullName} is damaged");
        }
    }
}
