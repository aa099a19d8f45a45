/*
 * Sets an NPC to idle in its final direction and sorts it into the layer of its end slot, one
 * frame after the action starts.
 */
using System.Collections;

namespace ZarnGame.Battle;

/// <summary>A walking NPC has arrived.</summary>
public class NPCMovePositionDAHandler : ClientDAHandlerBase<NPCMovePositionDA>
{
    protected override IEnumerator ExecuteDAInternal(NPCMovePositionDA action, ClientBattleControllerBase controller)
    {
        yield return null;
        // An id without an entry in the table changes nothing, yet the action still finishes.
        if (controller.npcBehaTable.TryGetValue(action.npcId, out var npc))
        {
            if (npc is MovingNPCBehaviourBase<MovingNPCBase> walker) walker.Idle(action.finalDirection);
            npc.SetLayer(action.endX, action.endY, SortingLayerExtension.SORTINGORDER_NPC);
        }
        FinishHandler(action);
    }
}
