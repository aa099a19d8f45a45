/*
 * Presents the slots around one place as a read-only dictionary, without storing them: every
 * lookup asks the board's track for the neighbouring place and then the board for its slot. Tests
 * for presence use the track alone, whereas fetching a slot through the indexer, TryGetValue or
 * enumeration makes a lazily copied board copy it. The struct holds only a board and a place, so
 * it is cheap to create and shows the board as it is when asked.
 */
using System.Collections;
using System.Diagnostics.CodeAnalysis;

namespace ZarnGame;

/// <summary>The neighbours of a slot by direction, always in the order Down, Left, Right, Up.</summary>
public readonly struct SlotNeighbors : IReadOnlyDictionary<EDirection, MapGridSlot>
{
    /// <summary>
    /// Null for a slot that isn't on a board, and in a default struct; there are then no
    /// neighbours.
    /// </summary>
    private readonly BoardSlots? m_board;
    private readonly int m_place;

    internal SlotNeighbors(BoardSlots? board, int place) => (m_board, m_place) = (board, place);

    /// <summary>
    /// Counts through the track, so no slot gets copied for it.
    /// </summary>
    public int Count
    {
        get
        {
            var count = 0;
            foreach (var direction in BoardTrack.Compass)
                if (ContainsKey(direction)) count++;
            return count;
        }
    }

    public MapGridSlot this[EDirection direction] =>
        TryGetValue(direction, out var slot) ? slot : throw new KeyNotFoundException($"No neighbour {direction}");

    public IEnumerable<EDirection> Keys => BoardTrack.Compass.Where(ContainsKey);

    /// <summary>
    /// Runs through the enumerator, so unlike Keys it makes a lazy board copy the neighbours.
    /// </summary>
    public IEnumerable<MapGridSlot> Values => this.Select(neighbor => neighbor.Value);

    /// <summary>
    /// Without a board the left side is null, and null &gt;= 0 is false; a missing neighbour is -1
    /// and fails too.
    /// </summary>
    public bool ContainsKey(EDirection direction) => m_board?.Track.Neighbor(m_place, direction) >= 0;

    /// <summary>The neighbour for reading only; a lazily copied board doesn't copy it for that.</summary>
    internal MapGridSlot? ToRead(EDirection direction) => ContainsKey(direction) ? m_board!.ToRead(m_board.Track.Neighbor(m_place, direction)) : null;

    public bool TryGetValue(EDirection direction, [MaybeNullWhen(false)] out MapGridSlot slot)
    {
        // A missing neighbour gives place -1, for which At returns null, so no separate test is
        // needed.
        slot = m_board?.At(m_board.Track.Neighbor(m_place, direction));
        return slot != null;
    }

    /// <summary>
    /// Returns the struct itself, so a foreach over SlotNeighbors needs no allocation; the
    /// interface versions below box it.
    /// </summary>
    public Enumerator GetEnumerator() => new(this);

    IEnumerator<KeyValuePair<EDirection, MapGridSlot>> IEnumerable<KeyValuePair<EDirection, MapGridSlot>>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public struct Enumerator(SlotNeighbors neighbors) : IEnumerator<KeyValuePair<EDirection, MapGridSlot>>
    {
        /// <summary>
        /// Index in the compass of the direction to try next, not the number of neighbours found.
        /// </summary>
        private int m_next;

        public KeyValuePair<EDirection, MapGridSlot> Current { get; private set; }

        readonly object IEnumerator.Current => Current;

        public bool MoveNext()
        {
            // Skips directions without a neighbour: with slots only to the left and up, two calls
            // return true and the third false.
            while (m_next < BoardTrack.Compass.Length)
            {
                var direction = BoardTrack.Compass[m_next++];
                if (!neighbors.TryGetValue(direction, out var slot)) continue;
                Current = new(direction, slot);
                return true;
            }
            return false;
        }

        public void Reset() => m_next = 0;

        public readonly void Dispose() { }
    }
}
