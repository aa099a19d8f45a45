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

    // Zeros are not stored, so a stored camera must not be read into the default one.
    [ProtoBeforeDeserialization]
    void ForgetDefaultCamera() => cameraData = new CameraData();

    /// <summary>What stands on the board now, in the file's order.</summary>
    public Dictionary<int, SundryObjectBase> runtimeSundryObjects = [];
    public Dictionary<int, WonderSundry> runtimeWonderObjects = [];

    /// <summary>The model the board belongs to.</summary>
    public EBattleModelType modelType
    {
        get => throw new NotImplementedException();
        set => throw new NotImplementedException();
    }

    public void init()
    {
        initAllSlot();
        initSundries();
    }

    public void initAllSlot() => throw new NotImplementedException();

    public void initSundries() => throw new NotImplementedException();

    public void initPreSlot(SeededRandom? generator) => throw new NotImplementedException();

    public void renewSize() => throw new NotImplementedException();

    public MapGridSlot? getSlot(int x, int y) => throw new NotImplementedException();

    public MapGridSlot? getSlot(MapSlotCoordinate coordinate) => getSlot(coordinate.x, coordinate.y);

    /// <summary>A new list of all slots, by x, then y.</summary>
    public List<MapGridSlot> GetAllSlots() => throw new NotImplementedException();

    public IEnumerator<MapGridSlot> GetEnumerator() => throw new NotImplementedException();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public MapGridSlot? GetNextSlot(MapGridSlot slot, EDirection direction) => throw new NotImplementedException();

    public MapGridSlot? GetPreviousSlot(MapGridSlot slot, EDirection direction) => throw new NotImplementedException();

    public EDirection GetNeighborDirection(MapGridSlot slot, MapGridSlot? other) => throw new NotImplementedException();

    public EDirection GetTargetDirection_WithClockwise(MapGridSlot slot, EDirection sense) => throw new NotImplementedException();

    public MapGridSlot GetMoveNStepsSlot(
        int steps, EDirection startDirection, MapGridSlot startSlot, bool isFaceDirectionSameWithFlyDirection,
        out EDirection direction) => throw new NotImplementedException();

    public MapGridSlot GetMoveNStepsSlot(
        int steps, EDirection startDirection, MapSlotCoordinate start, bool isFaceDirectionSameWithFlyDirection,
        out EDirection direction) => throw new NotImplementedException();

    public MapGridSlot? GetCounterclockwiseSlotByIndex(int index) => throw new NotImplementedException();

    public SundryObjectBase? GetSundryObject(int index) => throw new NotImplementedException();

    public WonderSundry? GetWonderObject(int index) => throw new NotImplementedException();

    public Dictionary<EDirection, MapGridSlot> GetSlotNeighbors(MapGridSlot slot) => throw new NotImplementedException();

    public bool Try_GetMapLengthAndWidth(out int length, out int width, out int shorter) => throw new NotImplementedException();

    public void AddMapSlot_ToMapIndexData(MapGridSlot slot) => throw new NotImplementedException();

    public void RemoveMapSlot_ToMapIndexData(int x, int y) => throw new NotImplementedException();

    /// <summary>A board for simulations: own slots, NPCs and map objects; effects and start points are shared.</summary>
    public FullMapData CopyForAI() => throw new NotImplementedException();

    public ML_StateMapData GetMLState() => throw new NotImplementedException();

    public string GetNPCLog() => throw new NotImplementedException();

    public FullMapData DirectToGeneral() => throw new NotImplementedException();

    public FullMapData AutoGeneral() => throw new NotImplementedException();

    public override string ToString() => $"{xSize}x{ySize}";
}
