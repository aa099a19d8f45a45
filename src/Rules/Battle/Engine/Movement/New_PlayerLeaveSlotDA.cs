/*
 * Collects what a slot does when a player leaves it, as sub-actions of this action.
 */
namespace ZarnGame;

public class New_PlayerLeaveSlotDA : DisplayActionBase
{
    public int playerIndex;
    public MapSlotCoordinate atSlot;

    public New_PlayerLeaveSlotDA(int playerIndex) => this.playerIndex = playerIndex;

    public override void PrepareSubActions(BattleModel model)
    {
        base.PrepareSubActions(model);
        var player = this.FindPlayer(model, playerIndex);
        // The slot is read from the player, not from atSlot, so this has to run while they still
        // stand on the slot they leave. A player off the board adds nothing.
        if (player.currentSlot is { } slot) AddSubActions(slot.OnPlayerLeaveSlot(player, model));
    }

    public override DisplayActionBase SelfCopy() => ShallowCopy();

    public override List<BattleHistory> GetDAHistorys() =>
    [
        new BattleHistory
        {
            casterIndex = playerIndex, showCaster = true, slot_x = atSlot.x, slot_y = atSlot.y, showSlot = true,
            DAname = GetType().Name,
        },
    ];
}
