/*
 * Walks a player's token from one slot to another: it is turned and set on the start slot, moved
 * by SlotStep, and set on the end slot after that slot has reacted.
 */
using System.Collections;

namespace ZarnGame.Battle;

/// <summary>A step of a player's walk.</summary>
public class MoveOneStepDAHandler : ClientDAHandlerBase<MoveOneStepDA>
{
    private const float MOVE_TIME_FOR_ONE_SLOT = 0.3f;

    protected override IEnumerator ExecuteDAInternal(MoveOneStepDA action, ClientBattleControllerBase controller)
    {
        // Throws if the player has no character; the failed routine then reports the action
        // without a step.
        var character = controller.FindCharacter(action.playerIndex, this);
        var (from, to) = (action.fromSlot, action.toSlot);
        var way = new SlotStep(from.x, from.y, to.x, to.y);
        character.SetRotation(action.direction);
        character.SetToZarnGamePosition(from.x, from.y);
        character.SetApproximationSpeed(ClientBattleControllerBase.BattleAnimSpeed);
        yield return SlotStep.Run(MOVE_TIME_FOR_ONE_SLOT, share => character.Transform.LocalPosition = way.At(share));

        if (controller.GetDisplaySlot(to.x, to.y) is { } slot)
        {
            // Read from the model after the walk: remainStep 0 plays the stay animation, 1 or more
            // the step-on one.
            if (controller.runtimeModel.players[action.playerIndex].remainStep < 1) slot.Animation_PlayerStay();
            else slot.animation_PlayerStepOn();
        }
        character.SetToZarnGamePosition(to.x, to.y);
        DisplayerHandler.Instance.SetEffect(TriggerEvent.PlayerMove);
        FinishHandler(action);
    }
}
