/*
 * Plays a surrender: the player's panel and the quests leave, a message names the one who gave up,
 * and the view zooms in on that character before the action is finished.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>A campaign is a duel, so every surrender ends it.</summary>
public class ConcedeDAHandler_Campaign : ClientDAHandlerBase_Campaign<ConcedeDA>
{
    private const float Zoom = 0.6f;
    private const float ZoomSeconds = 1;
    private const float MessageSeconds = 2;

    protected override IEnumerator ExecuteDAInternal(ConcedeDA action, ClientBattleControllerBase controller)
    {
        controller.RefreshInputs(EUIType.GameOver);
        // Not waited for, so the panel leaves while the message is already being read.
        if (controller.GetInputPanel() is { } panel) controller.StartRoutine(panel.LeaveScreen());
        QuestBars.Hide();
        var name = Text.Escape(controller.battleSetting.playerInfoList[action.concederIndex].playerAccountName);
        Screens.ShowLifeTimeMessage(string.Format(Localizer.GetLocalization("BattleUIText", "ConcedeConfirm"), name), MessageSeconds);
        // As long as the message lives, so that the zoom starts when it ends.
        yield return Wait.Seconds(MessageSeconds);
        yield return controller.ZoomIn(controller.FindCharacter(action.concederIndex, this), Zoom, ZoomSeconds);
        FinishHandler(action);
    }
}
