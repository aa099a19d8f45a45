namespace ZarnGame;

/// <summary>
/// The slots of one board in slot order, and the track on which they lie. Slots find their neighbours through it, so
/// a copied board needs no links of its own.
/// </summary>
internal sealed class BoardSlots
{
    public static readonly BoardSlots Empty = new([]);

    public readonly BoardTrack Track;
    private readonly MapGridSlot[] m_slots;

    // Set in a copy until all its slots have been copied.
    private BoardSlots? m_original;
    private List<PlayerBase>? m_owners;

    /// <param name="slots">Not yet on a board; where two share a cell the first one counts.</param>
    /// <param name="known">Is used if it belongs to the same slots.</param>
    public BoardSlots(MapGridSlot[] slots, BoardTrack? known = null)
    {
        if (known != null && Arrange(slots, known) is { } arranged)
        {
            m_slots = arranged;
            Track = known;
        }
        else
        {
            m_slots = [.. slots.DistinctBy(static slot => slot.GetCoordinate()).Order(MapGridSlot.SlotOrder)];
            Track = new BoardTrack(Array.ConvertAll(m_slots, static slot => slot.GetCoordinate()));
        }
        for (var place = 0; place < m_slots.Length; place++) m_slots[place].PutOnBoard(this, place);
    }

    /// <returns>The slots in the track's order, or <c>null</c> if they don't fill exactly its cells.</returns>
    private static MapGridSlot[]? Arrange(MapGridSlot[] slots, BoardTrack track)
    {
        if (slots.Length != track.Count) return null;
        var arranged = new MapGridSlot[track.Count];
        foreach (var slot in slots)
        {
            var place = track.PlaceAt(slot.GetCoordinate());
            if (place < 0 || arranged[place] != null) return null;
            arranged[place] = slot;
        }
        return arranged;
    }

    private BoardSlots(BoardSlots original, List<PlayerBase>? owners) =>
        (Track, m_slots, m_original, m_owners) = (original.Track, new MapGridSlot[original.m_slots.Length], original, owners);

    public MapGridSlot[] Slots
    {
        get
        {
            FinishCopy();
            return m_slots;
        }
    }

    /// <summary>A board that copies each slot on first use.</summary>
    /// <param name="owners">The players who own the copied NPCs, by index; <c>null</c> keeps the original owners.</param>
    public BoardSlots CopyLazily(List<PlayerBase>? owners) => new(this, owners);

    /// <summary>Copies the remaining slots, after which the original may change.</summary>
    public void FinishCopy()
    {
        if (m_original == null) return;
        for (var place = 0; place < m_slots.Length; place++) At(place);
        m_original = null;
        m_owners = null;
    }

    public MapGridSlot? At(int place) => place < 0 ? null : m_slots[place] ?? CopySlot(place);

    public MapGridSlot? At(int x, int y) => At(Track.PlaceAt(x, y));

    /// <summary>The slot for reading only; a lazy copy doesn't copy it for that.</summary>
    public MapGridSlot ToRead(int place) => m_slots[place] ?? m_original!.ToRead(place);

    private MapGridSlot CopySlot(int place)
    {
        var slot = m_slots[place] = m_original!.ToRead(place).CopyWithOccupants();
        slot.PutOnBoard(this, place);
        if (m_owners != null && slot.slotNPC is { ownerPlayer: { } owner } npc) npc.ownerPlayer = m_owners[owner.playerIndex];
        return slot;
    }
}
