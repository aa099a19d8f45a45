/*
 * Redraws every slot on the board whose effect is not one of the None kinds, then reports after
 * one yield.
 */
using System.Collections;

namespace ZarnGame.Battle;

public class TransformMapSlotTextureDAHandler : ClientDAHandlerBase<TransformMapSlotTextureDA>
{
    protected override IEnumerator ExecuteDAInternal(TransformMapSlotTextureDA action, ClientBattleControllerBase controller)
    {
        controller.ShowSlotEffects();
        yield return null;
        FinishHandler(action);
    }
}
