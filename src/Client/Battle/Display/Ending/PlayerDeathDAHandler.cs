using System.Collections;

namespace ZarnGame;

/// <summary>A player is out; what that changes on the board follows in the action's parts.</summary>
public class PlayerDeathDAHandler : ClientDAHandlerBase<PlayerDeathDA>
{
    protected override IEnumerator ExecuteDAInternal(PlayerDeathDA action, ClientBattleControllerBase controller)
    {
        yield return null;
        ExecuteAllSubDA(() => FinishHandler(action));
    }
}
