namespace ZarnGame;

/// <summary>Finds players by a part of their name, the closest match first, or by their key.</summary>
public sealed class SearchOtherPlayerHandler : RequestHandler<SearchOtherPlayerRequest, SearchOtherPlayerResponse>
{
    private const int MaxResults = 20;

    protected override GameOPResultCode Handle(SearchOtherPlayerRequest request, SearchOtherPlayerResponse response, Account sender)
    {
        string wanted = (request.playerName ?? "").Trim().ToLowerInvariant();
        if (wanted.Length == 0)
            return GameOPResultCode.NameNotValidError;
        int count = request.queryNumber is > 0 and < MaxResults ? request.queryNumber : MaxResults;
        response.OtherPlayerDatas = Accounts.SmallDataOf(Accounts.Keys(
            $"WHERE (instr(name, {wanted}) > 0 OR key = {wanted}) AND key <> {sender.Key} ORDER BY length(name), name, key LIMIT {count}"));
        return GameOPResultCode.Success;
    }
}
