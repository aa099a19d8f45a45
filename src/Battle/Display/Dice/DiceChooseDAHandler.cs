/*
 * Marks the slot in blue when the preview runs and clears the mark when the token is already
 * cancelled. Either way the base class carries on with the action, as it does alone when there is
 * no slot controller.
 */
namespace ZarnGame.Battle;

/// <summary>Previews mark the slot whose player a throw will move.</summary>
public class DiceChooseDAHandler : ClientDAHandlerBase<DiceChooseDA>
{
    protected override Task<Task> ExecuteSimulationDAInternalAsync(CancellationToken ct, DiceChooseDA cmd, ClientBattleControllerBase controller)
    {
        var (x, y) = (cmd.GridSlot.x, cmd.GridSlot.y);
        if (QuibSlotController.instance is not { } marks) return base.ExecuteSimulationDAInternalAsync(ct, cmd, controller);
        if (ct.IsCancellationRequested) marks.ClearOneSlot(x, y, EQuibSlotColor.NotShow, isShowSelectMark: false, delaySeq: 0);
        else if (!cmd.IsSetted)
        {
            marks.SetOneSlot(x, y, EQuibSlotColor.Blue, isShowSelectMark: true, delaySeq: 0);
            // Kept on the command itself, so running the same one again doesn't set the mark
            // twice.
            cmd.IsSetted = true;
        }
        return base.ExecuteSimulationDAInternalAsync(ct, cmd, controller);
    }
}
