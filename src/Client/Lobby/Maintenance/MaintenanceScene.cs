/*
 * Walks the maintenance popup through its looks by handing it made-up answers: no rows, the rows
 * of the local table, and an opened text.
 */
namespace ZarnGame.Client;

public sealed class MaintenanceScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.New);
        var popup = Manager.PopupDirectly<MaintenancePopup>()!;
        Step("none", () => popup.OnReceiveResponse(new GetMaintenanceListResponse(GameOPResultCode.Success)));
        Step("two", () => popup.OnReceiveResponse(new GetMaintenanceListResponse(GameOPResultCode.Success, MaintenanceExcelManager.Instance.GetList())));
        // Needs the step before it, which fills the line clicked here.
        Step("text", () => popup.gridTrans.Object.GetComponentInChildren<MaintenanceTitlePanel>()!.OnClick_ShowAnnouncement());
    }
}
