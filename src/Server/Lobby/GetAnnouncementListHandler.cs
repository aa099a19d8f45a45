/*
 * Answers with the announcements that the table lists as ongoing at the server's present time, the
 * same for each sender.
 */
namespace ZarnGame.Server;

public sealed class GetAnnouncementListHandler : RequestHandler<GetAnnouncementListRequest, GetAnnouncementListResponse>
{
    protected override GameOPResultCode Handle(GetAnnouncementListRequest request, GetAnnouncementListResponse response, Account sender)
    {
        response.annList = AnnouncementExcelManager.Instance.GetOngoingAnnouncementList(Now);
        return GameOPResultCode.Success;
    }
}
