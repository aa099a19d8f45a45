using ProtoBuf;

namespace ZarnGame;

/// <summary>One slot of the board.</summary>
[ProtoContract]
public partial class MapGridSlot
{
    [ProtoMember(10)] public int x;
    [ProtoMember(20)] public int y;
    /// <summary>The stored effect; rules read <see cref="SlotEffect"/>.</summary>
    [ProtoMember(30)] public MapSlotEffectBase? slotEffect;

    /// <summary>The slot's position in the list in which its map is stored.</summary>
    public int indexOfSlot;
    public NPCBase? slotNPC;
    public BuildingBase? building;

    private BoardSlots? m_board;
    private int m_place;

    public MapGridSlot() { }

    public MapGridSlot(int x, int y, MapSlotEffectBase? slotEffect, int indexOfSlot)
    {
        this.x = x;
        this.y = y;
        this.slotEffect = slotEffect;
        this.indexOfSlot = indexOfSlot;
    }

    /// <summary>The effect that counts: a pre-effect's drawn one, else the stored one.</summary>
    public MapSlotEffectBase? SlotEffect => slotEffect is MapSlotEffect_PreEffect preEffect ? preEffect.realEffect : slotEffect;

    /// <summary>Whoever stops there gets a card.</summary>
    public bool GivesCard => SlotEffect is MapSlotEffect_GainCardBase or MapSlotEffect_GainRandomCardSetBase;

    public bool AllowsCards => SlotEffect?.IsCardUsableOnSlot() ?? true;

    /// <summary>In the order Down, Left, Right, Up.</summary>
    public SlotNeighbors neighborSlot => new(m_board, m_place);

    /// <summary>The previous slot on the ring, or <c>null</c> for a slot off the ring.</summary>
    public MapGridSlot? clockwiseSlot => m_board?.At(m_board.Track.AlongRing(m_place, -1));

    public MapGridSlot? counterClockwiseSlot => m_board?.At(m_board.Track.AlongRing(m_place, 1));

    /// <summary>The slot's number on the ring, or -1 off it.</summary>
    public int counterClockwiseIndex => m_board?.Track.RingIndex(m_place) ?? -1;

    public MapSlotCoordinate GetCoordinate() => new(x, y);

    /// <summary>The right-hand side of the facing when the track goes on there, else the facing itself.</summary>
    public EDirection GetRightHandSideDirection(EDirection facing)
    {
        var rightHand = facing.GetRightHandSideDirection();
        return neighborSlot.ContainsKey(rightHand) ? rightHand : facing;
    }

    /// <summary>The first direction with a neighbour, leaving one out.</summary>
    public EDirection FirstDirectionExcept(EDirection excluded, EDirection otherwise = EDirection.Middle)
    {
        foreach (var direction in BoardTrack.Compass)
            if (direction != excluded && neighborSlot.ContainsKey(direction)) return direction;
        return otherwise;
    }

    public static readonly IComparer<MapGridSlot> SlotOrder = Comparer<MapGridSlot>.Create(CompareSlot);

    public static int CompareSlot(MapGridSlot a, MapGridSlot b) => a.x != b.x ? a.x.CompareTo(b.x) : a.y.CompareTo(b.y);

    public ML_StateMapSlot getMLState() =>
        new() { x = x, y = y, slotEffect = SlotEffect, slotNPC = slotNPC, indexOfSlot = indexOfSlot };

    public override string ToString() => $"({x},{y})";

    /// <summary>Attaches the slot to a board, which supplies its neighbours.</summary>
    internal void PutOnBoard(BoardSlots board, int place)
    {
        m_board = board;
        m_place = place;
    }

    /// <summary>The slot for another board, with its own NPC and building and the same effect.</summary>
    internal MapGridSlot CopyWithOccupants() => new(x, y, slotEffect, indexOfSlot)
    {
        slotNPC = slotNPC?.Clone(),
        building = (BuildingBase?)building?.Clone(),
    };
}
