namespace ZarnGame;

/// <summary>
/// The slots of one board in slot order, and the track on which they lie. Slots find their neighbours through it, so
/// a copied board needs no links of its own.
/// </summary>
internal sealed class BoardSlots
{
    public static readonly BoardSlots Empty = new([]);

    public readonly BoardTrack Track;
    public readonly MapGridSlot[] Slots;

    /// <param name="slots">Not yet on a board; where two share a cell the first one counts.</param>
    public BoardSlots(IEnumerable<MapGridSlot> slots)
    {
        Slots = [.. slots.DistinctBy(slot => slot.GetCoordinate()).Order(MapGridSlot.SlotOrder)];
        Track = new BoardTrack([.. Slots.Select(slot => slot.GetCoordinate())]);
        for (int place = 0; place < Slots.Length; place++) Slots[place].PutOnBoard(this, place);
    }

    private BoardSlots(BoardSlots source)
    {
        Track = source.Track;
        Slots = new MapGridSlot[source.Slots.Length];
        for (int place = 0; place < Slots.Length; place++)
        {
            Slots[place] = source.Slots[place].CopyWithOccupants();
            Slots[place].PutOnBoard(this, place);
        }
    }

    public BoardSlots Copy() => new(this);

    public MapGridSlot? At(int place) => place < 0 ? null : Slots[place];

    public MapGridSlot? At(int x, int y) => At(Track.PlaceAt(x, y));
}
