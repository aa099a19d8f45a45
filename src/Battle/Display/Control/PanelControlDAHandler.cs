/*
 * Switches the input panel over for the game's end or for the Dicewright skill. Control does the
 * work and is public and static, so it can also run without an action to finish; the handler only
 * adds the finish.
 */
using System.Collections;

namespace ZarnGame.Battle;

/// <summary>The player's panel gets ready for what comes.</summary>
public class PanelControlDAHandler : ClientDAHandlerBase<PanelControlDA>
{
    protected override IEnumerator ExecuteDAInternal(PanelControlDA action, ClientBattleControllerBase controller)
    {
        yield return Control(action, controller);
        FinishHandler(action);
    }

    public static IEnumerator Control(PanelControlDA action, ClientBattleControllerBase controller)
    {
        var panel = controller.GetInputPanel();
        switch (action.controlType)
        {
            case ControlPanelType.GameOver when !controller.IsOnlyWatched():
                controller.RefreshInputs(EUIType.GameOver);
                // Without a panel the refresh above still happens, and there is nothing to wait
                // for.
                if (panel != null) yield return panel.LeaveScreen();
                break;
            // The condition covers both values, so neither reaches a missing panel. Start sets the
            // flag to true, End to false.
            case ControlPanelType.DicewrightActiveStart or ControlPanelType.DicewrightActiveEnd when panel != null:
                panel.handPanelV3.DicewrightActivehasPlayerStart = action.controlType is ControlPanelType.DicewrightActiveStart;
                break;
        }
    }
}
