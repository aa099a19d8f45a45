/*
 * Slides a token off its slot, and on a later action with IsShifting off sets it back. The shift
 * finishes its action after the movement; the return finishes first and moves the token after a
 * stay, so the battle need not wait for it.
 */
using System.Collections;
using System.Numerics;

namespace ZarnGame.Battle;

/// <summary>Two players on one slot step apart for a blow, and back.</summary>
public class GloveSlot_PlayerShiftDAHandler : ClientDAHandlerBase<GloveSlot_PlayerShiftDA>
{
    private const float shiftTime = 0.2f;
    private const float Stay = 1.5f;
    private static readonly Vector3 displacement = new(4, 0, 4);

    protected override IEnumerator ExecuteDAInternal(GloveSlot_PlayerShiftDA action, ClientBattleControllerBase controller)
    {
        var character = controller.GetCharacter(action.PlayerIndex);
        if (character != null && action.IsShifting)
        {
            var attackerLooksBack = controller.GetCharacter(controller.dataModel.currentPlayerIndex) is RigBattleCharacter { rigBillboard.isFlip: true };
            var start = character.Transform.Position;
            // The two go opposite ways: if the current player isn't flipped, the attacker gets
            // false ^ true and moves by +4, the other by -4. A flipped one swaps the sides.
            var end = attackerLooksBack ^ action.IsAttacker ? start + displacement : start - displacement;
            // The battle's speed doesn't change it.
            yield return SlotStep.Run(shiftTime * ClientBattleControllerBase.BattleAnimSpeed, share =>
                character.Transform.Position = Vector3.Lerp(start, end, share));
        }
        FinishHandler(action);
        if (character == null || action.IsShifting) yield break;
        yield return new BattleUseWaitForSec(Stay);
        // Read after the wait, so a player who has moved meanwhile lands on their present slot.
        if (character.playerBaseData.currentSlot is { } slot) character.SetToZarnGamePosition(slot.x, slot.y);
    }
}
