using System.Collections;
using ProtoBuf;

namespace ZarnGame;

/// <summary>A map as it is stored, and the board of one battle model as it is played.</summary>
[ProtoContract(IgnoreListHandling = true)]
public partial class FullMapData : IEnumerable<MapGridSlot>
{
    [ProtoMember(10)] public List<MapGridSlot> originListData = [];
    [ProtoMember(20)] public List<StartPointData> startPoints = [];
    [ProtoMember(30, IsRequired = true)] public CameraData cameraData = new()
    {
        orthographic = true, angX = 36, angY = 315, orthogonalSize = 48,
    };
    [ProtoMember(40)] public Dictionary<int, SundryObjectBase> originSundryData = [];
    [ProtoMember(45)] public List<StartNPCData> originNPCs = [];
    [ProtoMember(50)] public int xSize;
    [ProtoMember(60)] public int ySize;
    [ProtoMember(70)] public Dictionary<string, List<MapSlotEffectBase>> effectByGroup = [];

    // Zeros are not serialised, so a stored camera must not be merged into the default one.
    [ProtoBeforeDeserialization]
    private void ForgetDefaultCamera() => cameraData = null!;

    /// <summary>Throws if the map is incomplete. A file truncated between two fields still deserialises without error.</summary>
    public void Check()
    {
        foreach (var slot in originListData) BoardTrack.CheckCell(slot.GetCoordinate());
        if (cameraData == null || originListData.Exists(slot => slot.x >= xSize || slot.y >= ySize)) throw new InvalidDataException("the file ends too early");
    }

    /// <summary>The objects beside the board in this battle, in file order.</summary>
    public Dictionary<int, SundryObjectBase> runtimeSundryObjects => OwnObjects.All;

    public Dictionary<int, WonderSundry> runtimeWonderObjects => OwnObjects.Wonders;

    private BoardSlots m_board = BoardSlots.Empty;
    private EBattleModelType m_modelType;

    /// <summary>The model the board belongs to.</summary>
    public EBattleModelType modelType
    {
        get => m_modelType;
        set
        {
            m_modelType = value;
            foreach (var slot in m_board.Slots)
            {
                if (slot.slotNPC != null) slot.slotNPC.modelType = value;
                if (slot.building != null) slot.building.modelType = value;
            }
        }
    }

    internal BoardTrack Track => m_board.Track;

    /// <summary>The track of an earlier board of the same map, with the ways that were already searched on it.</summary>
    internal BoardTrack? KnownTrack { get; set; }

    /// <summary>All slots in slot order, without a new list.</summary>
    internal ReadOnlySpan<MapGridSlot> Slots => m_board.Slots;

    public void init()
    {
        initAllSlot();
        initSundries();
    }

    /// <summary>Lays out and links the stored slots, with nothing on them.</summary>
    public void initAllSlot() => m_board = new BoardSlots(
        [.. originListData.Select(static (slot, index) => new MapGridSlot(slot.x, slot.y, slot.slotEffect, index))], KnownTrack);

    public void initSundries()
    {
        runtimeSundryObjects.Clear();
        runtimeWonderObjects.Clear();
        foreach (var (index, stored) in originSundryData)
        {
            var sundry = stored.Clone();
            sundry.init();
            OwnObjects.Place(index, sundry);
        }
    }

    /// <summary>Grows the size to what the stored slots need.</summary>
    public void renewSize()
    {
        foreach (var slot in originListData)
        {
            xSize = Math.Max(xSize, slot.x + 1);
            ySize = Math.Max(ySize, slot.y + 1);
        }
    }

    public MapGridSlot? getSlot(int x, int y) => m_board.At(x, y);

    public MapGridSlot? getSlot(MapSlotCoordinate coordinate) => getSlot(coordinate.x, coordinate.y);

    internal MapGridSlot SlotAt(int place) => m_board.At(place)!;

    /// <summary>The slot for reading only; a lazily copied board doesn't copy it for that.</summary>
    internal MapGridSlot SlotToRead(int place) => m_board.ToRead(place);

    /// <summary>A new list of all slots, by x, then y.</summary>
    public List<MapGridSlot> GetAllSlots() => [.. m_board.Slots];

    public IEnumerator<MapGridSlot> GetEnumerator() => ((IEnumerable<MapGridSlot>)m_board.Slots).GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public MapGridSlot? GetCounterclockwiseSlotByIndex(int index) => m_board.At(Track.PlaceOnRing(index));

    public SundryObjectBase? GetSundryObject(int index) => runtimeSundryObjects.GetValueOrDefault(index);

    public WonderSundry? GetWonderObject(int index) => runtimeWonderObjects.GetValueOrDefault(index);

    public bool Try_GetMapLengthAndWidth(out int length, out int width, out int shorter)
    {
        length = xSize;
        width = ySize;
        shorter = Math.Min(xSize, ySize);
        return xSize >= 1 && ySize > 0;
    }

    /// <summary>Puts a copy of the slot on the board, unless its cell is taken.</summary>
    public void AddMapSlot_ToMapIndexData(MapGridSlot slot)
    {
        if (getSlot(slot.x, slot.y) == null) m_board = new BoardSlots([.. m_board.Slots, new MapGridSlot(slot.x, slot.y, slot.slotEffect, slot.indexOfSlot)]);
    }

    public void RemoveMapSlot_ToMapIndexData(int x, int y)
    {
        if (getSlot(x, y) is { } removed) m_board = new BoardSlots([.. m_board.Slots.Where(slot => slot != removed)]);
    }

    public ML_StateMapData GetMLState() => new()
    {
        slots = [.. m_board.Slots.Select(slot => slot.getMLState())],
        wonders = [.. runtimeWonderObjects.OrderBy(entry => entry.Key).Select(entry => entry.Value.getMLState())],
    };

    /// <summary>The NPCs on the board, for the battle log.</summary>
    public string GetNPCLog() =>
        string.Join('\n', m_board.Slots.Where(slot => slot.slotNPC != null).Select(slot => $"{slot} {slot.slotNPC}"));

    public override string ToString() => $"{xSize}x{ySize}";
}
