/*
 * Logs in as a veteran, opens the page of layouts and defines steps that bring up the homeland's
 * popups in turn. The last two steps clear the popups before opening their own, while the
 * decoration step doesn't.
 */
using static ZarnGame.Client.HomelandScreens;

namespace ZarnGame.Client;

/// <summary>The page of layouts, and the popups of the catalogue.</summary>
public sealed class HomelandScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.Veteran);
        Manager.ShowBar<NewPlayerDataBarPanel>().UpdatePlayerInfo();
        Manager.ShowPanel<NewCardDeckPanel>().ShowHomelandPage();
        // Two steps show this row, so the table must contain it.
        var windmill = HomeLandFacilityExcelManager.Instance.GetDataByID("Windmill")!;

        Step("catalogue", OpenCatalogue);
        Step("decoration", () => Manager.PopupDirectly<HomelandFacilityInfoPopup>()!.SetData(windmill, showButtons: true, null));
        Step("out of stock", () =>
        {
            Manager.ClearPopUp();
            Manager.PopupDirectly<HomelandFacilityAlertPopup>()!.SetData(windmill, null);
        });
        Step("guide", () =>
        {
            Manager.ClearPopUp();
            Manager.PopupDirectly<HomelandGuidePopup>();
        });
    }
}
