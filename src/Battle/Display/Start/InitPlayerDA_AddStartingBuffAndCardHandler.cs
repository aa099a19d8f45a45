using System.Collections;

namespace ZarnGame.Battle;

/// <summary>Everything stands. With a server the battle waits for its next input, otherwise it goes on.</summary>
public class InitPlayerDA_AddStartingBuffAndCardHandler : ClientDAHandlerBase<InitPlayerDA_AddStartingBuffAndCard>
{
    protected override IEnumerator ExecuteDAInternal(InitPlayerDA_AddStartingBuffAndCard action, ClientBattleControllerBase controller)
    {
        yield return null;
        if (controller.IS_SYNCING) controller.SendAck(EAckType.StartGame);
        FinishHandler(action);
    }
}
