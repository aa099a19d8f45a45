/*
 * Answers with the maintenances that end after now, so running and coming ones are listed and one
 * ending this instant is not.
 */
namespace ZarnGame.Server;

public sealed class GetMaintenanceListHandler : RequestHandler<GetMaintenanceListRequest, GetMaintenanceListResponse>
{
    protected override GameOPResultCode Handle(GetMaintenanceListRequest request, GetMaintenanceListResponse response, Account sender)
    {
        response.maintenanceList = MaintenanceExcelManager.Instance.GetList().FindAll(maintenance => maintenance.endTime > Now);
        return GameOPResultCode.Success;
    }
}
