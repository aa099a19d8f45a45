/*
 * Flies a player's token in a straight line between two slots at the action's flySpeed, then turns
 * it to the player's current direction and sets it on the target slot.
 */
using System.Collections;
using System.Numerics;

namespace ZarnGame.Battle;

/// <summary>A player is blown straight to another slot; the battle's speed doesn't change that.</summary>
public class FlyToPosDAHandler : ClientDAHandlerBase<FlyToPosDA>
{
    protected override IEnumerator ExecuteDAInternal(FlyToPosDA action, ClientBattleControllerBase controller)
    {
        var character = controller.FindCharacter(action.playerIndex, this);
        var (from, to) = (action.startSlot, action.targetSlot);
        var way = new SlotStep(from.x, from.y, to.x, to.y);
        // SlotStep.Run divides by BattleAnimSpeed, so multiplying here cancels that out. Distance
        // 30 at flySpeed 60 and battle speed 2 gives 1, which Run turns back into 0.5 seconds.
        var seconds = Vector3.Distance(way.Start, way.End) / action.flySpeed * ClientBattleControllerBase.BattleAnimSpeed;
        yield return SlotStep.Run(seconds, share => character.Transform.LocalPosition = way.At(share));
        character.SetRotation(character.playerBaseData.currentDirection);
        character.SetToZarnGamePosition(to.x, to.y);
        FinishHandler(action);
    }
}
