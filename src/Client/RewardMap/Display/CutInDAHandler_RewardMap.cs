/*
 * Waits a frame, then fills the cut-in panel with a localized title and shows it. The callback
 * given to Init finishes the action, not the end of this coroutine.
 */
using System.Collections;

namespace ZarnGame.Client;

/// <summary>Announces the game, whatever the action says.</summary>
public class CutInDAHandler_RewardMap : ClientDAHandlerBase_RewardMap<CutInDA>
{
    protected override IEnumerator ExecuteDAInternal(CutInDA action, ClientBattleControllerBase controller)
    {
        yield return null;
        var title = Localizer.GetLocalization("UIRewardMap", "cutInTitle");
        Screens.GetPanel<PureStringCutInPanel>(EUIPanelType.CutIn).Init(title, () => FinishHandler(action));
        Screens.CutIn<PureStringCutInPanel>();
    }
}
