/*
 * Holds one maintenance row together with the callback for a click. SetData and ClearData switch
 * the line between filled and hidden, so that the popup can reuse it. A click passes the line
 * itself, and the receiver reads the row through GetData.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A line of the <see cref="MaintenancePopup"/>.</summary>
public class MaintenanceTitlePanel : Component
{
    [Part] public Text titleText = null!;
    [Part] public Text timeText = null!;

    [NotCopied] private MaintenanceExcelEntity? excel;
    private Action<MaintenanceTitlePanel>? Del_OnClick;

    public MaintenanceExcelEntity? GetData() => excel;

    public void SetData(MaintenanceExcelEntity row, Action<MaintenanceTitlePanel> onClick)
    {
        excel = row;
        Del_OnClick = onClick;
        Object.Active = true;
        titleText.Content = row.title;
        timeText.Content = row.startTime.GetFormatedTime(DateTimeExtension.DATE_FORMAT);
    }

    /// <summary>Also hides the line.</summary>
    public void ClearData()
    {
        excel = null;
        Del_OnClick = null;
        titleText.Content = "";
        timeText.Content = "";
        Object.Active = false;
    }

    /// <summary>
    /// Does nothing on a cleared line, whose callback is null.
    /// </summary>
    public void OnClick_ShowAnnouncement() => Del_OnClick?.Invoke(this);
}
