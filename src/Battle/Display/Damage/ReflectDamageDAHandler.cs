using System.Collections;

namespace ZarnGame.Battle;

/// <summary>What follows is shown beside the next actions.</summary>
public class ReflectDamageDAHandler : ClientDAHandlerBase<ReflectDamageDA>
{
    protected override IEnumerator ExecuteDAInternal(ReflectDamageDA action, ClientBattleControllerBase controller)
    {
        yield return null;
        ExecuteAllSubDA(null);
        FinishHandler(action);
    }
}
