/*
 * Sends the given record keys to ask for their simple replays; success needs no handling beyond
 * the callback.
 */
namespace ZarnGame.Client;

public sealed class GetSimpleReplayListRequestAndResponseHandler(List<int> battleRecordKey, Action<GetSimpleReplayListResponse>? callback = null)
    : TemplateRequestAndResponseHandler<GetSimpleReplayListResponse>(callback)
{
    public override void Send() => Send(new GetSimpleReplayListRequest(battleRecordKey));
}
