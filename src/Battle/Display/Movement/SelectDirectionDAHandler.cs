using System.Collections;

namespace ZarnGame.Battle;

/// <summary>The token stands still at the fork while the battle asks where to go.</summary>
public class SelectDirectionDAHandler : ClientDAHandlerBase<SelectDirectionDA>
{
    protected override IEnumerator ExecuteDAInternal(SelectDirectionDA action, ClientBattleControllerBase controller)
    {
        controller.FindCharacter(action.targetPlayerIndex, this).SetDirectSpeed(0);
        FinishHandler(action);
        yield break;
    }
}
