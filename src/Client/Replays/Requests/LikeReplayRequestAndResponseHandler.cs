/*
 * Sends a like or its withdrawal and, on success, updates the cached entry if there is one.
 */
namespace ZarnGame.Client;

public sealed class LikeReplayRequestAndResponseHandler(int replayRecordKey, bool like, Action<LikeReplayResponse>? callback = null)
    : TemplateRequestAndResponseHandler<LikeReplayResponse>(callback)
{
    public override void Send() => Send(new LikeReplayRequest(replayRecordKey, like));

    protected override void OnSuccess(LikeReplayResponse response)
    {
        if (ClientDataController.Instance.fromServerData.replayList.TryGetValue(response.recordKey, out var entry))
        {
            // Both values come from the response, not from the like that was sent.
            entry.liked = response.liked;
            entry.recordBase.likes = response.likeCount;
        }
    }
}
