using System.ComponentModel;

namespace ZarnGame;

/// <summary>
/// The positions and links of one map's slots, without their contents. It is immutable, so all models of a battle and their copies share it and its
/// caches. A slot's place is its index in slot order: by x, then y.
/// </summary>
[ImmutableObject(true)]
internal sealed partial class BoardTrack
{
    private const int None = -1;

    /// <summary>Far beyond any real map; keeps a damaged file from asking for all memory.</summary>
    private const int MaxSide = 1000;

    /// <summary>Neighbours always come in this order.</summary>
    public static readonly EDirection[] Compass = [EDirection.Down, EDirection.Left, EDirection.Right, EDirection.Up];

    private readonly MapSlotCoordinate[] m_coordinates;
    private readonly int m_height;
    private readonly int[] m_placeOfCell;
    private readonly int[] m_neighbors;
    private readonly int[] m_ring;
    private readonly int[] m_ringIndex;

    /// <param name="coordinates">Without repetition, in slot order.</param>
    public BoardTrack(MapSlotCoordinate[] coordinates)
    {
        m_coordinates = coordinates;
        Array.ForEach(coordinates, CheckCell);
        m_height = coordinates.Length == 0 ? 0 : coordinates.Max(c => c.y) + 1;
        m_placeOfCell = new int[coordinates.Length == 0 ? 0 : (coordinates[^1].x + 1) * m_height];
        Array.Fill(m_placeOfCell, None);
        for (var place = 0; place < Count; place++) m_placeOfCell[coordinates[place].x * m_height + coordinates[place].y] = place;

        m_neighbors = [.. from cell in coordinates from direction in Compass select PlaceAt(direction.From(cell))];
        m_ring = WalkRing();
        m_ringIndex = new int[Count];
        Array.Fill(m_ringIndex, None);
        for (var i = 0; i < m_ring.Length; i++) m_ringIndex[m_ring[i]] = i;
        m_searches = new (int, int)[Count][];
    }

    /// <summary>Throws for a cell that no board can have.</summary>
    public static void CheckCell(MapSlotCoordinate cell)
    {
        if (cell.x is < 0 or >= MaxSide || cell.y is < 0 or >= MaxSide) throw new InvalidDataException($"no board reaches to slot ({cell.x},{cell.y})");
    }

    public int Count => m_coordinates.Length;

    public MapSlotCoordinate CellOf(int place) => m_coordinates[place];

    /// <summary>The place of the slot at that cell, or -1.</summary>
    public int PlaceAt(int x, int y)
    {
        if ((uint)y >= (uint)m_height || x < 0) return None;
        var cell = x * m_height + y;
        return (uint)cell < (uint)m_placeOfCell.Length ? m_placeOfCell[cell] : None;
    }

    public int PlaceAt(MapSlotCoordinate cell) => PlaceAt(cell.x, cell.y);

    /// <summary>The place next to this one in a compass direction, or -1.</summary>
    public int Neighbor(int place, EDirection direction) => direction switch
    {
        EDirection.Down => m_neighbors[4 * place],
        EDirection.Left => m_neighbors[4 * place + 1],
        EDirection.Right => m_neighbors[4 * place + 2],
        EDirection.Up => m_neighbors[4 * place + 3],
        _ => None,
    };

    /// <summary>The place's number on the ring that players follow, counterclockwise; -1 off the ring.</summary>
    public int RingIndex(int place) => m_ringIndex[place];

    public int PlaceOnRing(int ringIndex) => (uint)ringIndex < (uint)m_ring.Length ? m_ring[ringIndex] : None;

    /// <summary>The place so many steps counterclockwise along the ring, or -1 for a place off it.</summary>
    public int AlongRing(int place, int steps)
    {
        var index = m_ringIndex[place];
        return index < 0 ? None : m_ring[(index + steps + m_ring.Length) % m_ring.Length];
    }

    /// <summary>Follows the right-hand edge of the track from the first slot until it is there again.</summary>
    private int[] WalkRing()
    {
        if (Count == 0) return [];
        var met = new List<int>();
        var place = 0;
        var heading = Neighbor(0, EDirection.Right) >= 0 ? EDirection.Right : EDirection.Up;
        do
        {
            if (!met.Contains(place)) met.Add(place);
            var rightHand = heading.GetRightHandSideDirection();
            EDirection[] choices = [rightHand, heading, rightHand.GetOppositeDirection(), heading.GetOppositeDirection()];
            heading = choices.FirstOrDefault(d => Neighbor(place, d) >= 0, EDirection.Middle);
            if (heading == EDirection.Middle) break;
            place = Neighbor(place, heading);
        }
        while (place != 0);
        return [.. met];
    }
}
