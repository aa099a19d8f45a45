/*
 * Sends the requests to add to the union's log, to fetch it and to mark it as read. Adding and
 * fetching store nothing here, while marking it read updates the player's record.
 */
namespace ZarnGame.Client;

/// <summary>The entry itself comes back as an event.</summary>
public sealed class AddUnionLogRequestAndResponseHandler(UnionLogData content, Action<AddUnionLogResponse>? callback = null)
    : UnionRequestHandler<AddUnionLogResponse>(callback)
{
    public override void Send() => SendChecked(new AddUnionLogRequest(content), new AddUnionLogGOP());
}

/// <summary>The logs reach only the callback.</summary>
public sealed class GetUnionLogRequestAndResponseHandler(Action<GetUnionLogResponse>? callback = null) : UnionRequestHandler<GetUnionLogResponse>(callback)
{
    public override void Send() => SendChecked(new GetUnionLogRequest(), new GetUnionLogGOP());
}

public sealed class ReadUnionMsgRequestAndResponseHandler() : UnionRequestHandler<ReadUnionMsgResponse>(null)
{
    public override void Send() => SendChecked(new ReadUnionMsgRequest(), new ReadUnionMsgGOP());

    /// <summary>
    /// The time comes from the answer, so the local clock has no part in what counts as read.
    /// </summary>
    protected override void OnSuccess(ReadUnionMsgResponse response) => Player.playerDBEntity!.LastReadUnionMsgTime = response.readTime;
}
