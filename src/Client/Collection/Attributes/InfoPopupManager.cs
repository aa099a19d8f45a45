namespace ZarnGame.Client;

/// <summary>Opens and closes the popup of an attribute row's info button.</summary>
public sealed class InfoPopupManager
{
    public void OnClickInfoButton(string infoIndex, string value) => PopupPanel(infoIndex, value);

    public void PopupPanel(string infoIndex, string value)
    {
        if (Screens.PopupDirectly<CardAttributeInfoPanel>() is { } popup) popup.PreInit(infoIndex, value, ClosePanel);
    }

    public void ClosePanel() => Screens.ClosePopupDirectly<CardAttributeInfoPanel>();
}
