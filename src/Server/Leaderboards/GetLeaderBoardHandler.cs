/*
 * Finds the board by the request's type, lets it prepare, then has it fill the response if it
 * supports the requested target.
 */
namespace ZarnGame.Server;

/// <summary>Passes the query on to the <see cref="QueriedBoard"/> of its type.</summary>
public sealed class GetLeaderBoardHandler : RequestHandler<GetLeaderBoardRequest, GetLeaderBoardResponse>
{
    /// <summary>
    /// An unknown type needs no preparation; Handle then refuses it.
    /// </summary>
    protected override Preparation? Missing(GetLeaderBoardRequest request, Account sender) => BoardFor(request)?.Missing(request);

    protected override GameOPResultCode Handle(GetLeaderBoardRequest request, GetLeaderBoardResponse response, Account sender)
    {
        response.leaderBoardTarget = request.boardTarget;
        // Set before the checks below, so a refused query also carries the sender's data, with
        // ranks that mean "not in data" and a score of -1.
        response.myData = new LeaderBoard_ToClient_SingleData
        {
            smallPlayerData = Accounts.SmallDataOf(sender.Key),
            globalRank = GameDefinitions.Instance.LEADERBOARD_NOT_IN_DATA_RANK,
            localRank = GameDefinitions.Instance.LEADERBOARD_NOT_IN_DATA_RANK,
            score = -1,
            battleRecordKey = -1,
        };
        if (BoardFor(request) is not { } asked) return GameOPResultCode.NoLeaderBoardType;
        // The target is checked against the board's own list first, so Answer only gets targets
        // that the board lists.
        return asked.Targets.Contains(request.boardTarget) ? asked.Answer(request, response, sender) : GameOPResultCode.NoLeaderBoardTarget;
    }

    private QueriedBoard? BoardFor(GetLeaderBoardRequest request) => Server.All<QueriedBoard>().FirstOrDefault(board => board.Type == request.boardType);
}
