/*
 * Brings the panel up to date with what can be played: four areas for this client's own player,
 * while for others only HandUsability runs, which hides the marks unless the battle is spectated.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Battle;

public class ClientRefreshHandCardAttackRangeDAHandler : ClientDAHandlerBase<ClientRefreshHandCardAttackRangeDA>
{
    protected override IEnumerator ExecuteDAInternal(ClientRefreshHandCardAttackRangeDA action, ClientBattleControllerBase controller)
    {
        yield return null;
        if (action.casterIndex == DisplayerHandler.Instance.thisClientIndex)
            controller.RefreshInputs(EUIType.Hand | EUIType.Skill | EUIType.Dice | EUIType.Info);
        HandUsability.Show(action.casterIndex);
        FinishHandler(action);
    }
}
