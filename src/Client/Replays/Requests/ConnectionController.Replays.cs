namespace ZarnGame.Client;

public partial class ConnectionController
{
    /// <summary>The server has counted a share; screens that show that replay listen.</summary>
    public event Action<ShareReplayResponse>? ReplayShared;

    public void SendGetSimpleReplayListRequest(List<int> recordKeys, Action<GetSimpleReplayListResponse> callback) =>
        new GetSimpleReplayListRequestAndResponseHandler(recordKeys, callback).Send();

    internal void NotifyReplayShared(ShareReplayResponse response) => ReplayShared?.Invoke(response);
}
