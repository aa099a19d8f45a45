using System.Collections;

namespace ZarnGame.Battle;

/// <summary>A place for a wonder. The battle asks the player next.</summary>
public class SelectBuildWonderDAHandler : ClientDAHandlerBase<SelectBuildWonderDA>
{
    protected override IEnumerator ExecuteDAInternal(SelectBuildWonderDA action, ClientBattleControllerBase controller)
    {
        if (controller.IS_SYNCING) controller.SendAck(EAckType.SelectBuildWonder);
        yield return null;
        controller.RefreshTurnTime(controller.GetActionTime());
        controller.ResumeCountDown();
        FinishHandler(action);
    }
}
