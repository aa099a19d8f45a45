namespace ZarnGame;

/// <summary>Screens of other features, known by the names of their classes. Those that aren't seen are left alone.</summary>
public partial class OverlapUIManager
{
    public void Hide(string name)
    {
        if (FindLoaded(name) is { IsShow: true } element) element.Hide();
    }

    public void ClosePopupDirectly(string name)
    {
        if (FindLoaded(name) is { IsShow: true } popup) ClosePopupDirectly(popup.GetType());
    }

    internal UIBase? FindLoaded(string name) => uiTable.FirstOrDefault(entry => entry.Key.Name == name).Value is { } found && found != null ? found : null;
}
