namespace ZarnGame.Client;

/// <summary>Asks for a page of each board. It shows no refusal: the callback gets every response.</summary>
/// <param name="pages">From 0. Like <paramref name="perPageCounts"/>, its last entry holds for all further boards.</param>
public sealed class GeneralLeaderboardRequestHandler(
    List<string> boardIds, Action<GeneralLeaderboardResponse> callback, List<int> pages, List<int> perPageCounts)
    : TemplateRequestAndResponseHandler<GeneralLeaderboardResponse>(callback)
{
    public override void Send() => Send(new GeneralLeaderboardRequest(boardIds, pages, perPageCounts));
}
