/*
 * Shows one decoration in the grid with its icon, name and progress towards combining. SetData
 * fills it from the player's current counts and may be called again at any time to refresh it. A
 * press opens the info card, which gets this entry so that it can refresh it after combining.
 */
using Engine;
using static ZarnGame.Client.HomelandScreens;

namespace ZarnGame.Client;

/// <summary>A decoration in the catalogue's grid; grey while the player owns none.</summary>
[NeedsRect]
public class HomelandIllustrationFacilityTemplate : Component
{
    [Part] private Text txtItemName = null!;
    [Part] private Text txtPieces = null!;
    [Part] private Image imgIcon = null!;
    [Part] private Image imgFrame = null!;
    [Part] private Image imgFlag = null!;
    [Part] private Slider barOB = null!;
    [Part] private SceneObject wordOB = null!;
    [Part] private ButtonAnimationComponent button = null!;

    [field: NotCopied]
    public HomeLandFacilityExcelEntity excel { get; private set; } = null!;

    public bool CanCombine => Player.CanCombine(excel);

    public void SetData(HomeLandFacilityExcelEntity deco)
    {
        // Set first, because CanCombine below reads it.
        excel = deco;
        Object.Name = deco.DecoID;
        txtItemName.Content = deco.itemName;
        ShowDecoration(deco, imgIcon, imgFlag, imgFrame);
        var (pieces, needed) = (Player.GetDecoPieceCount(deco.DecoID), deco.decoRarityExcel!.requirNum);
        // The word and the bar exclude each other: the bar shows progress only until there are
        // enough pieces.
        wordOB.Active = CanCombine;
        barOB.Object.Active = !CanCombine;
        // Without the cast, whole division would give 0 for 3 of 10 instead of .3.
        barOB.Value = (float)pieces / needed;
        txtPieces.Content = $"{pieces}/{needed}";
        // Stays pressable even when none is owned, so that the card can be opened for a decoration
        // the player still lacks.
        button.SetInteractable(interactable: true, showInteractable: Player.GetDecoAllCount(deco.DecoID) > 0);
    }

    public void OnClick()
    {
        if (Screens.PopupDirectly<HomelandFacilityInfoPopup>() is { } card) card.SetData(excel, showButtons: true, this);
    }
}
