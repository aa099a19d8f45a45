/*
 * Shows the action's quantity at the head of character 0, pauses, and passes the controller's
 * finalReward to the input panel.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>The amount jumps up over the hero, and then the panel shows the reward.</summary>
public class GetRewardFromRewardMapDAHandler_RewardMap : ClientDAHandlerBase_RewardMap<GetRewardFromRewardMapDA>
{
    private const float ValueTime = 1.5f;
    private const float Pause = 0.5f;

    protected override IEnumerator ExecuteDAInternal(GetRewardFromRewardMapDA action, ClientBattleControllerBase controller)
    {
        DisplayerHandler.Instance.ShowValue(0, action.quantity, ValueTime, controller.FindCharacter(0, this).headPos.Position, action.wordType);
        // Shorter than the 1.5 passed to ShowValue, so the panel is called before that time is up.
        yield return Wait.Seconds(Pause);
        RewardMapInputPanel.Instance.OnStepReward(((RewardMapBattleController)controller).finalReward);
        FinishHandler(action);
    }
}
