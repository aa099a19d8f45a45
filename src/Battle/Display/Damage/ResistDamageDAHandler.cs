using System.Collections;

namespace ZarnGame.Battle;

/// <summary>What follows is shown beside the next actions.</summary>
public class ResistDamageDAHandler : ClientDAHandlerBase<ResistDamageDA>
{
    protected override IEnumerator ExecuteDAInternal(ResistDamageDA action, ClientBattleControllerBase controller)
    {
        yield return null;
        ExecuteAllSubDA(null);
        FinishHandler(action);
    }
}
