/*
 * Waits a frame, then updates a changed buff's count; the dice are refreshed too, which a mere
 * countdown doesn't do.
 */
using System.Collections;

namespace ZarnGame.Battle;

public class ModifyBuffDAHandler : ClientDAHandlerBase<ModifyBuffDA>
{
    protected override IEnumerator ExecuteDAInternal(ModifyBuffDA action, ClientBattleControllerBase controller)
    {
        yield return null;
        controller.RefreshInputs(EUIType.Dice | EUIType.Info);
        controller.ShowBuffCount(action.playerIndex, action.buffId);
        FinishHandler(action);
    }
}
