namespace ZarnGame;

/// <summary>Screens of other features, known by the names of their classes. Those that aren't seen are left alone.</summary>
public partial class OverlapUIManager
{
    public void Hide(string name)
    {
        if (FindLoaded(name) is { } element && (element.IsShow || element.IsOpen)) element.Hide();
    }

    public void ClosePopupDirectly(string name)
    {
        if (FindLoaded(name) is { } popup && (popup.IsShow || popup.IsOpen)) ClosePopupDirectly(popup.GetType());
    }

    internal UIBase? FindLoaded(string name) => uiTable.FirstOrDefault(entry => entry.Key.Name == name).Value is { } found && found != null ? found : null;
}
