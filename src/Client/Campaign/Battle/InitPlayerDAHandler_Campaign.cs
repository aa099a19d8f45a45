/*
 * Plays the usual introduction to its end, opens the quest bar for the campaign and leaves a
 * second to read it, before the panels are set up and the action is finished.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>The usual opening, after which the campaign's quests come in.</summary>
public class InitPlayerDAHandler_Campaign : ClientDAHandlerBase_Campaign<InitPlayerDA>
{
    private const float ReadingSeconds = 1;

    protected override IEnumerator ExecuteDAInternal(InitPlayerDA action, ClientBattleControllerBase controller)
    {
        yield return InitPlayerDAHandler.Introduce(controller);
        QuestBars.Open(controller.campaignController.campaignExcel);
        yield return Wait.Seconds(ReadingSeconds);
        Screens.InitPanelAtGameStart(controller.dataModel);
        FinishHandler(action);
    }
}
