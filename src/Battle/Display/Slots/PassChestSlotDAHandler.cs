/*
 * Lights up the chest slot that a player passes and finishes the action when the effect calls
 * back. With grid effects switched off there is no callback, so it finishes directly.
 */
using System.Collections;
using System.Numerics;

namespace ZarnGame.Battle;

public class PassChestSlotDAHandler : ClientDAHandlerBase<PassChestSlotDA>
{
    protected override IEnumerator ExecuteDAInternal(PassChestSlotDA action, ClientBattleControllerBase controller)
    {
        if (ClientDataController.Instance.clientLocalData.showGridEffectAnim)
            FinishWithout(DisplayerHandler.Instance.SetEffect(
                "SlotLightPs", new Vector2(action.chestSlotPos.x, action.chestSlotPos.y), null, () => FinishHandler(action)));
        else FinishHandler(action);
        yield break;
    }
}
