using System.Collections;
using Engine;

namespace ZarnGame.Battle;

public static class InputPanelExit
{
    /// <summary>A timeout in case the panel never reports that it has left.</summary>
    private const double MostTime = 1.999;

    /// <summary>Ends when the panel can't be seen any more.</summary>
    public static IEnumerator LeaveScreen(this BattleInputPanel1 panel)
    {
        if (panel.hasPlayedEnd) yield break;
        panel.hasPlayedEnd = true;
        CutinManager.Instance.HideCutin();
        if (BattleHistoryPopup.Shown is { } history) history.HideButton();

        var isHidden = false;
        panel.Anim_HidePanel(() => isHidden = true);
        var latest = Clock.RealTime + MostTime;
        yield return Wait.Until(() => isHidden || Clock.RealTime > latest);
    }
}
