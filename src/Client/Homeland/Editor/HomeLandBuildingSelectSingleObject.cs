/*
 * Shows one entry of the build bar and forwards its click to the panel. SetData_DecoType and
 * SetData_Facility each fill one of the two row fields and clear the other, and the rest of the
 * class tells the two kinds apart by faci_excel being null. RefreshOwnCount can be called again
 * when the stock changes, and it also chooses what a click does.
 */
using Engine;
using static ZarnGame.Client.HomelandScreens;

namespace ZarnGame.Client;

/// <summary>An item of the build bar: a type of decoration, or a decoration with its stock.</summary>
[NeedsRect]
public class HomeLandBuildingSelectSingleObject : Component
{
    [Part] public Text ownCount = null!;
    [Part] private Image icon = null!;
    [Part] private Image rarityFlagIcon = null!;
    [Part] private Image rarityFrameIcon = null!;

    /// <summary>What a type's icon lies on; a decoration's lies on its rarity's frame.</summary>
    [Part] private SceneObject background = null!;
    [Part] private Text itemName = null!;
    [Part] private ButtonAnimationComponent button = null!;
    [Part] private SceneObject mixText = null!;

    [NotCopied] private HomeLandDecoTypeExcelEntity? deco_excel;
    [NotCopied] private HomeLandFacilityExcelEntity? faci_excel;
    [NotCopied] private BuildHomeLandFacilityPanel panel = null!;

    public void SetData_DecoType(BuildHomeLandFacilityPanel owner, HomeLandDecoTypeExcelEntity type)
    {
        panel = owner;
        deco_excel = type;
        // Must be cleared before Show, which reads it to choose between background and rarity
        // frame. It also makes RefreshOwnCount do nothing on an entry that showed a decoration
        // before.
        faci_excel = null;
        Show(type.DecoID, type.decoName);
        AsyncDataGetter.Load_Homeland_Deco_Icon_WithAsync(type.icon, RewardWidgets.Into(icon));
        mixText.Active = ownCount.Object.Active = false;
        button.SetInteractable(OnClick_DecoType, interactable: true, showInteractable: true);
    }

    public void SetData_Facility(BuildHomeLandFacilityPanel owner, HomeLandFacilityExcelEntity deco)
    {
        panel = owner;
        deco_excel = null;
        faci_excel = deco;
        Show(deco.DecoID, deco.itemName);
        ShowDecoration(deco, icon, rarityFlagIcon, rarityFrameIcon);
        RefreshOwnCount();
    }

    public void RefreshOwnCount()
    {
        if (faci_excel is not { } deco) return;
        var (totalCount, remainCount) = (Player.GetDecoAllCount(deco.DecoID), panel.StockOf(deco));
        // Floors and backgrounds aren't used up by placing: owning one is enough to select it, and
        // no number is shown.
        var isCounted = deco.Layer is not (EHomelandDecoLayer.Floor or EHomelandDecoLayer.Background);
        ownCount.Object.Active = isCounted && totalCount > 0;
        ownCount.Content = Counts.Times(Math.Max(0, remainCount));
        mixText.Active = Player.CanCombine(deco);
        // A building with 3 owned and 0 remaining opens the alert, yet its button still looks
        // enabled; a floor with the same numbers is selected. With none owned the button looks
        // disabled but still takes the click, which leads to the alert.
        button.SetInteractable((isCounted ? remainCount : totalCount) > 0 ? OnClick_Facility : OnClick_Empty, interactable: true, totalCount > 0);
    }

    private void Show(string id, string name)
    {
        Object.Name = id;
        itemName.Content = name;
        background.Active = faci_excel == null;
        rarityFlagIcon.Object.Active = rarityFrameIcon.Object.Active = faci_excel != null;
    }

    private void OnClick_DecoType() => panel.OnClick_DecoType(deco_excel!);

    private void OnClick_Facility() => panel.OnClick_SelectFacility(faci_excel!);

    private void OnClick_Empty()
    {
        if (Screens.PopupDirectly<HomelandFacilityAlertPopup>() is { } alert) alert.SetData(faci_excel!, this);
    }
}
