/*
 * Creates the building in the battle's view, plays the arrival effect on the same slot and
 * finishes after a fixed pause, so it doesn't wait for the effect to end.
 */
using System.Collections;
using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

public class CreateBuildingAtPosDAHandler : ClientDAHandlerBase<CreateBuildingAtPosDA>
{
    private const float Pause = 0.2f;

    protected override IEnumerator ExecuteDAInternal(CreateBuildingAtPosDA action, ClientBattleControllerBase controller)
    {
        var (x, y) = (action.slotCoord.x, action.slotCoord.y);
        controller.createBuilding(x, y, action.realBuilding);
        DisplayerHandler.Instance.SetEffect(TriggerEvent.PutNPC, new Vector2(x, y));
        yield return Wait.Seconds(Pause);
        FinishHandler(action);
    }
}
