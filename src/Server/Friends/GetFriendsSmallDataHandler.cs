/*
 * Answers with the sender's friend list, built afresh from the stored pairs by the same ListOf
 * that fills the lists pushed to clients.
 */
namespace ZarnGame.Server;

public sealed class GetFriendsSmallDataHandler : RequestHandler<GetFriendsSmallDataRequest, GetFriendsSmallDataResponse>
{
    protected override GameOPResultCode Handle(GetFriendsSmallDataRequest request, GetFriendsSmallDataResponse response, Account sender)
    {
        response.friendDic = Get<Friendships>().ListOf(sender.Key);
        return GameOPResultCode.Success;
    }
}
