using Engine;

namespace ZarnGame;

/// <summary>Shows the player's buffs for as long as it is pressed.</summary>
[NeedsRect]
public class PlayerBuffInfo_PointerFunc : Component, IPressHandler
{
    /// <summary>None as long as the game has no such list.</summary>
    private static Type? Buffs => ElementClasses.Find("PlayerBuffInfoPanel");

    public void OnPointerDown(PointerEvent e)
    {
        if (Buffs is { } list) OverlapUIManager.Instance.PopupDirectly(list, showWithTransparentPanel: true);
    }

    public void OnPointerUp(PointerEvent e)
    {
        if (Buffs is { } list) OverlapUIManager.Instance.ClosePopupDirectly(list);
    }
}
