/*
 * Trims and lower-cases the typed text, then has the matching keys queried on the pool. The reply
 * is completed in the callback, once the keys have arrived and been turned into small data.
 */
namespace ZarnGame.Server;

/// <summary>Finds players by a part of their name, the closest match first, or by their key.</summary>
public sealed class SearchOtherPlayerHandler : ConnectionRequestHandler<SearchOtherPlayerRequest, SearchOtherPlayerResponse>
{
    private const int MaxResults = 20;

    protected override GameOPResultCode? Handle(SearchOtherPlayerRequest request, Reply<SearchOtherPlayerResponse> reply)
    {
        var wanted = (request.playerName ?? "").Trim().ToLowerInvariant();
        if (wanted.Length == 0) return GameOPResultCode.NameNotValidError;
        // A number outside 1 to 19 becomes 20, so 0, -5 and 500 all ask for 20.
        var count = request.queryNumber is > 0 and < MaxResults ? request.queryNumber : MaxResults;
        return reply.SendAfter(
            Accounts.KeysOnPool($"""
                WHERE (instr(name, {wanted}) > 0 OR key = {wanted}) AND key <> {reply.Sender.Key} ORDER BY length(name), name, key LIMIT {count}
                """),
            found =>
            {
                reply.Response.OtherPlayerDatas = Accounts.SmallDataOf(found);
                return GameOPResultCode.Success;
            });
    }
}
