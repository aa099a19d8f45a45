using System.Collections.Concurrent;

namespace ZarnGame;

internal enum EWalk
{
    /// <summary>All places ahead within range, the start first.</summary>
    Front,
    /// <summary>The same in every direction but the facing.</summary>
    Rear,
    /// <summary>What lies ahead, then what else lies behind.</summary>
    FrontAndRear,
    /// <summary>The one place at exactly that range ahead; at forks, the last one that the search finds.</summary>
    End,
}

/// <summary>Reachability queries along the links. A battle repeats a few of them very often, so the results are cached.</summary>
internal sealed partial class BoardTrack
{
    private readonly record struct Walk(int Start, EDirection Facing, int Range, EWalk Kind);

    private readonly ConcurrentDictionary<Walk, int[]> m_walks = new();
    private readonly (int place, int steps)[]?[] m_searches;

    /// <summary>The places reachable from the start, each once, in the order first visited.</summary>
    public ReadOnlySpan<int> PlacesOf(EWalk kind, int start, EDirection facing, int range)
    {
        // Any longer walk only repeats earlier steps.
        range = Math.Clamp(range, 0, m_neighbors.Length);
        return m_walks.GetOrAdd(new Walk(start, facing, range, kind), static (walk, track) => new Walker(track, walk).Go(), this);
    }

    /// <summary>Every place that links lead to, nearest first, with its number of steps from the start.</summary>
    public ReadOnlySpan<(int place, int steps)> Search(int start) => m_searches[start] ??= SearchFrom(start);

    private (int place, int steps)[] SearchFrom(int start)
    {
        var found = new List<(int place, int steps)> { (start, 0) };
        var met = new HashSet<int> { start };
        for (var i = 0; i < found.Count; i++)
            foreach (var direction in Compass)
                if (Neighbor(found[i].place, direction) is >= 0 and var next && met.Add(next)) found.Add((next, found[i].steps + 1));
        return [.. found];
    }

    /// <summary>Computes one walk, depth first, never stepping straight back.</summary>
    private sealed class Walker(BoardTrack track, Walk walk)
    {
        private readonly List<int> m_met = [walk.Start];

        // Everything that a finished branch reaches is listed, so the same way with no more steps left is skipped.
        // Without this, each fork would double the work.
        private readonly Dictionary<(int place, EDirection direction), int> m_finished = [];
        private readonly Dictionary<(int place, EDirection direction), int> m_tooFar = [];

        public int[] Go()
        {
            if (walk.Kind == EWalk.End) return EndOf(walk.Start, walk.Facing, walk.Range) is >= 0 and var end ? [end] : [];
            if (walk.Kind != EWalk.Rear) Follow(walk.Start, walk.Facing, walk.Range);
            if (walk.Kind != EWalk.Front)
                foreach (var direction in Compass)
                    if (direction != walk.Facing) Follow(walk.Start, direction, walk.Range);
            return [.. m_met];
        }

        private void Follow(int place, EDirection direction, int steps)
        {
            if (steps == 0 || m_finished.GetValueOrDefault((place, direction)) >= steps) return;
            var next = track.Neighbor(place, direction);
            if (next < 0) return;
            if (!m_met.Contains(next)) m_met.Add(next);
            var back = direction.GetOppositeDirection();
            foreach (var onward in Compass)
                if (onward != back) Follow(next, onward, steps - 1);
            m_finished[(place, direction)] = Math.Max(steps, m_finished.GetValueOrDefault((place, direction)));
        }

        private int EndOf(int place, EDirection direction, int steps)
        {
            if (steps == 0) return place;
            var next = track.Neighbor(place, direction);
            if (next < 0 || steps >= m_tooFar.GetValueOrDefault((place, direction), int.MaxValue)) return None;
            if (steps == 1) return next;
            var back = direction.GetOppositeDirection();
            for (var i = Compass.Length - 1; i >= 0; i--)
                if (Compass[i] != back && EndOf(next, Compass[i], steps - 1) is >= 0 and var end) return end;
            m_tooFar[(place, direction)] = steps;
            return None;
        }
    }
}
