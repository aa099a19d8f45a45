using System.Collections.Concurrent;
using System.Diagnostics;
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>Keeps the pictures of pieces that are slow to draw on disk, beside the sprites, so that later starts only read them.</summary>
internal sealed class KitPictureCache
{
    /// <summary>A large piece in a window that is being resized has a new picture in every frame.</summary>
    private const int MostWritten = 300;

    private static readonly TimeSpan Slow = TimeSpan.FromMilliseconds(6);

    private readonly SpriteCache files = new(SpriteStore.DefaultCacheFolder);
    private readonly ConcurrentDictionary<Type, string> codeHashes = new();
    private int written;

    /// <param name="description">What the piece was made from. A piece's own text leaves out the contents of lists.</param>
    public SKImage ReadOrDraw(KitPiece piece, string description, Func<SKImage> draw)
    {
        var source = $"{description} {piece} {codeHashes.GetOrAdd(piece.GetType(), CodeHashOf)}";
        if (files.Read(source) is { } kept) return kept;
        var start = Stopwatch.GetTimestamp();
        var picture = draw();
        if (Stopwatch.GetElapsedTime(start) > Slow && Interlocked.Increment(ref written) <= MostWritten) Task.Run(() => files.Write(source, picture));
        return picture;
    }

    private static string CodeHashOf(Type type) => type.DeclaringType is { } outer ? CodeHashOf(outer) : SourceIndex.HashBeside(type);
}
