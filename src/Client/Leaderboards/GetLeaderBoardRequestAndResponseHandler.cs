namespace ZarnGame.Client;

/// <summary>Asks for a window of an event's board. It shows no refusal: the callback gets every response.</summary>
public sealed class GetLeaderBoardRequestAndResponseHandler(
    ELeaderBoardType boardType,
    ELeaderBoardTarget boardTarget,
    string? strParam,
    int mainKey,
    int startIndex,
    int itemCount,
    bool forceContainsMe,
    Action<GetLeaderBoardResponse>? callback)
    : TemplateRequestAndResponseHandler<GetLeaderBoardResponse>(callback)
{
    public override void Send() => Send(new GetLeaderBoardRequest(boardType, boardTarget, strParam, null, mainKey, startIndex, itemCount, forceContainsMe));
}
