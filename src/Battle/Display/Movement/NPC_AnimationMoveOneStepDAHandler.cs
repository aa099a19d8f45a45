/*
 * Moves the NPC registered under npcId from one slot to another, first telling it the direction so
 * that it starts moving, then letting SlotStep place it. An unknown npcId costs one yield and is
 * reported all the same, so the battle goes on.
 */
using System.Collections;

namespace ZarnGame.Battle;

/// <summary>A walking NPC goes on by a slot.</summary>
public class NPC_AnimationMoveOneStepDAHandler : ClientDAHandlerBase<NPC_AnimationMoveOneStepDA>
{
    private const float MOVE_TIME_FOR_ONE_SLOT = 0.4f;

    protected override IEnumerator ExecuteDAInternal(NPC_AnimationMoveOneStepDA action, ClientBattleControllerBase controller)
    {
        if (controller.npcBehaTable.TryGetValue(action.npcId, out var npc))
        {
            ((MovingNPCBehaviourBase<MovingNPCBase>)npc).StartMoving(SlotStep.DirectionOf(controller, action.startX, action.startY, action.endX, action.endY));
            // Set before the walk, so the end slot's layer applies during the whole step.
            npc.SetLayer(action.endX, action.endY, SortingLayerExtension.SORTINGORDER_EFFECT);
            var way = new SlotStep(action.startX, action.startY, action.endX, action.endY);
            yield return SlotStep.Run(MOVE_TIME_FOR_ONE_SLOT, share => npc.Transform.Position = way.At(share));
        }
        else yield return null;
        FinishHandler(action);
    }
}
