using System.Collections;

namespace ZarnGame.Battle;

/// <summary>A spring throws a player: the battle goes on while it still swings.</summary>
public class SpringNPCGroupDAHandler : ClientDAHandlerBase<SpringNPCGroupDA>
{
    private const float Throw = 0.5f;

    protected override IEnumerator ExecuteDAInternal(SpringNPCGroupDA action, ClientBattleControllerBase controller)
    {
        SequentiallyExecuteAllSubDA(static () => { });
        yield return new BattleUseWaitForSec(Throw);
        FinishHandler(action);
    }
}
