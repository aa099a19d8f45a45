using Engine;

namespace ZarnGame.Unseen;

/// <summary>Shows the player's buffs for as long as it is pressed.</summary>
[NeedsRect]
public class PlayerBuffInfo_PointerFunc : Component, IPressHandler
{
    public void OnPointerDown(PointerEvent e) => Screens.PopupDirectly<PlayerBuffInfoPanel>(showWithTransparentPanel: true);

    public void OnPointerUp(PointerEvent e) => Screens.ClosePopupDirectly<PlayerBuffInfoPanel>();
}
