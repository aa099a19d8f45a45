/*
 * Marks that a player's walk has ended on a slot, and supplies the database row for it. It doesn't
 * move the player; BattleModel.HasWalkedThisTurn looks for this action in the model's history.
 */
namespace ZarnGame;

public class StayAtSlotDA : DisplayActionBase
{
    public int playerIndex;
    public MapSlotCoordinate atSlot;
    public MapGridSlot? StaySlot;

    public StayAtSlotDA(int playerIndex, MapSlotCoordinate atSlot)
    {
        this.playerIndex = playerIndex;
        this.atSlot = atSlot;
    }

    public override bool shouldRecordDA => true;

    public override void Execute(BattleModel model)
    {
        base.Execute(model);
        // Kept for GetRecordForDB, which has no model to ask.
        StaySlot = model.mapData.getSlot(atSlot);
    }

    public override BattleRecordDaDBEntity GetRecordForDB()
    {
        var row = base.GetRecordForDB();
        row.intParam1 = playerIndex;
        row.intParam2 = atSlot.x;
        row.intParam3 = atSlot.y;
        // Stores the class name of the slot's effect, so renaming such a class changes what new
        // rows contain. Without an executed action, a slot or an effect the text is empty.
        row.otherParam1 = StaySlot?.SlotEffect?.GetType().Name ?? "";
        return row;
    }

    public override DisplayActionBase SelfCopy() => ShallowCopy();

    public override string GetDALog() => base.GetDALog() + $"[player = {playerIndex}, slot = ({atSlot.x},{atSlot.y})]";

    public override List<BattleHistory> GetDAHistorys() =>
    [
        new BattleHistory
        {
            casterIndex = playerIndex, showCaster = true, slot_x = atSlot.x, slot_y = atSlot.y, DAname = GetType().Name,
        },
    ];
}
