/*
 * Reads the rating straight from the account, both for sorting and for the row.
 */
namespace ZarnGame.Server;

/// <summary>Ranks the rating of the standard ladder.</summary>
internal sealed class RatingBoard : BoardKind
{
    public override bool Serves(GeneralLeaderBoardExcelEntity board) => board is { leaderboardType: EGeneralLeaderBoardType.Basic, param1: "ELO" };

    /// <summary>
    /// A rating of 0 still sorts here, but RowOf gives no row for it, so it gets no rank.
    /// </summary>
    public override long? StandingOf(GeneralLeaderBoardExcelEntity board, Account account) => account.Player.ELO;

    public override LeaderBoardGeneral_ItemDBEntity? RowOf(GeneralLeaderBoardExcelEntity board, Account account) => Counted(account.Key, account.Player.ELO);
}
