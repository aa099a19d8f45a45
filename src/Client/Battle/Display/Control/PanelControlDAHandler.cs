/*
 * Hides the local player's input panel when a control action of type GameOver arrives, and
 * finishes the action once the panel reports that it is hidden or a time limit has passed. Other
 * control types, and battles that are only watched, finish at once.
 */
using System.Collections;
using Engine;

namespace ZarnGame;

/// <summary>The end is near: the player's panel makes room for it.</summary>
public class PanelControlDAHandler : ClientDAHandlerBase<PanelControlDA>
{
    private const double MostTime = 2;

    protected override IEnumerator ExecuteDAInternal(PanelControlDA action, ClientBattleControllerBase controller)
    {
        if (action.controlType == ControlPanelType.GameOver && !controller.IsOnlyWatched())
        {
            controller.RefreshInputs(EUIType.GameOver);
            if (controller.GetInputPanel() is { } panel)
            {
                var isHidden = false;
                panel.Anim_HidePanel(() => isHidden = true);
                var latest = Clock.RealTime + MostTime;
                // Without the limit, a hide callback that never comes would keep the action from
                // finishing.
                yield return Wait.Until(() => isHidden || Clock.RealTime > latest);
            }
        }
        FinishHandler(action);
    }
}
