/*
 * Tries the tabs, then the pages, which go from 2 to 5, then the selection, from "Everybody" to
 * "On request".
 */
namespace ZarnGame.Ui;

/// <summary>Tabs, pages and selections.</summary>
public sealed class WidgetsTabsScene : WidgetsScene
{
    protected override void BuildWidgets()
    {
        var sample = Show<WidgetsTabs>();
        Step("another tab", () => sample.Open(1));
        Step("last page", sample.pages.OnClick_LastPage);
        Step("next text", sample.selection.OnClick_Next);
    }
}
