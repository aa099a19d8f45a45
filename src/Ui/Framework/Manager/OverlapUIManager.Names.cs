namespace ZarnGame.Ui;

/// <summary>Screens of other features, known by the names of their classes. Those that aren't seen are left alone.</summary>
public partial class OverlapUIManager
{
    public void Hide(string name)
    {
        if (FindSeen(name) is { } element) element.Hide();
    }

    public void ClosePopupDirectly(string name)
    {
        if (FindSeen(name) is { } popup) ClosePopupDirectly(popup.GetType());
    }

    public UIBase? FindLoaded(string name) => uiTable.FirstOrDefault(entry => entry.Key.Name == name).Value is { } found && found != null ? found : null;

    private UIBase? FindSeen(string name) => FindLoaded(name) is { } found && (found.IsShow || found.IsOpen) ? found : null;
}
