/*
 * Requests the announcement list and leaves the response to the optional callback, storing nothing
 * itself.
 */
namespace ZarnGame.Client;

public sealed class GetAnnouncementListRequestAndResponseHandler(Action<GetAnnouncementListResponse>? callback = null)
    : TemplateRequestAndResponseHandler<GetAnnouncementListResponse>(callback)
{
    public override void Send() => Send(new GetAnnouncementListRequest());
}
