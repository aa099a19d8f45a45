/*
 * Sends the parameterless request for the maintenance list and leaves the optional callback to its
 * base.
 */
namespace ZarnGame.Client;

public sealed class GetMaintenanceListRequestAndResponseHandler(Action<GetMaintenanceListResponse>? callback = null)
    : TemplateRequestAndResponseHandler<GetMaintenanceListResponse>(callback)
{
    public override void Send() => Send(new GetMaintenanceListRequest());
}
