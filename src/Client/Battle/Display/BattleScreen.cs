using System.Collections;
using Engine;

namespace ZarnGame;

/// <summary>The screens around the board, for those who show what happens on it.</summary>
public static class BattleScreen
{
    /// <summary>The battle goes on even when the panel doesn't tell that it has gone.</summary>
    private const double LongestHide = 1.999;

    /// <summary>None in battles that nobody plays here.</summary>
    public static BattleInputPanel1? InputPanel => OverlapUIManager.HasInstance && OverlapUIManager.Instance.IsPanelExist<BattleInputPanel1>()
        ? OverlapUIManager.Instance.GetPanel<BattleInputPanel1>()
        : null;

    /// <summary>Ends when the panel has left the screen.</summary>
    public static IEnumerator HideInputPanel()
    {
        if (InputPanel is not { IsShow: true } panel) yield break;
        var isHidden = false;
        panel.Anim_HidePanel(() => isHidden = true);
        for (var end = Clock.RealTime + LongestHide; !isHidden && Clock.RealTime < end;) yield return null;
    }
}
