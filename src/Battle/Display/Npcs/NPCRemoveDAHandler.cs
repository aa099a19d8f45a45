/*
 * Has the controller remove an NPC and starts the NPCLeave effect beside it. The action finishes
 * through the removal's callback, not with the effect.
 */
using System.Collections;
using System.Numerics;

namespace ZarnGame.Battle;

public class NPCRemoveDAHandler : ClientDAHandlerBase<NPCRemoveDA>
{
    protected override IEnumerator ExecuteDAInternal(NPCRemoveDA action, ClientBattleControllerBase controller)
    {
        controller.RemoveNPC(action, () => FinishHandler(action));
        DisplayerHandler.Instance.SetEffect(TriggerEvent.NPCLeave, new Vector2(action.x, action.y));
        yield break;
    }
}
