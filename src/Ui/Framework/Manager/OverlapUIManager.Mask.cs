/*
 * Fits the one mask that popups share to the current popup, and hides it when none is left.
 */
namespace ZarnGame.Ui;

/// <summary>The mask dims the screen behind popups.</summary>
public partial class OverlapUIManager
{
    private BlackPanel Mask => GetPanel<BlackPanel>(EUIPanelType.Popup);

    public void HideBlackPanel()
    {
        // Without this check, Mask would load a missing panel only to hide it.
        if (IsPanelExist<BlackPanel>()) Mask.Hide();
    }

    /// <summary>Brings the mask back behind the current popup.</summary>
    public void SetBlackPanelAfterHide()
    {
        Mask.Show();
        Mask.Transform.SetAsLastSibling();
        // Moved after the mask, so that the popup ends up above it.
        if (currentPopup is { } popup) popup.Transform.SetAsLastSibling();
    }

    /// <summary>Without fading.</summary>
    private void RemoveBlackPanel()
    {
        if (!IsPanelExist<BlackPanel>()) return;
        Mask.SwitchOff();
        Mask.ReactivePanelAndBar();
    }

    private void RefreshMask()
    {
        // With no current popup the mask stays as it is; GoOnWithPopups hides it.
        if (currentPopup is not { } popup) return;
        if (!Mask.IsOpen) Mask.Show();
        Mask.SetNumberOfBlurs(popup.blackPanelNumberOfBlurs);
        Mask.SetBlackPanel(previousPopUpStack, popup);
    }
}
