/*
 * Lists a hero's skins in pooled views and tracks the one selected. Init fills the views and
 * selects the active skin; each click comes back through Choose, which updates the check marks and
 * decides which button is offered. Confirming closes the popup and sends the change, while the
 * other buttons lead to the shop or the reward page. Figures are created in OnShowAnimationStart,
 * which needs the views that Init has filled.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Lets the player choose a hero's skin. One that they don't own leads to the shop or to the hero's rewards.</summary>
public class ChangeCharSkinPopup : UIPopupBase
{
    /// <summary>A hero with one skin gets an empty slot beside it.</summary>
    private const int FewestViews = 2;

    [Part] public Transform popuplateModelPlace = null!;
    [Part] public SingleCharInChangeSkinPopup singleCharPre = null!;
    [Part] public SceneObject confirmButton = null!;
    [Part] public ButtonAnimationComponent_WithLevel goShopButton = null!;
    [Part] private SceneObject rewardsButton = null!;

    [NotCopied] private readonly List<SingleCharInChangeSkinPopup> instantiateModelList = [];
    [NotCopied] private int charCardID;
    [NotCopied] private string nowActiveModelID = "";

    /// <summary>Fills the popup and marks the hero's new skins as seen.</summary>
    public void Init(int charCardID)
    {
        // Has to be set before the filter below, because IsUsable looks up owned skins by this
        // field.
        this.charCardID = charCardID;
        // Skins that the player can't use are listed only if their row asks for it with
        // ShowIfNotHave.
        var skins = CharacterModelExcelManager.Instance.GetModelListByCharID(charCardID).FindAll(skin => IsUsable(skin) || skin.ShowIfNotHave);
        var count = Math.Max(skins.Count, FewestViews);
        while (instantiateModelList.Count < count)
            instantiateModelList.Add(SceneObject.Instantiate(singleCharPre.Object, popuplateModelPlace).GetComponent<SingleCharInChangeSkinPopup>()!);
        foreach (var (index, view) in instantiateModelList.Index())
        {
            view.Object.Active = index < count;
            // Null past the end of the list: a hero with one skin gets count 2, and view 1 is
            // initialised as an empty slot.
            var skin = skins.ElementAtOrDefault(index);
            view.Init(skin, ownThis: skin != null && IsUsable(skin), Choose);
        }
        // Runs after the views are filled, since each one compares its own skin with the chosen
        // id.
        Choose(Player.GetNowActiveCharSkinID(charCardID), isOwned: true);
        // Reports the usable skins only; a listed skin that the player lacks isn't marked as seen.
        SendSeenCharSkinRequest([.. skins.Where(IsUsable).Select(skin => skin.CharModelID)]);
    }

    public override void OnShowAnimationStart()
    {
        base.OnShowAnimationStart();
        // The rigs need the popup's canvas order, so they are created here and not in Init.
        instantiateModelList.ForEach(view => view.SetRigOrder(getNowCanvasOrder()));
    }

    public void Onclick_Close() => Screens.ClosePopupDirectly<ChangeCharSkinPopup>();

    public void Onclick_ConfirmButton() => Screens.ClosePopupDirectly<ChangeCharSkinPopup>(SendChangePlayerSkin);

    public void Onclick_GoToShopPanel() => Screens.ClosePopupDirectly<ChangeCharSkinPopup>(GoToShopPanel);

    public void Onclick_GoToRewards()
    {
        Screens.GetPopup<CharCardInfoPanel>().SwitchPanel(CharCardInfoPanel.CharCardPage.Unlock);
        Onclick_Close();
    }

    /// <summary>
    /// A default skin is usable without an ownership record; any other needs an entry under this
    /// hero.
    /// </summary>
    private bool IsUsable(CharacterModelExcelEntity skin) =>
        skin.IsDefaultModel || Player.ownedCharSkin?.GetValueOrDefault(charCardID)?.ContainsKey(skin.CharModelID) == true;

    /// <summary>
    /// Leaves one of three buttons active: confirm for an owned skin, shop for an unowned one that
    /// is sold, rewards for an unowned one that isn't. A skin without a table row counts as not
    /// sold.
    /// </summary>
    private void Choose(string modelID, bool isOwned)
    {
        nowActiveModelID = modelID;
        instantiateModelList.ForEach(view => view.AutoSetActive(modelID));
        confirmButton.Active = isOwned;
        var isSold = CharacterModelExcelManager.Instance.GetDataByID(modelID)?.Buyable == true;
        rewardsButton.Active = !isOwned && !isSold;
        goShopButton.Object.Active = !isOwned && isSold;
        if (goShopButton.Object.Active) goShopButton.SetEnable(goShopButton.GetPressEnable(), forceRefresh: true);
    }

    private void SendSeenCharSkinRequest(List<string> seen) =>
        new UpdateNewCharSkinHintRequestAndResponseHandler(charCardID, seen, _ => ClientDataController.Instance.NotifyChanged(PlayerChange.Cards)).Send();

    private void SendChangePlayerSkin()
    {
        // Confirming the skin that is already active sends no request.
        if (Player.GetNowActiveCharSkinID(charCardID) == nowActiveModelID) return;
        new ChangePlayerCharSkinRequestAndResponseHandler(charCardID, nowActiveModelID, response =>
        {
            // On failure nothing is announced and no view refreshes; only a success notifies the
            // card listeners and updates the info popup's icon, if that popup is the current one.
            if (!response.Result.IsGeneralSuccsess()) return;
            Screens.ShowLifeTimeMessage(Localizer.GetLocalization("UIChangeCharSkin", "ChangeSkinSuccessText"));
            ClientDataController.Instance.NotifyChanged(PlayerChange.Cards);
            if (Screens.currentPopup is CharCardInfoPanel info) info.RefrshCharSkinIcon();
        }).Send();
    }

    private void GoToShopPanel()
    {
        // The hero's info popup is closed as well before the shop opens at the group of the
        // selected skin.
        Screens.ClosePopupDirectly<CharCardInfoPanel>();
        SkinSources.Open(EUnlockSkinPlaceType.Shop, CharacterModelExcelManager.Instance.GetDataByID(nowActiveModelID)?.shopExcelGroupID ?? "");
    }
}
