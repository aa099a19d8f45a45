using System.Collections;
using System.Numerics;

namespace ZarnGame.Battle;

/// <summary>A card strikes the slot behind its target, from the side where that lies on the screen.</summary>
public class AttackRearCardEffectDAHandler : ClientDAHandlerBase<AttackRearCardEffectDA>
{
    protected override IEnumerator ExecuteDAInternal(AttackRearCardEffectDA action, ClientBattleControllerBase controller)
    {
        var isLeft = (action.direction is EDirection.Left or EDirection.Down) != controller.IS_MIRROR_MODE;
        var place = new Vector2(action.slot.x, action.slot.y);
        FinishWithout(DisplayerHandler.Instance.SetEffect($"{action.effectBaseName}_{(isLeft ? "L" : "R")}", place, _ => FinishHandler(action)));
        yield break;
    }
}
