namespace ZarnGame.Ui;

/// <summary>The panels behind the lobby's bottom bar.</summary>
public partial class OverlapUIManager
{
    private static Type MainPanel => ElementClasses.WithRole(ScreenRoles.Main).Single();

    /// <summary>Nothing is loaded ahead: each screen comes when it is first shown.</summary>
    public void Init(bool shouldLoadMain) { }

    /// <summary>Loads them, so that each opens at once.</summary>
    public void LoadAllMainPanel()
    {
        foreach (var type in MainPanels()) GetPanel(type);
    }

    public void DeleteAllMainPanel()
    {
        foreach (var type in MainPanels()) DeleteUiPanel(type);
    }

    private static IEnumerable<Type> MainPanels() => ElementClasses.WithRole(ScreenRoles.MainTab);
}
