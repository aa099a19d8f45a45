/*
 * Moves a player's token by one slot, in a straight line or as a jump. Live play and preview share
 * the same Mover and differ only in their time: the action's move_time or PreviewTime.
 */
using System.Collections;

namespace ZarnGame.Battle;

/// <summary>A step that a card or a skill forces on a player.</summary>
public class PlayerMoveOneStep_NewDAHandler : ClientDAHandlerBase<PlayerMoveOneStep_NewDA>
{
    private const float PreviewTime = 0.2f;

    /// <summary>The height of a jump.</summary>
    private const float y_perSlot = 10;

    protected override IEnumerator ExecuteDAInternal(PlayerMoveOneStep_NewDA action, ClientBattleControllerBase controller)
    {
        yield return SlotStep.Run(action.move_time, Mover(action, controller));
        FinishHandler(action);
    }

    protected override async Task<Task> ExecuteSimulationDAInternalAsync(
        CancellationToken ct, PlayerMoveOneStep_NewDA cmd, ClientBattleControllerBase controller)
    {
        await SlotStep.RunAsync(PreviewTime, Mover(cmd, controller), ct);
        return Task.CompletedTask;
    }

    /// <summary>
    /// Builds the callback that SlotStep calls with the share of the way done. The character and
    /// both end points are looked up once, before the first frame.
    /// </summary>
    private Action<float> Mover(PlayerMoveOneStep_NewDA action, ClientBattleControllerBase controller)
    {
        var character = controller.FindCharacter(action.playerIndex, this);
        var way = new SlotStep(action.startX, action.startY, action.endX, action.endY);
        return share =>
        {
            // A jump is 7.5 high at share 0.25 and 10 at 0.5; height 0 leaves the straight line.
            character.Transform.Position = way.At(share, action.moveType == EMoveType.Jump ? y_perSlot : 0);
            // The closing call with share 1 only places the token and leaves its rotation alone.
            if (share < 1) character.SetRotation(action.finalDirection);
        };
    }
}
