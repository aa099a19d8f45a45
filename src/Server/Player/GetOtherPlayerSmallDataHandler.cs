/*
 * Looks up the small data of the requested players, for the first 50 keys at most; a null key list
 * counts as empty.
 */
namespace ZarnGame.Server;

public sealed class GetOtherPlayerSmallDataHandler : RequestHandler<GetOtherPlayerSmallDataRequest, GetOtherPlayerSmallDataResponse>
{
    private const int MaxKeys = 50;

    protected override GameOPResultCode Handle(GetOtherPlayerSmallDataRequest request, GetOtherPlayerSmallDataResponse response, Account sender)
    {
        response.playerDatas = Accounts.SmallDataOf((request.playerKeys ?? []).Take(MaxKeys));
        return GameOPResultCode.Success;
    }
}
