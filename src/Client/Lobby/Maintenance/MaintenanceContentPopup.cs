/*
 * Shows the title and text of one maintenance. SetData comes before opening, and a null row leaves
 * both texts as they were.
 */
using Engine;

namespace ZarnGame.Client;

public class MaintenanceContentPopup : UIPopupBase
{
    [Part] public Text titleText = null!;
    [Part] public Text contextText = null!;

    public void SetData(MaintenanceExcelEntity? row)
    {
        if (row is not null)
        {
            titleText.Content = row.title;
            contextText.Content = row.context;
        }
    }

    public void OnClick_ClosePopup() => Screens.ClosePopupDirectly<MaintenanceContentPopup>();
}
