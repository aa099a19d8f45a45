/*
 * Shows how many master keys the player has and picks what a click does. UpdatePanel reads the
 * item count and binds the button to the shop or to opening all chests; a successful opening calls
 * it again through the request's callback.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The button beside the chest slots that opens all chests with a master key, or leads to the shop when there is none.</summary>
[NeedsRect]
public class MainPanel_MasterKey : Component
{
    public const string masterKeyID = "MasterKey";

    [Part] public Text masterKeyNum = null!;
    [Part] public Text openAllNowText = null!;
    [Part] public Text restockKeyText = null!;
    [Part] public ButtonAnimationComponent btn_masterKey = null!;
    [Part] public ButtonAnimationComponent btn_AddKey = null!;

    public void UpdatePanel()
    {
        var row = PlayerItemExcelManager.Instance.GetDataByID(masterKeyID);
        var count = Player.playerItems.GetValueOrDefault(masterKeyID)?.itemNum ?? 0;
        var isEmpty = count < 1;
        // With 0 keys the button stays only if the item can be restocked; with 1 or more it shows
        // either way, provided the backpack is open.
        Object.Active = row is not null && Player.IsBackPackOpen() && (!isEmpty || row.IsRestockable);
        if (!Object.Active) return;

        masterKeyNum.Content = $"{count}";
        openAllNowText.Object.Active = !isEmpty;
        restockKeyText.Object.Active = isEmpty;
        // Without keys the button looks disabled but still takes clicks, which lead to the shop.
        btn_masterKey.SetInteractable(isEmpty ? OnClick_ToShop : OnClick_OpenAll, interactable: true, showInteractable: !isEmpty);
        btn_AddKey.Object.Active = row!.IsRestockable;
    }

    public void OnClick_ToShop() => Screens.GoToShop(EShopPanelAction.GoToConsumable);

    public void OnClick_OpenAll()
    {
        var request = new UsePlayerItemRequestAndResponseHandler(masterKeyID, 1, _ => UpdatePanel());
        // Checked locally first, so a refusal shows its error without a question or a request.
        var result = new UsePlayerItemGOP(masterKeyID, 1).check(Player);
        if (result.IsGeneralSuccsess()) Screens.Ask(Localizer.GetLocalization("UIPlayerItem", "CheckUseMasterKey"), request.Send);
        else request.ErrorHandle(result);
    }
}
