using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine;

/// <summary>How stable a visual is, and so whether caching it pays.</summary>
internal enum Calm
{
    /// <summary>Its look changes, so no picture of it is worth keeping.</summary>
    None,

    /// <summary>Only its place changes: a picture can move with it.</summary>
    Moving,

    /// <summary>Only its place changes, but it passes under a clip that stays behind.</summary>
    Scrolling,

    /// <summary>Neither look nor place changes.</summary>
    Still,
}

/// <summary>
/// Detects visuals that have been unchanged for some frames. One that changes again soon must wait longer the next time, so that a ticking counter
/// doesn't keep invalidating the picture it shares with its neighbours.
/// </summary>
internal sealed class StillWatch
{
    private const int ShortestPatience = 4;
    private const int LongRest = 240;
    private const int Forgotten = 600;

    private readonly Dictionary<Visual, Entry> entries = new(ReferenceEqualityComparer.Instance);

    /// <param name="content">A hash of what the visual shows.</param>
    /// <param name="key">A hash of what it shows and where.</param>
    /// <param name="before">Its plane in the last frame.</param>
    public Calm Judge(Visual visual, ulong content, ulong key, in SKMatrix plane, long frame, out SKMatrix before)
    {
        ref var entry = ref CollectionsMarshal.GetValueRefOrAddDefault(entries, visual, out var exists);
        before = exists ? entry.Plane : plane;
        if (!exists || entry.Content != content) entry.ContentSince = frame;
        if (!exists || entry.Key != key)
        {
            var rest = frame - entry.Since;
            if (!exists || rest > LongRest) entry.Patience = ShortestPatience;
            else if (rest >= entry.Patience) entry.Patience = Math.Min(entry.Patience * 2, LongRest);
            entry.HasMoved = exists && entry.Content == content;
            entry.Since = frame;
        }
        entry.Content = content;
        entry.Key = key;
        entry.Plane = plane;
        entry.Seen = frame;
        if (frame - entry.Since >= entry.Patience) return Calm.Still;
        var movesOn = entry.HasMoved && frame - entry.Since <= 2;
        return movesOn && frame - entry.ContentSince >= 2 ? Calm.Moving : Calm.None;
    }

    /// <summary>Drops entries that have not been seen for a long time.</summary>
    public void Forget(long frame)
    {
        if (frame % Forgotten != 0) return;
        foreach (var (visual, entry) in entries)
        {
            if (visual.Destroyed || frame - entry.Seen > Forgotten) entries.Remove(visual);
        }
    }

    private struct Entry
    {
        public ulong Content;
        public long ContentSince;
        public ulong Key;
        public long Since;
        public long Seen;
        public int Patience;
        public bool HasMoved;
        public SKMatrix Plane;
    }
}
