/*
 * Raises the replay's share count and returns it; the same player can raise it again. A count
 * above zero keeps ReplayExpiry from deleting the replay.
 */
namespace ZarnGame.Server;

public sealed class ShareReplayHandler : RequestHandler<ShareReplayRequest, ShareReplayResponse>
{
    protected override GameOPResultCode Handle(ShareReplayRequest request, ShareReplayResponse response, Account sender)
    {
        response.recordKey = request.replayRecordKey;
        if (Get<ReplayTable>().Find(request.replayRecordKey)?.recordBase is not { } header) return GameOPResultCode.ReplayNotFound;
        response.shareCount = ++header.shares;
        return GameOPResultCode.Success;
    }
}
