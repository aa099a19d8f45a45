/*
 * Routes by the given place: one value leads to the shop panel, one to the lobby's mail, and any
 * other only shows a short message.
 */
namespace ZarnGame.Client;

/// <summary>Leads the player to where a dice or wonder skin can be had.</summary>
internal static class SkinSources
{
    public static void Open(EUnlockSkinPlaceType place, string shopGroupID)
    {
        var screens = Screens;
        switch (place)
        {
            case EUnlockSkinPlaceType.Shop:
                // This case closes the skin popup itself, before the shop panel is shown.
                screens.ClosePopupDirectly(nameof(ChangeWonderSkinPopup));
                screens.ShowPanel<ShopPanel>().SetLastActionForSkinUse(EShopPanelAction.GoToTop, shopGroupID);
                break;
            case EUnlockSkinPlaceType.MailBox:
                LobbyFeatures.Open("mail");
                break;
            default:
                screens.ShowLifeTimeMessage(Localizer.GetLocalization(nameof(ChangeWonderSkinPopup), "NoWhereToBuy"));
                break;
        }
    }
}
