/*
 * Shows the old and the new arena level as text. Confirming, by button or by the phone's back key,
 * closes the popup and passes the new level and Init's callback on to ArenaLevelUpInfoPanel.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The earlier alert for a new arena, with the two levels as text. No screen opens it.</summary>
public class ArenaLevelUpAlertPanel : UIPopupBase
{
    [Part] private LocalizationWithParam beforeArenaLvText = null!;
    [Part] private LocalizationWithParam afterArenaLvText = null!;
    [NotCopied] private int afterLv;
    [NotCopied] private Action? Callback;

    public override bool AutoHideByBlackBackground => false;

    public void Init(int beforeLv, int afterLv, Action? callback)
    {
        this.afterLv = afterLv;
        Callback = callback;
        beforeArenaLvText.Init($"{beforeLv}");
        afterArenaLvText.Init($"{afterLv}");
    }

    /// <summary>
    /// Back counts as confirming, so it leads to the info panel as well and the callback isn't
    /// lost.
    /// </summary>
    public override void OnPress_SmartphonePrev() => OnClick_ShowArenaLevelUpInfoPanel();

    public void OnClick_ShowArenaLevelUpInfoPanel() =>
        Screens.ClosePopupDirectly<ArenaLevelUpAlertPanel>(() => ArenaLevelUpInfoPanel.Open(afterLv, Callback));
}
