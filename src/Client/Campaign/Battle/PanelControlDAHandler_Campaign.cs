using System.Collections;

namespace ZarnGame.Client;

/// <summary>At the end of the battle the quests leave the screen with the player's panel.</summary>
public class PanelControlDAHandler_Campaign : ClientDAHandlerBase_Campaign<PanelControlDA>
{
    protected override IEnumerator ExecuteDAInternal(PanelControlDA action, ClientBattleControllerBase controller)
    {
        if (action.controlType == ControlPanelType.GameOver) QuestBars.Hide();
        yield return PanelControlDAHandler.Control(action, controller);
        FinishHandler(action);
    }
}
