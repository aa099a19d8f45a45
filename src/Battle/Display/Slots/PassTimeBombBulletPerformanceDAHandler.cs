/*
 * Spawns the action's prefab on the slot where the bomb ends up, and finishes when that effect
 * calls back.
 */
using System.Collections;
using System.Numerics;

namespace ZarnGame.Battle;

/// <summary>A bomb is handed on; it says how often it still can be.</summary>
public class PassTimeBombBulletPerformanceDAHandler : ClientDAHandlerBase<PassTimeBombBulletPerformanceDA>
{
    protected override IEnumerator ExecuteDAInternal(PassTimeBombBulletPerformanceDA action, ClientBattleControllerBase controller)
    {
        var bomb = DisplayerHandler.Instance.SetEffect(
            action.prefabName, new Vector2(action.endSlot.x, action.endSlot.y), null, () => FinishHandler(action));
        // The count needs a TimeBombBulletController on the prefab; without one the effect simply
        // runs with no number set.
        if (bomb != null && bomb.GetComponent<TimeBombBulletController>() is { } bullet) bullet.SetNumSprite(action.remainPassCount);
        FinishWithout(bomb);
        yield break;
    }
}
