using Engine;

namespace ZarnGame.Client;

/// <summary>Tells, in the editor, that none of a decoration is in stock, and how to get one.</summary>
public class HomelandFacilityAlertPopup : HomelandFacilityPopupBase
{
    [Part] private Text middleDesc = null!;

    [NotCopied] private HomeLandBuildingSelectSingleObject? popup;

    /// <param name="item">The build bar's item, which is refreshed after combining.</param>
    public void SetData(HomeLandFacilityExcelEntity deco, HomeLandBuildingSelectSingleObject? item)
    {
        Fill(deco);
        popup = item;
        middleDesc.Content = HomelandScreens.TextOf(CanCombine ? "NotEnoughEntityDesc" : "NotEnoughPieceDesc");
    }

    protected override void CombineCallback()
    {
        if (popup != null) popup.RefreshOwnCount();
        SetData(excel, null);
        OnClick_Close();
    }
}
