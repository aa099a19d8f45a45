/*
 * Shows a decoration in a row of the gacha's list and opens its info popup, without buttons, on a
 * click. Init is called at the end of the base class's Set and remembers the decoration; the
 * variant for pieces changes only the name.
 */
using Engine;

namespace ZarnGame.Client;

public class GachaItemInfo_Deco(GachaItemInfo_PrefabSetting row) : GachaItemInfo_Base(row)
{
    private HomeLandFacilityExcelEntity? shown;

    public override void OnClickSelfBtn()
    {
        if (shown != null && Screens.PopupDirectly<HomelandFacilityInfoPopup>() is { } card) card.SetData(shown, showButtons: false, null);
    }

    protected virtual string NameOf(HomeLandFacilityExcelEntity deco) => deco.itemName;

    protected override void Init(GachaItemExcelEntity item)
    {
        // Both the decoration and its rarity row are needed. If either is missing, the error is
        // logged and nothing is remembered, so a click does nothing.
        if (item.DecoRow is not { decoRarityExcel: { } rarity } deco)
        {
            Log.Error($"No Deco Excel Data with id : {item.itemName}");
            return;
        }
        shown = deco;
        Row.rarityImg.Object.Active = true;
        Row.rarityText.Object.Active = false;
        Row.itemName.Content = NameOf(deco);
        Row.rarityImg.Sprite = StaticDataGetter.Load_Homeland_Rarity_Icon(rarity.gachaImg);
        Row.decoImg.Sprite = StaticDataGetter.Load_Homeland_Facility_Icon(deco.UIImage);
    }
}
