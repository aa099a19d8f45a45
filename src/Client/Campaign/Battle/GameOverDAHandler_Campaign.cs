using System.Collections;

namespace ZarnGame;

/// <summary>The usual ending. A lesson that gives nothing doesn't wait for the server's conclusion.</summary>
public class GameOverDAHandler_Campaign : ClientDAHandlerBase_Campaign<GameOverDA>
{
    protected override IEnumerator ExecuteDAInternal(GameOverDA action, ClientBattleControllerBase controller)
    {
        if (action.isTimeUp) QuestBars.Hide();
        yield return GameOverDAHandler.Announce(action, controller);
        var campaign = controller.campaignController.campaignExcel;
        var isPlainLesson = campaign is { IsTutorial: true } && campaign.DrawReward().Count == 0;
        var result = new ResultOpening(controller, hasLeft: false) { NeedsConclusion = !isPlainLesson };
        yield return result.Show(action);
        if (result.IsMissing) yield break;
        controller.GameOver(action);
        FinishHandler(action);
    }
}
