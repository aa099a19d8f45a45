/*
 * Takes a building away and starts the leaving effect on its slot. The action finishes when the
 * removal calls back, whether or not the effect is over.
 */
using System.Collections;
using System.Numerics;

namespace ZarnGame.Battle;

public class BuildingRemoveDAHandler : ClientDAHandlerBase<BuildingRemoveDA>
{
    protected override IEnumerator ExecuteDAInternal(BuildingRemoveDA action, ClientBattleControllerBase controller)
    {
        controller.RemoveBuilding(action, () => FinishHandler(action));
        DisplayerHandler.Instance.SetEffect(TriggerEvent.NPCLeave, new Vector2(action.x, action.y));
        yield break;
    }
}
