/*
 * Adds rarity, size and description to what the base class shows of a decoration. SetData fills
 * the card, and runs again after combining so that the card and the catalogue entry behind it show
 * the new counts.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A decoration's full card.</summary>
public class HomelandFacilityInfoPopup : HomelandFacilityPopupBase
{
    [Part] private Text txt_Rarity = null!;
    [Part] private Text txt_Slot = null!;
    [Part] private Text txt_Desc = null!;
    [Part] private Image img_BG = null!;
    [Part] private SceneObject canCombineOB = null!;
    [Part] private SceneObject buttonPanel = null!;

    /// <summary>
    /// Null if the card was opened without a catalogue entry; then only the card itself is
    /// refreshed.
    /// </summary>
    [NotCopied] private HomelandIllustrationFacilityTemplate? popup;

    /// <param name="entry">The catalogue's entry, which is refreshed after combining.</param>
    public void SetData(HomeLandFacilityExcelEntity deco, bool showButtons, HomelandIllustrationFacilityTemplate? entry)
    {
        // Has to come before CanCombine is read below, which compares the counts that this call
        // stores.
        Fill(deco);
        var rarity = deco.decoRarityExcel!;
        img_BG.Sprite = StaticDataGetter.Load_Homeland_Rarity_Icon(rarity.backgroundImg);
        txt_Rarity.Content = rarity.rarityName;
        txt_Rarity.Color = BattleDisplayUtilities.GetHtmlColor(rarity.rarityColor);
        txt_Slot.Content = $"{deco.Width}x{deco.Height}";
        txt_Desc.Content = deco.itemDesc;
        popup = entry;
        canCombineOB.Active = CanCombine;
        buttonPanel.Active = showButtons;
    }

    protected override void CombineCallback()
    {
        // Passes on the present state of the buttons and the same entry, so only the numbers
        // change.
        SetData(excel, buttonPanel.Active, popup);
        if (popup != null) popup.SetData(excel);
    }
}
