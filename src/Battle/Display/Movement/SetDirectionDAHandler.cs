/*
 * Turns a player's token at once and finishes the action a frame later. A turn caused by a skill
 * also shows the TurnRound effect, which the action doesn't wait for.
 */
using System.Collections;
using System.Numerics;

namespace ZarnGame.Battle;

/// <summary>A player turns: at a corner, or because a card wants it.</summary>
public class SetDirectionDAHandler : ClientDAHandlerBase<SetDirectionDA>
{
    protected override IEnumerator ExecuteDAInternal(SetDirectionDA action, ClientBattleControllerBase controller)
    {
        var character = controller.FindCharacter(action.playerIndex, this);
        character.SetRotation(action.direction);
        if (action.isSkill)
        {
            // A player without a current slot still turns, but there is no place for the effect.
            if (controller.dataModel.players[action.playerIndex].currentSlot is { } slot)
                DisplayerHandler.Instance.SetEffect(TriggerEvent.TurnRound, new Vector2(slot.x, slot.y));
        }
        yield return null;
        FinishHandler(action);
    }
}
