using System.Collections;

namespace ZarnGame.Battle;

/// <summary>An NPC reacts to something. The battle waits for it only when the action says so.</summary>
public class NPCNotifyDAHandler : ClientDAHandlerBase<NPCNotifyDA>
{
    protected override IEnumerator ExecuteDAInternal(NPCNotifyDA action, ClientBattleControllerBase controller)
    {
        yield return null;
        if (action.withTrigger && controller.npcBehaTable.ContainsKey(action.npcId)) controller.NotifyNPC(action, () => FinishHandler(action));
        else
        {
            controller.NotifyNPC(action, null);
            yield return null;
            FinishHandler(action);
        }
    }
}
