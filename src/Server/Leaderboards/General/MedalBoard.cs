namespace ZarnGame;

/// <summary>Ranks the number of different medals that a player can wear now.</summary>
internal sealed class MedalBoard : BoardKind
{
    public override bool Serves(GeneralLeaderBoardExcelEntity board) => board.leaderboardType == EGeneralLeaderBoardType.MedalCount;

    public override LeaderBoardGeneral_ItemDBEntity? RowOf(GeneralLeaderBoardExcelEntity board, Account account) =>
        Counted(account.Key, account.Data.GetNowActiveMedal().Count);
}
