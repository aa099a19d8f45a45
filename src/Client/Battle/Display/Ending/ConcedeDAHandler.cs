/*
 * Shows the message for a concession's status and brings the option panel's concede button up to
 * date. Only a confirmed concession makes the action wait, and only one with animation also sends
 * the input panel away, hides the cut-in and zooms in on the player who gave up.
 */
using System.Collections;
using Engine;

namespace ZarnGame;

/// <summary>A player gives up, or thinks about it.</summary>
public class ConcedeDAHandler : ClientDAHandlerBase<ConcedeDA>
{
    private const float ZOOMIN = 0.6f;
    private const float ZoomTime = 1;
    private const float MessageTime = 2;
    private const float ShortPause = 0.5f;

    protected override IEnumerator ExecuteDAInternal(ConcedeDA action, ClientBattleControllerBase controller)
    {
        var isFinal = action.status is EConcedeStatus.ConcedeConfirm;
        if (isFinal && action.isPlayAnimation)
        {
            controller.RefreshInputs(EUIType.GameOver);
            // Started as a routine of its own, so the panel leaves while the message is already
            // showing.
            if (controller.GetInputPanel() is { } panel) controller.StartRoutine(panel.LeaveScreen());
            CutinManager.Instance.HideCutin();
        }
        ShowString(action, controller);
        // A confirmed concession holds the action for 2 seconds with animation and 0.5 without;
        // other statuses go straight on.
        if (isFinal) yield return Wait.Seconds(action.isPlayAnimation ? MessageTime : ShortPause);
        if (isFinal && action.isPlayAnimation) yield return controller.ZoomIn(controller.FindCharacter(action.concederIndex, this), ZOOMIN, ZoomTime);
        controller.RefreshInputs(EUIType.Info);
        var manager = OverlapUIManager.Instance;
        if (manager.IsPanelExistAndShow<BattleOptionPanel>()) manager.GetPopup<BattleOptionPanel>().RefreshConcedeButton();
        FinishHandler(action);
    }

    private static void ShowString(ConcedeDA action, ClientBattleControllerBase controller)
    {
        // The name of the status is the key of the text, so renaming a member of EConcedeStatus
        // breaks the lookup. The text takes the player's name as its argument {0}.
        var text = Localizer.GetLocalization("BattleUIText", $"{action.status}");
        var name = controller.battleSetting.playerInfoList[action.concederIndex].playerAccountName;
        if (text != "") OverlapUIManager.Instance.ShowLifeTimeMessage(string.Format(text, Text.Escape(name)), MessageTime);
    }
}
