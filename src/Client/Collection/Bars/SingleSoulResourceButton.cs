/*
 * Shows the player's soul count, or 0 while there is no player data, and handles the shop and info
 * clicks. The text changes only in UpdateSoul, which has to be called again after the count
 * changes.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The player's souls, with a way to the shop and an explanation.</summary>
[NeedsRect]
public class SingleSoulResourceButton : Component
{
    [Part] public Text soulText = null!;
    [Part] public RectTransform infoPos = null!;

    public void UpdateSoul() => soulText.Content = $"{Player.playerDBEntity?.AccountSoul ?? 0}";

    public void OnCick_BuySoul()
    {
        // The button may also stand outside a card popup; then there is nothing to close.
        if (GetComponentInParent<CardInfoPopupBase>() is { } popup) popup.ClosePanel();
        Screens.GoToShop(EShopPanelAction.GoToGold);
    }

    public void OnClick_Info() =>
        Screens.ShowBar<DescriptionPopup>().Init(infoPos, Localizer.GetLocalization("UIResourceBar", "SoulDesc"), EShowDirection.CopyTarget);
}
