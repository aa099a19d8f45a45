/*
 * Creates an NPC on a slot, shows the PutNPC effect there and finishes the action after a short
 * pause. The pause has a fixed length and doesn't depend on the effect's end.
 */
using System.Collections;
using System.Numerics;

namespace ZarnGame.Battle;

public class CreateNPCAtPosDAHandler : ClientDAHandlerBase<CreateNPCAtPosDA>
{
    private const float Pause = 0.2f;

    protected override IEnumerator ExecuteDAInternal(CreateNPCAtPosDA action, ClientBattleControllerBase controller)
    {
        var (x, y) = (action.slotCoord.x, action.slotCoord.y);
        controller.createNPC(x, y, action.realNPC);
        DisplayerHandler.Instance.SetEffect(TriggerEvent.PutNPC, new Vector2(x, y));
        yield return new BattleUseWaitForSec(Pause);
        FinishHandler(action);
    }
}
