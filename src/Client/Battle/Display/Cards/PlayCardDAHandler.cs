using System.Collections;

namespace ZarnGame;

public class PlayCardDAHandler : ClientDAHandlerBase<PlayCardDA>
{
    protected override IEnumerator ExecuteDAInternal(PlayCardDA action, ClientBattleControllerBase controller)
    {
        yield return null;
        controller.RefreshInputs(EUIType.Hand | EUIType.Info);
        if (controller.GetInputPanel() is { } panel) panel.UseCardAnimtion(action, () => FinishHandler(action));
        else FinishHandler(action);
    }
}
