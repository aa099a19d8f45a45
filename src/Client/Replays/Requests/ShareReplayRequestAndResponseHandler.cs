namespace ZarnGame.Client;

/// <summary>Counts that a replay has been sent to a friend or to the union.</summary>
public sealed class ShareReplayRequestAndResponseHandler(int replayRecordKey, Action<ShareReplayResponse>? callback = null)
    : TemplateRequestAndResponseHandler<ShareReplayResponse>(callback)
{
    public override void Send() => Send(new ShareReplayRequest(replayRecordKey));

    protected override void OnSuccess(ShareReplayResponse response)
    {
        if (ClientDataController.Instance.fromServerData.replayList.TryGetValue(response.recordKey, out var entry))
            entry.recordBase.shares = response.shareCount;
        connectionController.NotifyReplayShared(response);
    }
}
