/*
 * Announces the end, shows a result and only then ends the game and finishes the action. The
 * tutorial result needs both a tutorial campaign and an empty reward; anything else goes through
 * ResultOpening.
 */
using System.Collections;

namespace ZarnGame.Client;

/// <summary>The usual ending. A lesson that gives nothing has a result of its own.</summary>
public class GameOverDAHandler_Campaign : ClientDAHandlerBase_Campaign<GameOverDA>
{
    protected override IEnumerator ExecuteDAInternal(GameOverDA action, ClientBattleControllerBase controller)
    {
        if (action.isTimeUp) QuestBars.Hide();
        yield return GameOverDAHandler.Announce(action, controller);
        var campaign = controller.campaignController.campaignExcel;
        if (campaign is { IsTutorial: true } && campaign.DrawReward().Count == 0) yield return BattleTutorialResultPopup.ShowFor(controller);
        else
        {
            var result = new ResultOpening(controller, hasLeft: false);
            yield return result.Show(action);
            // Without a result the routine stops here, before GameOver and FinishHandler.
            if (result.IsMissing) yield break;
        }
        controller.GameOver(action);
        FinishHandler(action);
    }
}
