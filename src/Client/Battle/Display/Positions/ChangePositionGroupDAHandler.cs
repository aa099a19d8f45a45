using System.Collections;

namespace ZarnGame;

/// <summary>Players change places, all at the same time.</summary>
public class ChangePositionGroupDAHandler : ClientDAHandlerBase<ChangePositionGroupDA>
{
    protected override IEnumerator ExecuteDAInternal(ChangePositionGroupDA action, ClientBattleControllerBase controller)
    {
        ExecuteAllSubDA(() => FinishHandler(action));
        yield break;
    }
}
