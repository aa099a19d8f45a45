using Engine;

namespace ZarnGame;

/// <summary>A decoration's full card.</summary>
public class HomelandFacilityInfoPopup : HomelandFacilityPopupBase
{
    [Part] private Text txt_Rarity = null!;
    [Part] private Text txt_Slot = null!;
    [Part] private Text txt_Desc = null!;
    [Part] private Image img_BG = null!;
    [Part] private SceneObject canCombineOB = null!;
    [Part] private SceneObject buttonPanel = null!;

    [NotCopied] private HomelandIllustrationFacilityTemplate? popup;

    /// <param name="entry">The catalogue's entry, which is refreshed after combining.</param>
    public void SetData(HomeLandFacilityExcelEntity deco, bool showButtons, HomelandIllustrationFacilityTemplate? entry)
    {
        Fill(deco);
        var rarity = deco.decoRarityExcel!;
        img_BG.Sprite = StaticDataGetter.Load_Homeland_Rarity_Icon(rarity.backgroundImg);
        (txt_Rarity.Content, txt_Rarity.Color) = (rarity.rarityName, BattleDisplayUtilities.GetHtmlColor(rarity.rarityColor));
        (txt_Slot.Content, txt_Desc.Content) = ($"{deco.Width}x{deco.Height}", deco.itemDesc);
        (popup, canCombineOB.Active, buttonPanel.Active) = (entry, CanCombine, showButtons);
    }

    protected override void CombineCallback()
    {
        SetData(excel, buttonPanel.Active, popup);
        if (popup != null) popup.SetData(excel);
    }
}
