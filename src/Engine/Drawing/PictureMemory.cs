using SkiaSharp;

namespace Engine;

/// <summary>Knows which <see cref="StoredTexture"/>s are in memory, and gives up those that were not shown for the longest time.</summary>
public sealed class PictureMemory
{
    /// <summary>Pictures shown within so many drawings stay, however much memory they take.</summary>
    private const int Kept = 60;

    private readonly Lock gate = new();
    private readonly HashSet<StoredTexture> held = new(ReferenceEqualityComparer.Instance);
    private long bytes;

    /// <summary>All worlds of the program show the same pictures.</summary>
    public static PictureMemory Shared { get; } = new();

    /// <summary>Counts the calls of <see cref="Trim"/>.</summary>
    public long Drawing { get; private set; }

    /// <summary>How much they take.</summary>
    public long Bytes => Interlocked.Read(ref bytes);

    internal SKImage Hold(StoredTexture owner, SKImage picture)
    {
        lock (gate) held.Add(owner);
        Interlocked.Add(ref bytes, 4L * picture.Width * picture.Height);
        return picture;
    }

    /// <summary>To be called between drawings, while no other thread draws.</summary>
    /// <param name="most">Bytes that may be kept.</param>
    public void Trim(long most)
    {
        Drawing++;
        if (Bytes <= most) return;
        lock (gate)
        {
            // A little more than needed, so that the next picture doesn't start it again.
            foreach (var texture in held.Where(texture => Drawing - texture.Used > Kept).OrderBy(static texture => texture.Used).ToList())
            {
                if (Bytes <= most * 3 / 4) return;
                Interlocked.Add(ref bytes, -texture.Bytes);
                if (texture.GiveUp()) held.Remove(texture);
            }
        }
    }
}
