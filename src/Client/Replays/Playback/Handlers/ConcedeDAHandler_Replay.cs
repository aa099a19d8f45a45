/*
 * Plays a message and then a zoom for ConcedeConfirm, with the panel hidden meanwhile. Every other
 * status goes straight to the refresh of the Info parts, and both paths end by finishing the
 * action.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>Shows a final concession; offers and their withdrawals only change the player's block.</summary>
public class ConcedeDAHandler_Replay : ClientDAHandlerBase_Replay<ConcedeDA>
{
    private const float ZOOMIN = 0.6f;
    private const float ZoomTime = 1;
    private const float MessageTime = 2;

    protected override IEnumerator ExecuteDAInternal(ConcedeDA action, ClientBattleControllerBase controller)
    {
        if (action.status == EConcedeStatus.ConcedeConfirm)
        {
            Panel.Anim_HidePanel();
            var name = Text.Escape(controller.battleSetting.playerInfoList[action.concederIndex].playerAccountName);
            Screens.ShowLifeTimeMessage(string.Format(Localizer.GetLocalization("BattleUIText", $"{action.status}"), name), MessageTime);
            yield return Wait.Seconds(MessageTime);
            yield return controller.ZoomIn(controller.FindCharacter(action.concederIndex, this), ZOOMIN, ZoomTime);
            // When the battle is ending, the camera stays on the conceder and the panel stays
            // hidden; GameOverDAHandler_Replay zooms out itself.
            if (!controller.IsEnding)
            {
                yield return controller.ZoomOut();
                Panel.Anim_ShowPanel();
            }
        }
        controller.RefreshInputs(EUIType.Info);
        FinishHandler(action);
    }
}
