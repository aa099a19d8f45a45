/*
 * Requests another player's details by playerKey and passes the name override along unchanged; the
 * caller gets the answer through the callback given to the base class.
 */
namespace ZarnGame.Client;

public sealed class GetOtherPlayerInfoRequestAndResponseHandler(
    SmallPlayerData smallPlayerData,
    bool wantToOverrideName,
    string? overrideName,
    Action<GetOtherPlayerInfoResponse>? callback = null)
    : TemplateRequestAndResponseHandler<GetOtherPlayerInfoResponse>(callback)
{
    public override void Send() => Send(new GetOtherPlayerInfoRequest(smallPlayerData.playerKey, wantToOverrideName, overrideName));
}
