/*
 * Redraws the wonder from the model first, then plays the effect on it and finishes when that has
 * been seen.
 */
using System.Collections;

namespace ZarnGame.Battle;

/// <summary>A wonder has changed its owner or its level.</summary>
public class ReconstructWonderDAHandler : ClientDAHandlerBase<ReconstructWonderDA>
{
    protected override IEnumerator ExecuteDAInternal(ReconstructWonderDA action, ClientBattleControllerBase controller)
    {
        var view = controller.RefreshWonder(action.targetWonderIndex, this);
        yield return null;
        // Only a lower level counts as breaking: 2 after 3 is HouseBreak, while 2 after 2, as when
        // just the owner changes, is HouseBuild.
        var change = action.targetWonderLevel < action.rememberLevel ? TriggerEvent.HouseBreak : TriggerEvent.HouseBuild;
        yield return controller.ShowWonderEffect(change, view);
        FinishHandler(action);
    }
}
