/*
 * Shows the message for a concession's status, at normal speed, and refreshes the option panel's
 * concede button. A confirmed concession also makes the action wait. The input panel leaves and
 * the camera zooms in only if the concession is animated and leaves at most one other team alive.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>A player gives up, or thinks about it.</summary>
public class ConcedeDAHandler : ClientDAHandlerBase<ConcedeDA>
{
    private const float ZOOMIN = 0.6f;
    private const float ZoomTime = 1;
    private const float MessageTime = 2;
    private const float ShortPause = 0.5f;

    protected override IEnumerator ExecuteDAInternal(ConcedeDA action, ClientBattleControllerBase controller)
    {
        // Done for each status, before the waits and the zoom.
        controller.SetSpeed(1);
        var isFinal = action.status is EConcedeStatus.ConcedeConfirm;
        // Counts the teams with living players, leaving out the conceder's own. With teams 1, 2
        // and 3 alive and a conceder from 1, two are left, so the scene stays open; with only 1
        // and 2 alive, one is left and it closes.
        var closesScene = isFinal && action.isPlayAnimation && !GoesOnWithout(action.concederIndex, controller.dataModel);
        if (closesScene)
        {
            controller.RefreshInputs(EUIType.GameOver);
            // Not waited for, so the message appears while the panel is leaving.
            if (controller.GetInputPanel() is { } panel) controller.StartRoutine(panel.LeaveScreen());
            CutinManager.Instance.HideCutin();
        }
        ShowString(action, controller);
        // Depends on isPlayAnimation rather than closesScene: if the battle goes on, an animated
        // concession still holds for 2 seconds, but no zoom follows.
        if (isFinal) yield return Wait.Seconds(action.isPlayAnimation ? MessageTime : ShortPause);
        // The camera isn't set back here; GameOverDAHandler.Announce starts the zoom out.
        if (closesScene) yield return controller.ZoomIn(controller.FindCharacter(action.concederIndex, this), ZOOMIN, ZoomTime);
        controller.RefreshInputs(EUIType.Info);
        var manager = Screens;
        if (manager.IsPanelExistAndShow<BattleOptionPanel>()) manager.GetPopup<BattleOptionPanel>().RefreshConcedeButton();
        FinishHandler(action);
    }

    /// <summary>Two other teams are left, so the controls and the whole board are still needed.</summary>
    private static bool GoesOnWithout(int concederIndex, BattleModel model) => model.players
        .Where(player => player.status == EPlayerStatus.Alive && player.info.belongRace != model.players[concederIndex].info.belongRace)
        .DistinctBy(static player => player.info.belongRace).Count() > 1;

    private static void ShowString(ConcedeDA action, ClientBattleControllerBase controller)
    {
        // The status's name serves as the key, and an empty text means that no message is shown.
        var text = Localizer.GetLocalization("BattleUIText", $"{action.status}");
        var name = controller.battleSetting.playerInfoList[action.concederIndex].playerAccountName;
        if (text != "") Screens.ShowLifeTimeMessage(string.Format(text, Text.Escape(name)), MessageTime);
    }
}
