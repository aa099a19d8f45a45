/*
 * Looks up the board in the round running now and fills the response from the ranking that
 * PayRankEvent makes of it.
 */
namespace ZarnGame.Server;

/// <summary>The boards of the running payment event; the query's text names one.</summary>
internal sealed class PayRankBoard : QueriedBoard
{
    public override ELeaderBoardType Type => ELeaderBoardType.PayRankLeaderBoard;

    /// <summary>
    /// Only the patrons among the computer accounts are ranked, so the others needn't be ready.
    /// </summary>
    public override Preparation? Missing(GetLeaderBoardRequest request) => Get<ComputerPlayers>().Missing(Get<PayRankEvent>().Patrons);

    /// <summary>
    /// Without a running round, or with a name it doesn't hold, the answer is the no-data code.
    /// </summary>
    public override GameOPResultCode Answer(GetLeaderBoardRequest request, GetLeaderBoardResponse response, Account sender) =>
        PayRankEvent.RoundAt(Now)?.subDataDic.GetValueOrDefault(request.strParam ?? "") is { } board
            ? Fill(request, response, sender, Get<PayRankEvent>().Rank(board), static item => new(item, player: null) { battleRecordKey = -1 })
            : GameOPResultCode.SBattle_Leaderboard_NoData;
}
