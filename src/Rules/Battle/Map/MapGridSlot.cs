using ProtoBuf;

namespace ZarnGame;

/// <summary>One slot of the board. Its hooks return the actions of what lies and stands on it; they change nothing.</summary>
[ProtoContract]
public class MapGridSlot
{
    [ProtoMember(10)] public int x;
    [ProtoMember(20)] public int y;
    /// <summary>The stored effect; rules read <see cref="SlotEffect"/>.</summary>
    [ProtoMember(30)] public MapSlotEffectBase? slotEffect;

    public int indexOfSlot;
    /// <summary>Filled in the order Down, Left, Right, Up.</summary>
    public readonly Dictionary<EDirection, MapGridSlot> neighborSlot = [];
    public MapGridSlot? clockwiseSlot;
    public MapGridSlot? counterClockwiseSlot;
    public int counterClockwiseIndex = -1;
    public NPCBase? slotNPC;
    public BuildingBase? building;

    public MapGridSlot() { }

    public MapGridSlot(int x, int y, MapSlotEffectBase? slotEffect, int indexOfSlot)
    {
        this.x = x;
        this.y = y;
        this.slotEffect = slotEffect;
        this.indexOfSlot = indexOfSlot;
    }

    /// <summary>The effect that counts: a pre-effect's drawn one, else the stored one.</summary>
    public MapSlotEffectBase? SlotEffect => throw new NotImplementedException();

    public MapSlotCoordinate GetCoordinate() => new(x, y);

    public List<PlayerBase> GetPlayersOnSlot(BattleModel model) => throw new NotImplementedException();

    public PlayerBase? GetPlayerOnSlot(BattleModel model) => throw new NotImplementedException();

    public EDirection GetRightHandSideDirection(EDirection facing) => throw new NotImplementedException();

    public static int CompareSlot(MapGridSlot a, MapGridSlot b) => a.x != b.x ? a.x.CompareTo(b.x) : a.y.CompareTo(b.y);

    public ML_StateMapSlot getMLState() => throw new NotImplementedException();

    /// <param name="ownerPlayerId">Whose turn starts; -1 at the start of a round.</param>
    public List<DisplayActionBase> OnTurnStart(MapGridSlot slot, BattleModel model, int ownerPlayerId) => throw new NotImplementedException();

    public List<DisplayActionBase> OnPlayerMoveThrough(PlayerBase player, BattleModel model) => throw new NotImplementedException();

    public List<DisplayActionBase> OnPlayerLeaveSlot(PlayerBase player, BattleModel model) => throw new NotImplementedException();

    public List<DisplayActionBase> OnPlayerStayTriggerNPC(PlayerBase player, BattleModel model) => throw new NotImplementedException();

    public List<DisplayActionBase> OnPlayerBeside(PlayerBase player, BattleModel model) => throw new NotImplementedException();

    public List<DisplayActionBase> OnPlayerStayTriggerGrid(PlayerBase player, BattleModel model) => throw new NotImplementedException();

    public List<DisplayActionBase> OnPlayerStayTriggerGridAI(PlayerBase player, BattleModel model) => throw new NotImplementedException();

    public override string ToString() => $"({x},{y})";
}
