/*
 * Holds the board back until the input panel's start animation is over, then builds it from the
 * action and finishes only when the building is done.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Client;

public class InitMapDAHandler_RewardMap : ClientDAHandlerBase_RewardMap<InitMapDA>
{
    protected override IEnumerator ExecuteDAInternal(InitMapDA action, ClientBattleControllerBase controller)
    {
        var panel = RewardMapInputPanel.Instance;
        yield return Wait.While(() => panel.StartAnimPlaying);
        yield return BoardBuilder.Build(controller, action, static (view, slot) => view.SetData(slot, null, false), "MapSlot2Texture");
        FinishHandler(action);
    }
}
