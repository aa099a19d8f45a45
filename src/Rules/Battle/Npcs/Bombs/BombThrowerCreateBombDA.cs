/*
 * Carries one throw from the moment it is planned to the moment it is shown. The constructor only
 * stores coordinates; PrepareSubActions turns them into slots of the given model and builds the
 * sub-actions from those. Execute relies on the fields that PrepareSubActions fills.
 */
namespace ZarnGame;

/// <summary>A thrown bomb. It looks for its landing slot when its turn comes, so that two don't land on one slot.</summary>
public class BombThrowerCreateBombDA : DisplayActionBase
{
    /// <summary>Where the target stands.</summary>
    public MapSlotCoordinate slotCoord;
    /// <summary>Where the thrower stands.</summary>
    public MapSlotCoordinate fireCoord;
    public int ownerIndex = -1;
    public NPCBase? originNPC;
    public EDirection faceDirection;
    public BombThrowerNPC? bombThrower;
    public NPCBase? realNPC;
    /// <summary>
    /// Null until PrepareSubActions runs, and still null after it if no free slot is found.
    /// </summary>
    public MapGridSlot? computeSlot;
    public MapGridSlot? fireSlot;

    public BombThrowerCreateBombDA(
        MapSlotCoordinate slotCoord, MapSlotCoordinate fireCoord, NPCBase? npc, int ownerIndex, EDirection faceDirection,
        BombThrowerNPC? bombThrower)
    {
        this.slotCoord = slotCoord;
        this.fireCoord = fireCoord;
        originNPC = npc;
        this.ownerIndex = ownerIndex;
        this.faceDirection = faceDirection;
        this.bombThrower = bombThrower;
    }

    public override void PrepareSubActions(BattleModel model)
    {
        // Clearing first keeps a repeated call from doubling the actions, and leaves the list
        // empty when the throw is called off below.
        subActions.Clear();
        computeSlot = MapDistanceComputer.GetAllowPositionWithoutNPC(model.mapData, slotCoord, faceDirection);
        fireSlot = model.mapData.getSlot(fireCoord);
        // The throw is called off if there is nowhere to land or the slot at fireCoord no longer
        // holds a thrower, which may have gone since the throw was planned.
        if (computeSlot == null || fireSlot?.slotNPC?.npcType != ENPCType.BombThrower || originNPC == null || bombThrower == null) return;
        subActions.AddRange(
        [
            new NPCNotifyDA(bombThrower.npcID, bombThrower, ENPCNotifyType.Special, withTrigger: true),
            fireSlot.ShowEffect("BombLaunch", waitsForTrigger: true),
            computeSlot.ShowEffect("BombLanding", waitsForTrigger: true),
            new CreateNPCAtPosDA(computeSlot.GetCoordinate(), originNPC, ownerIndex, level: 1),
            new NPCNotifyDA(bombThrower.npcID, bombThrower, ENPCNotifyType.TurnStart, withTrigger: false),
        ]);
    }

    public override void Execute(BattleModel model)
    {
        base.Execute(model);
        if (originNPC == null) throw new DAExecuteExcetion(this, "OriginNPC is null");
        // No landing slot is a normal outcome, so a missing fireSlot is an error only when there
        // is a place to land.
        if (computeSlot != null && fireSlot == null) throw new DAExecuteExcetion(this, "FireSlot is null");
    }

    public override DisplayActionBase SelfCopy() => ShallowCopy();
}
