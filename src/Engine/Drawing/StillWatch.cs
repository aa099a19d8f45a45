using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Tells which visuals keep still. One counts so after some frames without a change; one that changes soon after
/// waits longer the next time, so that a counter does not cost its neighbours their common picture again and again.
/// </summary>
internal sealed class StillWatch
{
    private const int ShortestPatience = 4;
    private const int LongRest = 240;
    private const int Forgotten = 600;

    private readonly Dictionary<Visual, Entry> entries = new(ReferenceEqualityComparer.Instance);

    /// <param name="key">Stands for how the visual looks in this frame.</param>
    public bool IsStill(Visual visual, ulong key, long frame)
    {
        ref var entry = ref CollectionsMarshal.GetValueRefOrAddDefault(entries, visual, out var exists);
        if (exists && entry.Key == key)
        {
            entry.Seen = frame;
            return frame - entry.Since >= entry.Patience;
        }
        var rest = frame - entry.Since;
        if (!exists || rest > LongRest) entry.Patience = ShortestPatience;
        else if (rest >= entry.Patience) entry.Patience = Math.Min(entry.Patience * 2, LongRest);
        entry.Key = key;
        entry.Since = entry.Seen = frame;
        return false;
    }

    /// <summary>Lets go of what has not been seen for long.</summary>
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
        public ulong Key;
        public long Since;
        public long Seen;
        public int Patience;
    }
}
