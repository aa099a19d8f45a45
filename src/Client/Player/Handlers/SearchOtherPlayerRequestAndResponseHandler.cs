/*
 * Sends a name search with the number of results wanted; the answer goes to the callback.
 */
namespace ZarnGame.Client;

public sealed class SearchOtherPlayerRequestAndResponseHandler(string searchName, int queryNumber, Action<SearchOtherPlayerResponse>? callback = null)
    : TemplateRequestAndResponseHandler<SearchOtherPlayerResponse>(callback)
{
    public override void Send() => Send(new SearchOtherPlayerRequest(searchName, queryNumber));
}
