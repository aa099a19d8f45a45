/*
 * Collects what happens when a player comes to rest on a slot, as sub-actions: first the reaction
 * of the NPC there, then that of the slot itself. The slot is the one the player stands on in the
 * model; mapSlot serves the log and the history.
 */
namespace ZarnGame;

public class New_PlayerStayAtSlotDA : DisplayActionBase
{
    public int playerIndex;
    public MapSlotCoordinate mapSlot;

    public New_PlayerStayAtSlotDA(int playerIndex, MapSlotCoordinate mapSlot)
    {
        this.playerIndex = playerIndex;
        this.mapSlot = mapSlot;
    }

    public override void PrepareSubActions(BattleModel model)
    {
        base.PrepareSubActions(model);
        var player = this.FindPlayer(model, playerIndex);
        // With the setting off, or with the player off the board, the action stays without
        // sub-actions.
        if (!GameDefinitions.Instance.ACTIVE_NEW_STAY_AT_SLOT || player.currentSlot is not { } slot) return;
        AddSubActions(slot.OnPlayerStayTriggerNPC(player, model));
        var ofSlot = slot.OnPlayerStayTriggerGrid(player, model);
        // Only the current player can be prompted, so a player who was pushed here gets no offer.
        if (playerIndex != model.currentPlayerIndex) ofSlot?.RemoveAll(static action => action.isInterruptAction);
        AddSubActions(ofSlot);
    }

    public override DisplayActionBase SelfCopy() => ShallowCopy();

    public override string GetDALog() => base.GetDALog() + $"[player = {playerIndex}, slot = ({mapSlot.x},{mapSlot.y})]";

    /// <summary>
    /// Listed under the name of StayAtSlotDA, so that readers of the history see the same entry for
    /// both classes, followed by the entries of the sub-actions.
    /// </summary>
    public override List<BattleHistory> GetDAHistorys() =>
    [
        new BattleHistory
        {
            casterIndex = playerIndex, showCaster = true, slot_x = mapSlot.x, slot_y = mapSlot.y, showSlot = true,
            DAname = nameof(StayAtSlotDA),
        },
        .. SubActionHistorys(),
    ];
}
