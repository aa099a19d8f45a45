/*
 * Gives or withdraws the sender's like, keeping the header's count in step with their mark.
 */
namespace ZarnGame.Server;

public sealed class LikeReplayHandler : RequestHandler<LikeReplayRequest, LikeReplayResponse>
{
    protected override GameOPResultCode Handle(LikeReplayRequest request, LikeReplayResponse response, Account sender)
    {
        response.recordKey = request.replayRecordKey;
        if (Get<ReplayTable>().Find(request.replayRecordKey)?.recordBase is not { } header) return GameOPResultCode.ReplayNotFound;
        var mark = Get<ReplayMarkTable>().Open(sender.Key, header.key);
        // A new mark has no like, so withdrawing one that was never given changes nothing and
        // still succeeds; only a repeated like is answered with ReplayAlreadyLiked.
        var isRepeated = mark.Likes == request.like;
        if (!isRepeated) header.likes += request.like ? 1 : -1;
        mark.Likes = request.like;
        response.liked = request.like;
        response.likeCount = header.likes;
        return isRepeated && request.like ? GameOPResultCode.ReplayAlreadyLiked : GameOPResultCode.Success;
    }
}
