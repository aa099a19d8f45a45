namespace ZarnGame.Server;

/// <summary>Ranks the number of different medals that a player can wear now.</summary>
internal sealed class MedalBoard : BoardKind
{
    public override bool Serves(GeneralLeaderBoardExcelEntity board) => board.leaderboardType == EGeneralLeaderBoardType.MedalCount;

    /// <summary>A medal that has run out since the account was last stored still counts here, but not in the row.</summary>
    public override long? StandingOf(GeneralLeaderBoardExcelEntity board, Account account) => account.Data.GetNowActiveMedal().Count;

    public override LeaderBoardGeneral_ItemDBEntity? RowOf(GeneralLeaderBoardExcelEntity board, Account account) =>
        Counted(account.Key, account.Data.GetNowActiveMedal().Count);
}
