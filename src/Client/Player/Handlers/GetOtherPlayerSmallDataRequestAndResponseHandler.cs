/*
 * Requests the short records of several players in a single message, with the answer going to the
 * callback.
 */
namespace ZarnGame.Client;

public sealed class GetOtherPlayerSmallDataRequestAndResponseHandler(List<string> playerKeys, Action<GetOtherPlayerSmallDataResponse>? callback = null)
    : TemplateRequestAndResponseHandler<GetOtherPlayerSmallDataResponse>(callback)
{
    public override void Send() => Send(new GetOtherPlayerSmallDataRequest(playerKeys));
}
